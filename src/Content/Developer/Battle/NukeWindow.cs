namespace Content;

/// <summary>A key that drops a bomb on the nearest enemy, bosses too. Out of the way while a debug window is open.</summary>
public sealed class NukeWindow : BaseWindow
{
    private const int MostColliders = 50;

    public required Button fireButton;

    /// <summary>All that is seen of it.</summary>
    public required Node nukeObject;
    public required ITemplate<Bullet> bombPrefab;

    /// <summary>Metres above its target, and around the squad.</summary>
    public float bulletSpawnHeight = 8, radius = 30;

    private readonly Collider[] hitAfterExplodeColliders = new Collider[MostColliders];

    protected override void Wake()
    {
        nukeObject.IsOn = false;
        fireButton.Clicked += _ => FireButton_OnClick();
        BaseDebugWindow.OnShown += BaseDebugWindowOnShown;
        BaseDebugWindow.OnHidden += BaseDebugWindowOnHidden;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        BaseDebugWindow.OnShown -= BaseDebugWindowOnShown;
        BaseDebugWindow.OnHidden -= BaseDebugWindowOnHidden;
    }

    private void BaseDebugWindowOnShown() => nukeObject.IsOn = false;

    private void BaseDebugWindowOnHidden() => nukeObject.IsOn = true;

    private void FireButton_OnClick()
    {
        if (PlayerController.Instance.AliveFriendlyCharacters is not [FollowerPlayer shooter, ..] || FindTarget(shooter.Position) is not { } target)
            return;
        var bomb = bombPrefab.Create(target.Position + Vector3.UnitY * bulletSpawnHeight, Quaternion.Identity);
        bomb.Initialize(shooter, isCritical: false, isNeedHaptic: true);
        bomb.Fire(-Vector3.UnitY, float.MaxValue, shooter, float.MaxValue);
    }

    private Enemy? FindTarget(Vector3 from)
    {
        var found = hitAfterExplodeColliders.AsSpan(0, Physics.Overlap(from, radius, LayerMask.Foes, hitAfterExplodeColliders));
        var (nearest, least) = ((Enemy?)null, float.MaxValue);
        foreach (var collider in found)
        {
            if (collider.Get<Enemy>() is { IsAlive: true } enemy && Vector3.Distance(from, enemy.Position) is var distance && distance < least)
                (nearest, least) = (enemy, distance);
        }
        return nearest;
    }
}
