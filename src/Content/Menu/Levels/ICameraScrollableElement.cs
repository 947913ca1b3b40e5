namespace Content;

/// <summary>One of a row of things along which a <see cref="CameraScroller"/> goes.</summary>
public interface ICameraScrollableElement
{
    Node SceneObject { get; }

    /// <summary>It comes into view.</summary>
    void Activate();

    void Deactivate();
}
