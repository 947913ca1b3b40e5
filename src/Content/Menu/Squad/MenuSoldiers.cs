namespace Content;

/// <summary>Soldiers as they stand on the squad field: the battle's own figures, without anything to fight with but their guns.</summary>
public static class MenuSoldiers
{
    private const float Tall = 1.6f, Wide = 0.5f;

    /// <summary>Degrees by which they raise their heads to the player.</summary>
    private const float Raised = 38;

    private static readonly Dictionary<PlayerUnitType, Template<CardVisualUnit>> soldiers =
        SoldierKinds.All.ToDictionary(static kind => kind.Type, static kind => new Template<CardVisualUnit>($"Menu/Soldiers/{kind.Type}", () => Build(kind)));

    public static readonly ITemplate[] All = [.. soldiers.Values];

    public static Template<CardVisualUnit> Of(PlayerUnitType kind) => soldiers[kind];

    /// <summary>Dressed for the weather of the next level.</summary>
    private static Node Build(SoldierKind kind)
    {
        var weather = Campaign.NextBiome.Weather;
        var figure = HumanMoves.LookingUp(kind.Figures.In(weather), Raised);
        var view = new ModelView { Model = figure.Model };
        var animator = new Animator { Figure = figure };
        var hop = new Hopping();
        hop.showUiAnimationInfo = new(0.4f, 0);
        var grow = new ScaleAnimation { showUiAnimationInfo = new(0.3f, 0) { ease = Ease.OutBack }, hideUiAnimationInfo = new(0.2f, 0) { ease = Ease.InBack } };
        var weapon = new Node("Weapon") { Components = { new Joint { Bone = Human.Held, Mode = JointMode.FollowsBone } } };
        var canopy = new Node("Canopy") { LocalPosition = new Vector3(0, 1.3f, 0) };
        var skins = Fighter.SkinsOf(figure, view);
        var model = new Node("Model") { LocalRotation = Turning.FromYaw(180), Components = { view, animator, skins, hop }, Children = { weapon, canopy } };
        var body = new CapsuleCollider(Wide, Tall) { Centre = new Vector3(0, Tall / 2, 0) };
        return new Node
        {
            Layer = Layer.MenuUnit,
            Components =
            {
                body, grow,
                new CardVisualUnit
                {
                    animator = animator, grabCollider = body, upgradedSkinComponent = skins, showHideAnimation = grow, weatherType = weather,
                    weapon = weapon, parachutePrefab = Parachutes.Squad, parachutePlace = canopy, flyCurve = Parachutes.Descent,
                    upgradeEffectGenerationInfo = new EffectGenerationInfo { effect = SignEffects.LevelUp, parent = model }, upgradeAnimation = hop,
                },
            },
            Children = { model },
        };
    }
}
