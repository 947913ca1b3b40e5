namespace Content;

/// <summary>What an enemy carries before or above him, and what is hit in his place.</summary>
internal static class Equipment
{
    public static DefendEquipmentUnit Make(string name, Model model, float health, BoxCollider hull)
    {
        var view = new ModelView { Model = model };
        var remains = new BoxCollider(hull.Size) { Centre = hull.Centre, IsOn = false };
        var data = new UnitDataBehaviour
        {
            yOffsetForCenterObject = hull.Centre.Y, baseUiUnitHealthBar = HealthBars.Enemy,
            healthbarPositionTransform = new Node("HealthBar") { LocalPosition = hull.Centre + new Vector3(0, hull.Size.Y / 2 + 0.4f, 0) },
        };
        var equipment = new DefendEquipmentUnit
        {
            healthSettings = new HealthSettings { healthPoints = health, canHeal = false, canRespawn = false, isNeedDestroy = false },
            unitDataBehaviour = data, aliveColliders = { hull }, deathColliders = { remains }, canShowDamageNotifications = true,
            glowComponent = new GlowComponent { renderer = view },
        };
        _ = new Node(name)
        {
            Layer = Layer.BulletCollision, // hit like him, but two bearers would push each other off the road with theirs
            Components =
            {
                new Body { IsKinematic = true, Drag = 1, Turns = Axes.All, HasGravity = true }, hull, equipment, view, data, equipment.glowComponent,
            },
            Children = { data.healthbarPositionTransform, new Node("Remains") { Layer = Layer.Debris, Components = { remains } } },
        };
        return equipment;
    }
}
