namespace Engine;

/// <summary>Smooth pictures at any number a second: nodes of blended bodies are shown between the last two steps.</summary>
internal sealed partial class World
{
    private bool isShownBetween;

    /// <summary>After the last step of a frame.</summary>
    public void ShowBetween(float share)
    {
        Follow();
        isShownBetween = true;
        for (var next = 0; next < awakeCount; next++)
        {
            ref var body = ref Bodies[awake[next]];
            if (!body.IsBlended || body.IsAsleep)
                continue;
            var node = Carriers[awake[next]].Node;
            node.Carry(Vector3.Lerp(body.LastPosition, body.Position, share), Quaternion.Slerp(body.LastRotation, body.Rotation, share));
            (body.ShownPosition, body.ShownRotation) = (node.Position, node.Rotation);
            body.IsShownBetween = true;
        }
    }

    /// <summary>Before the first step of a frame: nodes return to where they were simulated.</summary>
    public void ShowSimulated()
    {
        if (!isShownBetween)
            return;
        Follow();
        isShownBetween = false;
        for (var next = 0; next < awakeCount; next++)
        {
            ref var body = ref Bodies[awake[next]];
            if (!body.IsShownBetween)
                continue;
            body.IsShownBetween = false;
            Carriers[awake[next]].CarryNode(body);
        }
    }
}
