namespace Content.Tests;

/// <summary>The real squad on level ground, steered by a real finger.</summary>
internal static class SquadField
{
    private static readonly Vector2 thumb = new(540, 420);

    /// <summary>Out of the helicopter and in their places.</summary>
    public static PlayerController Land(int members)
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1 });
        for (var place = 0; place < members; place++)
        {
            var card = UnitCardsStorage.AddUnitCard(PlayerUnitType.Soldier, 1, null, false, null, false, UsualSourceType.Free);
            (card.isEquipped, card.fieldPlaceIndex) = (true, place);
        }
        var (cameras, root) = (new CameraController(), new Node("Squad"));
        Place(Layer.Ground, new BoxCollider(200, 2, 200) { Centre = new Vector3(0, -1, 0) }, new BatchRaycastManager());
        Place(Layer.Default, cameras, new Pointers());
        Scenes.Active.Add(root);
        Scenes.Active.Add(Stick.Field());
        var squad = SquadTemplate.Controller.Create();
        squad.canReceiveDamage = true;
        squad.PreInitialize(cameras, WeatherType.Default, root, new Vector3(0, 0, 9));
        Run(0.1f);
        squad.Initialize(new Vector3(0, 0, 9), new Vector3(4, 0, 6), true, null);
        Run(members * 0.35f + 2);
        return squad;
    }

    /// <summary>Puts the thumb down, unless it is there, and pushes the stick in the next frame.</summary>
    public static void Push(float x, float y)
    {
        if (Touches.All.Count == 0)
        {
            Touches.Press(1, thumb);
            Run(Clock.PhysicsStep);
        }
        Touches.Move(1, thumb + new Vector2(x, y) * 150);
    }

    public static void Release() => Touches.Release(1, thumb);

    public static void Run(float seconds)
    {
        for (var frames = MathF.Round(seconds / Clock.PhysicsStep); frames > 0; frames--)
            App.Frame(Clock.PhysicsStep);
    }

    public static Node Place(int layer, params Component[] components)
    {
        var node = new Node { Layer = layer };
        foreach (var component in components)
            node.Components.Add(component);
        Scenes.Active.Add(node);
        return node;
    }
}
