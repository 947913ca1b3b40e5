namespace Engine;

/// <summary>What the game tells the figure. Names that its moves do not ask for are kept and do nothing.</summary>
public sealed partial class Animator
{
    private static readonly List<int> answered = [];
    private float[] values = new float[16];

    public void SetBool(Parameter parameter, bool value) => Set(parameter, value ? 1 : 0);
    public void SetInt(Parameter parameter, int value) => Set(parameter, value);
    public void SetFloat(Parameter parameter, float value) => Set(parameter, value);

    public bool GetBool(Parameter parameter) => IsSet(parameter);
    public int GetInt(Parameter parameter) => (int)GetFloat(parameter);
    public float GetFloat(Parameter parameter) => parameter.Number < values.Length ? values[parameter.Number] : 0;

    /// <summary>Stays set until a move answers it.</summary>
    public void SetTrigger(Parameter parameter)
    {
        Set(parameter, 1);
        Reconsider();
    }

    public void ResetTrigger(Parameter parameter) => Set(parameter, 0);

    private void Set(Parameter parameter, float value)
    {
        if (parameter.Number >= values.Length)
            Array.Resize(ref values, Math.Max(values.Length * 2, parameter.Number + 1));
        if (values[parameter.Number] == value)
            return;
        values[parameter.Number] = value;
        Reconsider();
    }

    private bool IsSet(Parameter parameter) => GetFloat(parameter) != 0;

    private bool Holds(Move move)
    {
        foreach (var condition in move.When)
        {
            var value = GetFloat(condition.Parameter);
            if (value < condition.Low || value > condition.High)
                return false;
        }
        return true;
    }
}
