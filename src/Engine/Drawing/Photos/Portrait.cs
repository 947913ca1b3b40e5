using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture of the world's own models, taken when it is first shown: cards look like what they bring into battle.
/// Its subject is a node of its own with <see cref="ModelView"/>s, posed as it shall be seen; nothing of it wakes.
/// </summary>
public sealed class Portrait(string name, Func<Node> subject, Shot shot) : IPicture
{
    private SKImage? pixels;

    public Portrait(string name, Model model, Shot shot) : this(name, () => new Node(name) { Components = { new ModelView { Model = model } } }, shot) { }

    /// <summary>A figure in a moment of its clip.</summary>
    public Portrait(string name, Figure figure, Clip clip, float phase, Shot shot)
        : this(name, () => new Node(name) { Components = { new ModelView { Model = figure.Model, Poser = new StillPose(figure, clip, phase) } } }, shot) { }

    public string Name { get; } = name;

    public Vector2 Size => new(shot.Width, shot.Height);

    /// <summary>Builds the subject's models. From any thread.</summary>
    public void Prepare()
    {
        foreach (var view in subject().GetAllBelow<ModelView>())
            view.Model.Prepare();
    }

    /// <summary>Takes it now, so that the frame in which it is first seen need not wait.</summary>
    public void Take()
    {
        if (pixels is not null)
            return;
        pixels = Photographer.Take(subject(), shot);
        Canvases.ForgetOpenGlState(); // the stage has just used it for itself
    }

    /// <summary>Gives its memory back. Whoever wants to see it again has it taken anew.</summary>
    public void Forget()
    {
        pixels?.Dispose();
        pixels = null;
    }

    public void Draw(SKCanvas canvas, SKRect room)
    {
        Take();
        if (pixels is not null)
            canvas.DrawImage(pixels, room, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
