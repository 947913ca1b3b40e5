namespace Engine;

/// <summary>
/// Where the pictures of a <see cref="Stage"/> are seen. Each may be finished and shown while the next one is in the making: where the processor
/// draws, its cores would wait for each other otherwise.
/// </summary>
public interface IScreen
{
    /// <summary>The last picture is drawn by now. Called before anything is drawn over it.</summary>
    void Finish();

    /// <summary>A good moment to wait until the last picture is seen.</summary>
    void Show();
}
