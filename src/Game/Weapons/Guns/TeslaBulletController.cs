namespace Game;

/// <summary>Its bullets jump on from whomever they strike to the next one nearby, weaker each time.</summary>
public sealed class TeslaBulletController : BulletController
{
    private const int MostCandidates = 5;

    private static readonly Collider[] overlapColliders = new Collider[MostCandidates];

    /// <summary>Jumps of each chain.</summary>
    public int chainsCount;

    /// <summary>Real seconds between a hit and the next jump.</summary>
    public float delayToFire;

    /// <summary>Factor of the damage for each jump.</summary>
    public float percentOfDamageInChain;

    /// <summary>Metres that it jumps.</summary>
    public float checkNextUnitRadius;
    public uint checkMask = LayerMask.Foes;

    private readonly Dictionary<Bullet, BulletInfo> chains = [];
    private readonly Stack<BulletInfo> spares = new();
    private readonly Action<Bullet, IAffectedByBullet?, Collider> onHit;
    private readonly Action<Bullet> onMissed;

    public TeslaBulletController() => (onHit, onMissed) = (Bullet_OnHit, Bullet_OnDestroy);

    /// <summary>Jumps of each new chain.</summary>
    public int ChainsCount { get; set; }

    public override void Initialize(BaseCharacter character)
    {
        base.Initialize(character);
        ChainsCount = chainsCount;
    }

    protected override void BulletFired(Bullet bullet)
    {
        base.BulletFired(bullet);
        var chain = spares.TryPop(out var spare) ? spare : new BulletInfo();
        chain.lostCount = ChainsCount;
        chain.percentOfDamage = percentOfDamageInChain;
        Follow(bullet, chain);
    }

    private void Follow(Bullet bullet, BulletInfo chain)
    {
        chains[bullet] = chain;
        bullet.OnHit += onHit;
        bullet.OnDestroy += onMissed;
    }

    private BulletInfo Leave(Bullet bullet)
    {
        bullet.OnHit -= onHit;
        bullet.OnDestroy -= onMissed;
        chains.Remove(bullet, out var chain);
        return chain!;
    }

    private void End(BulletInfo chain)
    {
        chain.affectedUnits.Clear();
        chain.struck.Clear();
        spares.Push(chain);
    }

    private void Bullet_OnDestroy(Bullet bullet) => End(Leave(bullet));

    private void Bullet_OnHit(Bullet bullet, IAffectedByBullet? affected, Collider collider)
    {
        var chain = Leave(bullet);
        if (affected is null)
        {
            End(chain);
            return;
        }
        chain.affectedUnits.Add(affected);
        chain.struck.Add(collider);
        if (chain.lostCount <= 0)
        {
            End(chain);
            return;
        }
        var from = affected is BaseCharacter character ? character.GetCenterUnitPosition(Vector3.Zero) : bullet.Node.Position;
        var jump = new Jump(this, chain, from, bullet.Damage * chain.percentOfDamage, bullet.BulletRange);
        Tweens.Delay(delayToFire, jump, static jump => jump.Gun.Go(jump)).SetClock(TweenClock.Unpaused).LinkTo(Node);
    }

    private void Go(in Jump jump)
    {
        jump.Chain.lostCount--;
        if (FindNext(jump.From, jump.Chain.affectedUnits) is not { } next
            || FireBullet(jump.From, next.GetCenterUnitPosition(Vector3.Zero) - jump.From, connectedCharacter, jump.Damage, false, jump.Range, scatterAngle)
                is not { } bullet)
        {
            End(jump.Chain);
            return;
        }
        foreach (var struck in jump.Chain.struck)
            bullet.AddObjectForIgnore(struck); // also whoever stands in its way
        Follow(bullet, jump.Chain);
    }

    /// <summary>The nearest character whom this chain has not struck yet.</summary>
    private BaseCharacter? FindNext(Vector3 from, List<IAffectedByBullet> affectedUnits)
    {
        var next = (BaseCharacter?)null;
        var best = float.MaxValue;
        var count = Physics.Overlap(from, checkNextUnitRadius, checkMask, overlapColliders);
        foreach (var collider in overlapColliders.AsSpan(0, count))
        {
            var distance = Vector3.DistanceSquared(collider.Node.Position, from);
            if (distance < best && collider.Get<BaseCharacter>() is { } character && !affectedUnits.Contains(character))
                (next, best) = (character, distance);
        }
        Array.Clear(overlapColliders);
        return next;
    }

    private readonly record struct Jump(TeslaBulletController Gun, BulletInfo Chain, Vector3 From, float Damage, float Range);

    /// <summary>One chain, shared by all its bullets.</summary>
    private sealed class BulletInfo
    {
        /// <summary>Jumps left.</summary>
        public int lostCount;
        public float percentOfDamage;
        public readonly List<IAffectedByBullet> affectedUnits = [];
        public readonly List<Collider> struck = [];
    }
}
