namespace Content;

/// <summary>Canopies that fold together on the ground.</summary>
public static class Parachutes
{
    /// <summary>Quick at first, then borne by the canopy.</summary>
    public static readonly Curve Descent = Curve.Through((0, 0), (0.25f, 0.35f), (0.75f, 0.88f), (1, 1));

    public static readonly Template<Parashute>
        Squad = Of("Squad", GearModels.Parachute), Enemy = Of("Enemy", GearModels.EnemyParachute), Cargo = Of("Cargo", GearModels.CargoParachute);

    private static Template<Parashute> Of(string name, Model canopy) => new($"Parachutes/{name}", () =>
    {
        var fold = new ScaleAnimation
        {
            hideUiAnimationInfo = new TweenAnimationInfo(0.35f, 0) { ease = Ease.InBack, isNeedIgnoreTimeScale = true }, // also in a vehicle's first picture
        };
        return new Node
        {
            Components =
            {
                new ModelView { Model = canopy }, fold,
                new Parashute { localPosition = Vector3.Zero, parachuteHideAnimations = { fold } },
                new Speaker { Sound = SoldierSounds.Parachute, InWorld = 1, StartsByItself = true },
            },
        };
    });
}
