namespace Game;

/// <summary>What changes about one part of something when its skin does.</summary>
public sealed class SkinInfo
{
    /// <summary>Off, only nodes are switched and moved.</summary>
    public bool isChangeVisual = true;
    public ModelView? renderer;

    /// <summary>Null and empty leave things as they are.</summary>
    public Model? skinMesh;
    public Paint[] materials = [];
    public List<Node> objectToActive = [], objectToDisable = [];
    public bool shouldChangeTransformPosition;
    public List<ChangePositionsInfo> changePositionsInfo = [];

    public void Apply()
    {
        if (isChangeVisual && renderer is not null)
            Dress(renderer);
        objectToActive.SetActive(true);
        objectToDisable.SetActive(false);
        if (!shouldChangeTransformPosition)
            return;
        foreach (var place in changePositionsInfo)
            place.changePositionTransform.LocalPosition = place.newPosition;
    }

    private void Dress(ModelView view)
    {
        if (skinMesh is not null)
            view.Model = skinMesh;
        for (var part = 0; part < materials.Length; part++)
            view.Repaint(part, materials[part]);
    }
}
