namespace Content;

/// <summary>A key that drops a bomb on the nearest enemy, bosses too. Out of the way while a debug window is open.</summary>
public sealed class NukeWindow : BaseWindow
{
    private const int MostColliders = 50;

    /// <summary>Metres above its target, and around the squad.</summary>
    private const float Height = 8, Radius = 30;

    public static readonly Template<NukeWindow> Window = new($"Windows/{WindowType.Nuke}", static () => new NukeWindow());

    private readonly Collider[] hitAfterExplodeColliders = new Collider[MostColliders];
    private readonly Button fire;

    private NukeWindow()
    {
        fire = Sheet.Key("Bomb", Fire);
        fire.Rect = new Rect(200, 120) { At = Spot.Left, X = 20 };
        fire.Node.IsOn = false;
        Rect = new Rect();
        Children.Add(fire);
    }

    protected override void Wake()
    {
        BaseDebugWindow.OnShown += BaseDebugWindowOnShown;
        BaseDebugWindow.OnHidden += BaseDebugWindowOnHidden;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        BaseDebugWindow.OnShown -= BaseDebugWindowOnShown;
        BaseDebugWindow.OnHidden -= BaseDebugWindowOnHidden;
    }

    private void BaseDebugWindowOnShown() => fire.Node.IsOn = false;

    private void BaseDebugWindowOnHidden() => fire.Node.IsOn = true;

    private void Fire()
    {
        if (PlayerController.Instance.AliveFriendlyCharacters is not [FollowerPlayer shooter, ..] || FindTarget(shooter.Position) is not { } target)
            return;
        var bomb = SquadShots.Rocket.Create(target.Position + Vector3.UnitY * Height, Quaternion.Identity);
        bomb.Initialize(shooter, isCritical: false, isNeedHaptic: true);
        bomb.Fire(-Vector3.UnitY, float.MaxValue, shooter, float.MaxValue);
    }

    private Enemy? FindTarget(Vector3 from)
    {
        var found = hitAfterExplodeColliders.AsSpan(0, Physics.Overlap(from, Radius, LayerMask.Foes, hitAfterExplodeColliders));
        var (nearest, least) = ((Enemy?)null, float.MaxValue);
        foreach (var collider in found)
        {
            if (collider.Get<Enemy>() is { IsAlive: true } enemy && Vector3.Distance(from, enemy.Position) is var distance && distance < least)
                (nearest, least) = (enemy, distance);
        }
        return nearest;
    }
}
