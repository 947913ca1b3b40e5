namespace Game;

/// <summary>Bullets hit harder the longer they have flown.</summary>
public sealed class BulletTimeGainSkill : BulletSkill
{
    private readonly BulletTimeGainSkillSettings bulletTimeGainSkillSettings;
    private readonly List<BulletGainModel> bulletModels = [];
    private readonly Action<Bullet> onDestroy;

    public BulletTimeGainSkill(BaseCharacter character, BulletTimeGainSkillSettings settings) : base(character) =>
        (bulletTimeGainSkillSettings, onDestroy) = (settings, Bullet_OnDestroy);

    public override void UpdateSkill(float deltaTime)
    {
        for (var i = 0; i < bulletModels.Count; i++)
        {
            var model = bulletModels[i];
            model.progress += deltaTime / bulletTimeGainSkillSettings.BulletGainDuration;
            model.Bullet.SetDamage(model.InitialDamage * (1 + bulletTimeGainSkillSettings.BulletGainCurve.At(model.progress)));
            bulletModels[i] = model;
        }
    }

    public override void Release()
    {
        base.Release();
        while (bulletModels is [.., var last])
            Bullet_OnDestroy(last.Bullet);
    }

    protected override void BulletController_OnBulletFired(Bullet bullet)
    {
        if (IndexOf(bullet) >= 0)
            return;
        var effect = bulletTimeGainSkillSettings.BulletEffectGenerationInfo.CreateAndPlayEffectAt(bullet.Node);
        bulletModels.Add(new BulletGainModel(bullet, bullet.Damage, effect));
        bullet.OnDestroy += onDestroy;
    }

    private void Bullet_OnDestroy(Bullet bullet)
    {
        var index = IndexOf(bullet);
        if (index < 0)
            return;
        bullet.OnDestroy -= onDestroy;
        bulletModels[index].Effect.Value?.Destroy();
        bulletModels.RemoveAt(index);
    }

    private int IndexOf(Bullet bullet)
    {
        for (var i = 0; i < bulletModels.Count; i++)
        {
            if (bulletModels[i].Bullet == bullet)
                return i;
        }
        return -1;
    }

    private record struct BulletGainModel(Bullet Bullet, float InitialDamage, Held<EffectHandler> Effect)
    {
        /// <summary>1 after the duration; it goes on from there.</summary>
        public float progress;
    }
}
