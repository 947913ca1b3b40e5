namespace Game;

/// <summary>What happens to the squad counts for the level, and a squad that has fallen comes back, unless the level has been decided.</summary>
public abstract partial class BaseLevelManager<TManager>
{
    /// <summary>Seconds of game time between the squad's end and the countdown to its return.</summary>
    public float reviveStartDelay = 1.5f;

    public void StartRespawnSequence()
    {
        if (currentLevel!.IsDecided)
            return;
        var delay = AbTestController.RespawnDelay;
        CameraController.ResetCamera();
        playerController!.MainPointToFollow!.Node.Position = CurrentCheckPointPosition;
        LevelManager.TellOfAwaitedSquad(delay);
        Tweens.Delay(delay, this, static manager => manager.RespawnSquad()).LinkTo(Node);
    }

    protected virtual void CreatePlayerController()
    {
        var mode = currentLevel!.LevelType;
        var template = PlayerControllers.Find(squad => squad.Authored.LevelTypes.Contains(mode))
            ?? throw new InvalidOperationException($"The game scene has no squad for levels of the {mode}.");
        playerController = template.Create();
        playerController.OnAllDied += PlayerController_OnAllDied;
        playerController.OnPlayerKilled += PlayerController_OnPlayerKilled;
        playerController.OnVehicleEntry += PlayerController_OnVehicleEntry;
        playerController.CanShot = true;
    }

    protected void ReportSquadPosition(string eventName)
    {
        var place = playerController!.MainPointToFollow!.Position;
        PlexaController.TrackEvent(eventName, 0, 0, QanJson.ToJson(new PlayerPositionInfo
        {
            position = new Vector2(place.X, place.Z),
            levelKey = currentLevel!.LevelKey,
            chunkIndex = currentLevelSavedInfo!.waveIndex + 1,
        }), "");
    }

    private void RespawnSquad()
    {
        if (currentLevel!.IsDecided)
            return;
        currentLevelSavedInfo!.reviveCount++;
        SaveCurrentLevelInfo();
        playerController!.RespawnAllPlayers(CurrentCheckPointPosition);
    }

    private void PlayerController_OnAllDied()
    {
        ReportSquadPosition("player_die");
        currentLevelSavedInfo!.allSquadDiedCount++;
        SaveCurrentLevelInfo();
        Tweens.Delay(reviveStartDelay, this, static manager => manager.StartRespawnSequence()).SetId(this);
    }

    private void PlayerController_OnPlayerKilled(BasePlayer soldier)
    {
        currentLevelSavedInfo!.squadPersonDiedCount++;
        SaveCurrentLevelInfo();
    }

    private void PlayerController_OnVehicleEntry(bool isEnter)
    {
        if (!isEnter)
            return;
        currentLevelSavedInfo!.vehicleUsageCount++;
        SaveCurrentLevelInfo();
    }
}
