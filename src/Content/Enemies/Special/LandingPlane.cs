namespace Content;

public static partial class Enemies
{
    /// <summary>Lets two groups of four riflemen out over the lane.</summary>
    public static readonly Template<LandingPlaneUnit> LandingPlane = new("Enemies/LandingPlane", static () =>
    {
        var plane = Flying(PlaneFigures.Landing);
        return new Node
        {
            Components =
            {
                new LandingPlaneUnit
                {
                    isDamagable = false, healthSettings = OnceOnly(), additionalDestroyDelay = 6,
                    planeTransform = plane, planeSpeed = 5, yOffsetForPlane = 7, startMoveLocalZOffset = 18, offsetForEndPoint = new Vector3(-26, 12, 14),
                    scaleUnitsAnimationInfo = new TweenAnimationInfo(0.3f, 0) { ease = Ease.OutBack },
                    minMaxOffsetForSpawn = new MinMaxVector3(new Vector3(-1.4f, 0, -1.4f), new Vector3(1.4f, 0, 1.4f)),
                    landingGenerationInfo = { Group(0.2f, 0.4f), Group(0.5f, 0.7f) },
                },
            },
            Children = { plane },
        };

        static LandingGenerationInfo Group(float from, float to) =>
            new() { minMaxPathFactor = new(from, to), landingUnits = [Foes.Riflemen.Template], unitsCount = 4 };
    });
}
