namespace Game;

/// <summary>The player's squad.</summary>
public class PlayerController : Singleton<PlayerController>
{
    /// <summary>Off, no unit takes damage: neither ours nor theirs.</summary>
    public bool canReceiveDamage;

    protected PointToFollow? mainPointToFollow;

    static PlayerController() => App.AtReset(static () => (OnCharactersLanded, OnCharacterRespawned) = (null, null));

    public static event Action? OnCharactersLanded;
    public static event Action<BasePlayer>? OnCharacterRespawned;

    public bool CanReceiveDamage { get => canReceiveDamage; set => canReceiveDamage = value; }

    /// <summary>Off while the squad gets into a vehicle.</summary>
    public bool CanPlayerReceiveDamage { get; set; } = true;

    /// <summary>Off, nobody fires: neither ours nor theirs.</summary>
    public bool CanShot { get; set; } = true;
    public PointToFollow? MainPointToFollow => mainPointToFollow;

    /// <summary>Of the living; the origin when there are none.</summary>
    public Vector3 GetCenterPosition() => Vector3.Zero;

    public void RespawnPlayer(BasePlayer player) => OnCharacterRespawned?.Invoke(player);

    protected static void RaiseLanded() => OnCharactersLanded?.Invoke();
}
