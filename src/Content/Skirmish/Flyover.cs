namespace Content;

/// <summary>A helicopter that crosses the field from time to time.</summary>
internal sealed class Flyover(float length) : Component, IFrameStep
{
    private const float Height = 7, Speed = 9, Aside = 5, Lead = 30;

    private float way = -3 * Lead;

    public static Node Over(BattleMap map) => new("Helicopter")
    {
        Components =
        {
            new ModelView { Model = AircraftFigures.Helicopter.Model },
            new Animator { Figure = AircraftFigures.Helicopter },
            new Speaker { Sound = MachineSounds.Helicopter, Loops = true, InWorld = 1, StartsByItself = true },
            new Flyover(map.End),
        },
    };

    void IFrameStep.FrameStep()
    {
        way += Speed * Clock.FrameSeconds;
        if (way > length + Lead * 2)
            way = -Lead;
        Node.Position = new Vector3(Aside * MathF.Sin(way / 9), Height, way);
        Node.Rotation = Turning.FromYaw(float.RadiansToDegrees(MathF.Atan(Aside / 9 * MathF.Cos(way / 9))));
    }
}
