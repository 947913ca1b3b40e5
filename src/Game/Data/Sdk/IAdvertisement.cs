namespace Game;

/// <summary>The game's own card in place of a rewarded advertisement. Content provides one.</summary>
public interface IAdvertisement : IAsset
{
    /// <summary>Covers the screen until it has ended or was left, and then says which.</summary>
    IGuest Show(Action<bool> onClosed);
}
