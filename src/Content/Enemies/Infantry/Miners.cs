namespace Content;

public static partial class Foes
{
    /// <summary>Digs in when he is hit, and comes up behind your line.</summary>
    public static readonly EnemyKind Miners = new("Miner", EnemyUnitType.Miner)
    {
        Figure = BruteFigures.Miner,
        Strength = new(Health: 300, Speed: 0.036f, Sight: 6, Damage: 6, Rate: 1, Steel: 28, Coins: 12),
        Recipe = static kind =>
        {
            var (trail, hole) = (Recruit.Attached(EnemyEffects.Burrow), Recruit.Attached(EnemyEffects.Hole));
            var miner = new EnemyMiner
            {
                buriedSpeedMultiplayer = 1.6f, minMaxPathAdditionalFactor = new MinMaxValue(0.3f, 0.5f),
                digTrail = trail, digVfx = hole,
                showGunAnimation = new TweenAnimationInfo(0.3f, 0) { ease = Ease.OutBack },
            };
            var node = Recruit.OnFoot(miner, kind, new BulletController { bulletPrefab = EnemyShots.Bullet });
            miner.drill = miner.weapon!;
            var pistol = new Node("Pistol")
            {
                LocalPosition = Human.Wrist * kind.Figure.Skeleton.Size, LocalAngles = new Vector3(90, 0, 0),
                Components =
                {
                    new Joint { Bone = Human.ForearmR }, new ModelView { Model = GearModels.Pistol },
                    new Gun { usePhysicsGun = false, isResetLocalTransform = false, shotEffectPrefab = MuzzleEffects.EnemyRifle },
                },
            };
            miner.weapon = pistol.Need<Gun>();
            miner.animatorOverrider = new AnimatorOverrider
            {
                animator = miner.unitDataBehaviour!.Animator!, animatorOverrideController = BruteFigures.MinerWithPistol,
            };
            miner.model!.Children.Add(pistol, trail.Node, hole.Node);
            return node;
        },
    };
}
