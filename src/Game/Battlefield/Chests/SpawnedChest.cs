namespace Game;

/// <summary>Once it was emptied, it may come down again after a wave.</summary>
public class SpawnedChest : ResourcesBuilding
{
    private static readonly Parameter close = "Close";

    /// <summary>From 0 to 1, after each wave.</summary>
    public float spawnChance;

    /// <summary>Seconds, also while the game stands still.</summary>
    public float delayToSpawnAfterWave = 5;

    /// <summary>Hangs on the parachute.</summary>
    public Node parachutePivot = null!;
    public ChestFall fall = new();

    private Vector3 startScale, uiStartScale, startPosition;

    /// <summary>Only an emptied one.</summary>
    public void Respawn()
    {
        if (!IsOpened)
            return;
        Node.IsOn = true;
        openAnimator?.SetTrigger(close);
        HideUi();
        Node.LocalScale = startScale;
        collider.IsOn = false;
        fall.Begin(this, parachutePivot, startPosition, Land);
    }

    /// <summary>It is not there until a wave brings it.</summary>
    public void MakeInactive()
    {
        dropRotation = FindDropRotation();
        IsOpened = true;
        collider.IsOn = false;
        Node.LocalScale = Vector3.Zero;
        TryToRemoveLinkedUiElement();
    }

    protected override void Wake()
    {
        startScale = Node.LocalScale;
        uiStartScale = chestUi.LocalScale;
        startPosition = Node.Position;
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
    }

    protected override void Destroyed() => WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;

    private void Land()
    {
        collider.IsOn = true;
        IsOpened = false;
        ShowUi(uiStartScale);
        TryToAddLinkedUiElement();
        openAnimator?.ResetTrigger(close);
    }

    private void WaveController_OnWaveCompleted(int wave)
    {
        if (Dice.Game.Hits(spawnChance))
            Tweens.Delay(delayToSpawnAfterWave, this, static chest => chest.Respawn()).SetClock(TweenClock.Unpaused).LinkTo(Node);
    }
}
