namespace Gallery;

/// <summary>Takes its node round in a circle.</summary>
internal sealed class Walker(float metresPerSecond) : Component, IFrameStep
{
    private const float Radius = 4;

    /// <summary>Goes as fast as the clip's feet do, so that sliding ones are seen.</summary>
    public static Node With(Figure figure, Clip clip)
    {
        var isUpper = figure.Moves.Upper.Any(move => move.Clips.Contains(clip));
        return new Node(clip.Name)
        {
            Components =
            {
                new ModelView { Model = figure.Model },
                new Animator
                {
                    Figure = figure,
                    Moves = isUpper ? new Moves { Body = figure.Moves.Body[^1..], Upper = [new Move(clip)] } : new Moves { Body = [new Move(clip)] },
                },
                new Walker(clip.Stride / clip.Seconds),
            },
        };
    }

    void IFrameStep.FrameStep()
    {
        var metres = metresPerSecond * Clock.FrameSeconds;
        Node.Angles += new Vector3(0, float.RadiansToDegrees(metres / Radius), 0);
        Node.Position += Node.Forward * metres;
    }
}
