namespace Content;

/// <summary>A game mode in the window of modes.</summary>
public abstract class ModeUICard : Component
{
    public List<BaseAnimation> showHideAnimations = [];

    public abstract void UpdateCard();

    public virtual void Show() => showHideAnimations.Show();

    public virtual void Hide() => showHideAnimations.Hide();
}
