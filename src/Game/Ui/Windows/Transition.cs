namespace Game;

/// <summary>A cover for the whole screen: whoever shows it can change what lies behind unseen.</summary>
public sealed class Transition : Component
{
    public List<BaseAnimation> animations = [];
    public bool isNeedDisableTouches = true;

    /// <summary>Calls back when all is covered.</summary>
    public void Show(Action? callback = null)
    {
        if (isNeedDisableTouches)
            TouchManager.DisableInput(this);
        animations.Show(callback: callback);
    }

    public void Hide(Action? callback = null) => animations.Hide(callback: () =>
    {
        callback?.Invoke();
        if (isNeedDisableTouches)
            TouchManager.EnableInput(this);
    });

    /// <summary>Covers, calls, uncovers.</summary>
    public void Play(Action? shownCallback = null) => Show(() =>
    {
        shownCallback?.Invoke();
        Hide();
    });

    protected override void Destroyed()
    {
        if (isNeedDisableTouches && TouchManager.IsInstanceExist)
            TouchManager.EnableInput(this);
    }
}
