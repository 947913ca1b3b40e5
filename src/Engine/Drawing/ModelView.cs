namespace Engine;

/// <summary>One copy of a model, drawn where its node is.</summary>
public sealed class ModelView : Component
{
    private Model model = null!;
    private Paint?[]? paints;

    /// <summary>Its place among the views of its model; −1 while it is not drawn.</summary>
    internal int Slot = -1;

    /// <summary>What this copy shows differently. A field, so that one value can be written.</summary>
    public Look Look = new();

    public required Model Model
    {
        get => model;
        set
        {
            var isShown = Slot >= 0;
            Hide();
            model = value;
            paints = null;
            if (isShown)
                Show();
        }
    }

    /// <summary>Null for a model that stands as it was built.</summary>
    public IPoser? Poser { get; set; }

    /// <summary>Gives one part another paint. Its light and dark places stay.</summary>
    public void Repaint(int part, Paint paint)
    {
        if (part < 0 || part >= Model.Parts)
            throw new ArgumentOutOfRangeException(nameof(part), $"{Model} has {Model.Parts} parts to paint, and no part {part}.");
        paints ??= new Paint?[Model.Parts];
        paints[part] = paint;
    }

    /// <summary>All parts.</summary>
    public void Repaint(Paint paint)
    {
        for (var part = 0; part < Model.Parts; part++)
            Repaint(part, paint);
    }

    /// <summary>Back to the paints of the model.</summary>

    internal ReadOnlySpan<Paint?> Paints => paints;

    protected override void Enable() => Show();

    protected override void Disable() => Hide();

    internal override void LeaveWorld() => Hide();

    private void Show()
    {
        if (Slot < 0)
            Crowds.Add(this);
    }

    private void Hide()
    {
        if (Slot >= 0)
            Crowds.Remove(this);
    }
}
