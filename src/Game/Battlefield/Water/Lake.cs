namespace Game;

/// <summary>
/// Water: whoever walks in drowns, and his body bobs on the waves until it sinks. Gliders cross it, and so does a squad in a rush.
/// The squad gets the coins that fall in, and whatever else is loose floats.
/// </summary>
public sealed partial class Lake : Component, IPhysicsStep
{
    /// <summary>At the surface, and from there down.</summary>
    public required TriggerEventsTracker effectTrigger, waterCommonTriggerHandler;

    /// <summary>At the height of the surface.</summary>
    public required Node lakePlanePoint;

    /// <summary>Splashes: of whoever drowns, and of anything else.</summary>
    public ITemplate<EffectHandler>? characterInWaterEffectPrefab, otherInWaterEffectPrefab;
    public BodyToWaterContactInfo defaultBodyToWaterContactInfo = new();

    /// <summary>A rush ends here, and does not carry the squad across.</summary>
    public bool isCanKillInRushMode;

    private readonly List<WaterBodyEffectInfo> spawnEffectFor = [];

    /// <summary>Under their gliders.</summary>
    private readonly Dictionary<EnemyWithHangGliderComponent, Enemy> charactersAboveLake = [];
    private bool isPlayerInRushModeOnLake;

    /// <summary>Coins that fell in while nobody of the squad was left.</summary>
    private readonly List<Resource> unclaimed = [];

    /// <summary>The squad has been given a coin from the water.</summary>
    public event Action<Resource>? OnResourceSaved;

    public Node LakePlanePoint => lakePlanePoint;

    protected override void Wake()
    {
        effectTrigger.OnEnter += EffectTrigger_OnEnter;
        waterCommonTriggerHandler.OnEnter += WaterCommonTriggerHandler_OnEnter;
        waterCommonTriggerHandler.OnExit += WaterCommonTriggerHandler_OnExit;
        StartWaves();
    }

    protected override void Destroyed()
    {
        RushModeController.OnRushModeStop -= RushModeController_OnRushModeStop;
        foreach (var character in characterToRigidbodies.Keys)
            character.OnDeadBodyStartHide -= Forget;
        foreach (var glider in charactersAboveLake.Keys)
            glider.OnLand -= Glider_OnLand;
    }

    private void WaterCommonTriggerHandler_OnEnter(Collider own, Collider other)
    {
        if (other.Get<ILakeInteractableCharacter>()?.SwimCharacter is { } character)
            CharacterTouches(character);
        else if (other.Body is { } body && body.Get<Resource>() is { } resource)
            Save(resource, body);
        else if (other.Get<Body>() is { } loose)
            TryFloat(loose, null, NoOffset);
    }

    private void WaterCommonTriggerHandler_OnExit(Collider own, Collider other)
    {
        if (other.Get<ILakeInteractableCharacter>()?.SwimCharacter is not { } character)
            return;
        Forget(character);
        if (GliderOf(character) is { } glider && charactersAboveLake.Remove(glider))
            glider.OnLand -= Glider_OnLand;
    }

    private void CharacterTouches(BaseCharacter character)
    {
        if (!character.IsAlive || characterToRigidbodies.ContainsKey(character))
            return;
        if (character.GetUnitComponent<LakeUnitComponent>() is { isCanFlyAboveLake: true })
            return;
        if (character is FollowerPlayer && RushModeController.IsInstanceExist && RushModeController.Instance.IsRushModeStarted)
            LetRushAcross();
        else if (character.IsDamageable && !IsDefendedByEnemyComponents(character))
            CharacterEnter(character);
    }

    /// <summary>As long as the rush lasts; then the water feels them anew.</summary>
    private void LetRushAcross()
    {
        if (!isPlayerInRushModeOnLake)
        {
            isPlayerInRushModeOnLake = true;
            RushModeController.OnRushModeStop += RushModeController_OnRushModeStop;
        }
        if (isCanKillInRushMode)
            RushModeController.Instance.StopRushMode();
    }

    private void RushModeController_OnRushModeStop()
    {
        RushModeController.OnRushModeStop -= RushModeController_OnRushModeStop;
        isPlayerInRushModeOnLake = false;
        if (!PlayerController.IsInstanceExist)
            return;
        foreach (var member in PlayerController.Instance.AllCharacters)
        {
            if (!member.IsAlive || member.Collider is not { IsOn: true } collider)
                continue;
            collider.IsOn = false;
            collider.IsOn = true;
        }
    }

    /// <summary>Carried by a glider that is still whole, or falling since it broke.</summary>
    private bool IsDefendedByEnemyComponents(BaseCharacter character)
    {
        if (GliderOf(character) is { } glider && (glider.IsEquipped || charactersAboveLake.ContainsKey(glider)))
        {
            if (charactersAboveLake.TryAdd(glider, (Enemy)character))
                glider.OnLand += Glider_OnLand;
            return true;
        }
        (character as Enemy)?.GetEnemyComponent<EnemyWithDefendEquipmentComponent>()?.defendEquipment?.Collider?.IsOn = false;
        return false;
    }

    private void Glider_OnLand(EnemyWithHangGliderComponent glider)
    {
        glider.OnLand -= Glider_OnLand;
        if (charactersAboveLake.Remove(glider, out var enemy) && enemy.IsAlive)
            CharacterEnter(enemy);
    }

    private static EnemyWithHangGliderComponent? GliderOf(BaseCharacter character) => (character as Enemy)?.GetEnemyComponent<EnemyWithHangGliderComponent>();

    /// <summary>While nobody of the squad is left, it floats and waits.</summary>
    private void Save(Resource resource, Body body)
    {
        if (FindSaver() is { } saver)
            Give(resource, saver);
        else if (TryFloat(body, null, NoOffset))
            unclaimed.Add(resource);
    }

    private void GiveUnclaimed()
    {
        if (unclaimed.Count == 0 || FindSaver() is not { } saver)
            return;
        foreach (var resource in unclaimed)
            Give(resource, saver);
        unclaimed.Clear();
    }

    private void Give(Resource resource, FollowerPlayer saver)
    {
        if (!resource.Exists() || resource.IsFlyEnded)
            return;
        OnResourceSaved?.Invoke(resource);
        resource.CollectResource(saver, saver.Node);
    }

    private static FollowerPlayer? FindSaver() => PlayerController.IsInstanceExist && PlayerController.Instance.AliveFriendlyCharacters is { Count: > 0 } living
        ? Dice.Game.Pick(living) as FollowerPlayer : null;

    private int FindSplash(Body body)
    {
        for (var i = 0; i < spawnEffectFor.Count; i++)
        {
            if (spawnEffectFor[i].Body == body)
                return i;
        }
        return -1;
    }

    private void EffectTrigger_OnEnter(Collider own, Collider other)
    {
        if (other.Body is not { } body)
            return;
        var waiting = FindSplash(body);
        if (waiting < 0 && body.Velocity.Y > -SlowestSplash)
            return;
        var effect = waiting < 0 ? otherInWaterEffectPrefab : spawnEffectFor[waiting].Effect;
        effect.ShowHit(other.Node.Position with { Y = own.Node.Position.Y }, Quaternion.Identity);
        if (waiting >= 0)
            spawnEffectFor.RemoveAt(waiting);
    }
}
