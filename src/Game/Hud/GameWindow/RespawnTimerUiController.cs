namespace Game;

/// <summary>Counts down until the squad comes back.</summary>
public class RespawnTimerUiController : Singleton<RespawnTimerUiController>
{
    public void StartRespawnTime(float seconds) { }

    public void ForceHide() { }
}
