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
            ref var details = ref Details[awake[next]];
            details.ShownPosition = Vector3.Lerp(details.LastPosition, body.Position, share);
            details.ShownRotation = Quaternion.Slerp(details.LastRotation, body.Rotation, share);
            body.IsShownBetween = true;
            if (body.IsLeading)
                continue;
            var node = Carriers[awake[next]].Node;
            node.Carry(details.ShownPosition, details.ShownRotation);
            details.ShownPosition = node.Position;
            details.ShownRotation = node.Rotation;
        }
        Node.LeadersMoved();
    }

    /// <summary>The next picture begins where the body is now.</summary>
    private void Remember(int number) =>
        (Details[number].LastPosition, Details[number].LastRotation) = (Bodies[number].Position, Bodies[number].Rotation);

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
            if (!body.IsLeading)
                Carriers[awake[next]].CarryNode();
        }
        Node.LeadersMoved();
    }
}
