namespace Content;

internal static class Prop
{
    /// <summary>
    /// Something that stands about and stops soldiers, cars and bullets. It looks along +z: turn it by 180° to face the player.
    /// </summary>
    public static Template<Node> Of(string name, Vector3 size, Action<MeshBuilder> build) => Of(name, size, new Model($"Props/{name}", build));

    public static Template<Node> Of(string name, Vector3 size, Model model) => new($"Props/{name}", () => new Node(name)
    {
        Layer = Layer.Scenery,
        Components = { new ModelView { Model = model }, new BoxCollider(size) { Centre = new Vector3(0, size.Y / 2, 0) } },
    });
}
