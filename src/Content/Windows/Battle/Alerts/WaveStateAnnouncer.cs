namespace Content;

/// <summary>Flashes the number of each wave that starts, and warns of a boss.</summary>
public sealed class WaveStateAnnouncer : Component
{
    public required BaseAnimation showHideNewAnnouncersAnimation;
    public required Image newAnnouncersImage;

    /// <summary>By the wave's number, counted from 1. The last one serves all later waves.</summary>
    public OrderedDictionary<int, IPicture> waveNewSpriteByNumber = [];
    public required IPicture bossWaveNewSprite;

    static WaveStateAnnouncer() => App.AtReset(static () => (OnAnnouncerStartShow, OnAnnouncerHided) = (null, null));

    public static event Action? OnAnnouncerStartShow;
    public static event Action? OnAnnouncerHided;

    protected override void Wake() => WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;

    protected override void Destroyed() => WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;

    private void WaveController_OnWaveStartSpawn(bool hasBoss, int waveIndex)
    {
        OnAnnouncerStartShow?.Invoke();
        newAnnouncersImage.Picture = hasBoss ? bossWaveNewSprite
            : waveNewSpriteByNumber.TryGetValue(waveIndex + 1, out var picture) ? picture
            : waveNewSpriteByNumber.GetAt(waveNewSpriteByNumber.Count - 1).Value;
        newAnnouncersImage.TakeNaturalSize();
        showHideNewAnnouncersAnimation.Show(callback: Hide);
    }

    private void Hide() => showHideNewAnnouncersAnimation.Hide(callback: static () => OnAnnouncerHided?.Invoke());
}
