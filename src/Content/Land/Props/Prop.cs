namespace Content;

internal static class Prop
{
    /// <summary>
    /// Something that stands about and stops soldiers, cars and bullets. It looks along +z: turn it by 180° to face the player.
    /// </summary>
    /// <param name="layer">who is stopped by it; whatever is too high for shots to pass over hides who is behind it, as an obstacle</param>
    public static Template<Node> Of(string name, Vector3 size, Action<MeshBuilder> build, int layer = Layer.Scenery) =>
        Of(name, size, new Model($"Props/{name}", build), layer);

    public static Template<Node> Of(string name, Vector3 size, Model model, int layer = Layer.Scenery) => new($"Props/{name}", () => new Node(name)
    {
        Layer = layer,
        Components = { new ModelView { Model = model }, new BoxCollider(size) { Centre = new Vector3(0, size.Y / 2, 0) } },
    });
}
