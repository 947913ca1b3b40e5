namespace Game;

/// <summary>Damage that the squad and its towers do.</summary>
public sealed class DamageEnemyTaskState : DamageEnemyByTowerTaskState
{
    public override void Initialize(TaskLevelSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        PlayerController.OnCharactersLanded += PlayerController_OnCharactersLanded;
        PlayerController.OnCharacterRespawned += WatchDamage;
        if (PlayerController.IsInstanceExist)
            PlayerController_OnCharactersLanded();
    }

    public override void Dispose()
    {
        base.Dispose();
        PlayerController.OnCharactersLanded -= PlayerController_OnCharactersLanded;
        PlayerController.OnCharacterRespawned -= WatchDamage;
        if (PlayerController.IsInstanceExist)
            PlayerController.Instance.AllCharacters.ForEach(ForgetDamage);
    }

    protected override bool IsMeant(UpgradedTowerController spot) => true;

    private void PlayerController_OnCharactersLanded() => PlayerController.Instance.AllCharacters.ForEach(WatchDamage);
}
