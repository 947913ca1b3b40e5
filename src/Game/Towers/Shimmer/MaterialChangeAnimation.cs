namespace Game;

/// <summary>Moves something on the surface of a model.</summary>
public abstract class MaterialChangeAnimation : Component
{
    public bool isPlayOnStart;

    public abstract void StartAnimation();

    /// <summary>The surface stays as it is then.</summary>
    public abstract void StopAnimation();

    protected override void Wake()
    {
        if (isPlayOnStart)
            StartAnimation();
    }
}
