namespace Content;

/// <summary>A fallen soldier, and how long until he is back.</summary>
public sealed class CharacterRechargingElement : Component
{
    public required Image fillingImage, iconImage;
    public required ScaleAnimation showHideAnimation;

    /// <param name="timing">in seconds of the game</param>
    /// <param name="callback">when the time is up</param>
    public void Show(PlayerUnitType characterType, float timing, Action<CharacterRechargingElement> callback)
    {
        showHideAnimation.Show();
        if (CommonObjectsData.GetUnitCardData(characterType) is not { } card)
        {
            callback(this);
            Hide();
            return;
        }
        iconImage.Picture = card.UnitSprite;
        fillingImage.Fill = 0;
        Tweens.Value(fillingImage, 0f, 1f, timing, static (image, share) => image.Fill = share).SetEase(Ease.Linear).LinkTo(Node).OnDone(() =>
        {
            callback(this);
            Hide();
        });
    }

    /// <summary>Twice is harmless.</summary>
    public void Hide() => showHideAnimation.Hide(callback: Node.Destroy);
}
