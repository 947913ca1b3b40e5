namespace Game;

/// <summary>Lets the real thing rise out of the ground inside a ghost of itself.</summary>
public sealed class HologramController : BaseVisualController
{
    private const float FillSeconds = 0.3f;

    public required ITemplate<VisualObject> visualObjectPrefab;
    public bool isFromPool;

    /// <summary>Of the ghost.</summary>
    public Look hologramMaterial = new() { Cut = Cut.Hologram };

    /// <summary>Metres above its foot up to which it is real when nothing is paid, and when all is.</summary>
    public float startYPoint, endYPoint;

    /// <summary>Never whole before the last piece.</summary>
    public float maxFactorForNotFilledObject = 0.9f;

    private VisualObject? normalObject, hologramObject;

    /// <summary>Metres, though its name says a share.</summary>
    private float currentFactor;
    private Tween fillTween;

    public override void Initialize(int upgradeNumber)
    {
        currentFactor = startYPoint;
        normalObject = Replace(normalObject, new Look { Cut = Cut.Above }, upgradeNumber);
        hologramObject = Replace(hologramObject, hologramMaterial, upgradeNumber);
        ChangeFactor(0);
    }

    public override void ChangeFactor(float factor)
    {
        if (factor < 1)
            factor = Math.Max(factor, 0) * maxFactorForNotFilledObject;
        var height = float.Lerp(startYPoint, endYPoint, factor);
        if (fillTween.IsActive)
            fillTween.SetFrom(currentFactor).SetTo(height).Restart();
        else
            fillTween = Tweens.Value(this, currentFactor, height, FillSeconds, static (hologram, height) => hologram.Fill(height)).Keep().LinkTo(Node);
    }

    /// <summary>The real thing takes over at the height that was reached, and grows to the rest.</summary>
    public void HandOver(Node real, float seconds)
    {
        foreach (var view in real.GetAllBelow<ModelView>())
        {
            var foot = view.Node.Position.Y - Node.Position.Y;
            view.Look.Cut = Cut.Above;
            view.Look.CutHeight = currentFactor - foot;
            Tweens.Value(view, currentFactor - foot, endYPoint - foot, seconds, static (view, height) => view.Look.CutHeight = height).LinkTo(view.Node)
                .OnDone(view, static view => view.Look.Cut = Cut.None);
        }
    }

    private void Fill(float height)
    {
        currentFactor = height;
        normalObject?.SetCutHeight(height);
        hologramObject?.SetCutHeight(height);
    }

    private VisualObject Replace(VisualObject? old, Look material, int upgradeNumber)
    {
        old.DestroyGameObject();
        var created = isFromPool ? Pool.Take(visualObjectPrefab, Node) : visualObjectPrefab.Create(Node);
        created.ChangeUpgrade(upgradeNumber);
        created.SetMaterial(material);
        created.SetCutHeight(currentFactor);
        return created;
    }
}
