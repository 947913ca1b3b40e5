namespace Gallery;

/// <summary>Bare ground on which anybody can fight, seen as in the game.</summary>
internal static class DrillField
{
    /// <param name="eye">looks down 52°</param>
    public static IEnumerable<Node> Seen(Vector3 eye) =>
    [
        new("Ground") { Layer = Layer.Ground, Components = { new BoxCollider(80, 2, 80) { Centre = new Vector3(0, -1, 0) } } },
        new("Floor") { Components = { new ModelView { Model = WorldStand.Floor } } },
        new("Floor") { LocalPosition = new Vector3(0, 0, 24), Components = { new ModelView { Model = WorldStand.Floor } } },
        new("Camera") { LocalPosition = eye, LocalAngles = new Vector3(52, 0, 0), Components = { new Camera { Background = 0xE9DFC9 } } },
        new("Squad") { Components = { new PlayerController { canReceiveDamage = true } } },
        new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
    ];
}
