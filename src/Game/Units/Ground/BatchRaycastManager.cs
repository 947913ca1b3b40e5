namespace Game;

/// <summary>Casts the ground rays of everybody who moves, all together, once a frame. The answer of a slot stays until its next ray is cast.</summary>
public sealed class BatchRaycastManager : Singleton<BatchRaycastManager>, IFrameStep
{
    public const int MAX_COUNT = 512;

    private readonly Command[] raycastCommands = new Command[MAX_COUNT];
    private readonly Hit[] raycastHits = new Hit[MAX_COUNT];
    private readonly bool[] areRegistered = new bool[MAX_COUNT];

    /// <summary>No slot beyond this one was ever in use.</summary>
    private int end;

    /// <summary>The lowest free slot, or -1.</summary>
    public bool TryRegisterRaycastCommandUser(out int index)
    {
        index = Array.IndexOf(areRegistered, false);
        if (index < 0)
        {
            Log.Error("Increase MAX_COUNT - cantRegister caller");
            return false;
        }
        areRegistered[index] = true;
        end = Math.Max(end, index + 1);
        return true;
    }

    public bool TryUnregisterUser(int userIndex)
    {
        if (userIndex < 0 || !areRegistered[userIndex])
            return false;
        areRegistered[userIndex] = false;
        return true;
    }

    /// <param name="direction">of length 1</param>
    public bool TryAddRaycastCommand(int callerIndex, Vector3 origin, Vector3 direction, float distance, uint layerMask)
    {
        if (callerIndex < 0)
            return false;
        raycastCommands[callerIndex] = new Command(new Ray(origin, direction * distance), layerMask, IsDue: true);
        return true;
    }

    /// <summary>Nothing for somebody without a slot.</summary>
    public Hit GetRaycastResult(int callerIndex) => callerIndex < 0 ? default : raycastHits[callerIndex];

    void IFrameStep.FrameStep()
    {
        for (var slot = 0; slot < end; slot++)
        {
            ref var command = ref raycastCommands[slot];
            if (!command.IsDue)
                continue;
            Physics.Cast(command.Ray, command.Mask, out raycastHits[slot]);
            command = command with { IsDue = false };
        }
    }

    private readonly record struct Command(Ray Ray, uint Mask, bool IsDue);
}
