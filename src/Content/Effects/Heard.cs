namespace Content;

/// <summary>Plays a sound where its node is, each time that it comes to life. Copies that are only made ahead stay silent.</summary>
public sealed class Heard(Sound sound) : Component, ILateStep
{
    private bool isDue;

    protected override void Enable() => isDue = true;

    void ILateStep.LateStep()
    {
        if (!isDue)
            return;
        isDue = false;
        sound.PlayAt(Node.Position);
    }
}
