using static Gallery.SquadGround;

namespace Gallery;

/// <summary>The base has suffered, and a soldier comes near.</summary>
internal static class HomeToMend
{
    public static readonly Exhibit Exhibit = new("trial", "Base to mend", static () =>
    [
        .. SquadGround.Build(1, [Steer(0.3f, 0, -1), Steer(0.9f, 0, 0)], 30), HomeBase.Template.Build(), new("Enemy") { Components = { new Blow() } },
    ]) { BestMoment = 3 };

    private sealed class Blow : Component
    {
        protected override void Start() => Tweens.Delay(1, static () => Scenes.Find<InGameBase>()!.Hit(null, 600, false));
    }
}
