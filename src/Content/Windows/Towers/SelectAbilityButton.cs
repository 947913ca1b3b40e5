namespace Content;

/// <summary>A tower's place for a skill: empty, taken, or closed until the tower has reached a level.</summary>
public sealed class SelectAbilityButton : CustomButton
{
    private const string REACH_LEVEL_FORMAT_KEY = "skillbutton_reachlevel";

    public required Image iconImage;

    /// <summary>Shown while the place is empty.</summary>
    public List<Node> disabledOnSelectedObjects = [];
    public List<Node> enabledOnLockObjects = [], disableOnLockObjects = [];
    public required Label lockedText;

    public override void Lock()
    {
        base.Lock();
        LockAbility(true);
    }

    public override void Unlock()
    {
        base.Unlock();
        LockAbility(false);
    }

    public void SetIcon(IPicture? sprite)
    {
        iconImage.Node.IsOn = sprite is not null;
        if (sprite is not null)
            iconImage.Picture = sprite;
        foreach (var part in disabledOnSelectedObjects)
            part.IsOn = sprite is null;
    }

    /// <summary>Says which level opens it.</summary>
    public void SetLocked(int neededLevelNumber) =>
        lockedText.Text = PlexaController.GetLocalizedString(REACH_LEVEL_FORMAT_KEY, neededLevelNumber);

    /// <summary>Only what is shown.</summary>
    public void LockAbility(bool isLock)
    {
        foreach (var part in enabledOnLockObjects)
            part.IsOn = isLock;
        foreach (var part in disableOnLockObjects)
            part.IsOn = !isLock;
    }

    protected override void Wake()
    {
        base.Wake();
        LockAbility(false);
    }
}
