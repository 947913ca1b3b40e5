namespace Engine;

/// <summary>Hears of touches that were lifted where they began, without a drag.</summary>
public interface IClicked
{
    void Clicked(Touch touch);
}
