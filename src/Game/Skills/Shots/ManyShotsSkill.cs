namespace Game;

/// <summary>Some shots are followed by others, the same way.</summary>
public sealed class ManyShotsSkill(BaseCharacter character, ManyShotsSkillSettings manyShotsSkillSettings)
    : ExtraShotsSkill(character, manyShotsSkillSettings.chance, manyShotsSkillSettings.effectGenerateInfo)
{
    private readonly List<ShotUpdateInfo> shotUpdateInfos = [];

    public override void UpdateSkill(float deltaTime)
    {
        if (!attachedCharacter.IsAlive || attachedCharacter.BulletController is null)
            return;
        for (var i = shotUpdateInfos.Count - 1; i >= 0; i--)
        {
            var info = shotUpdateInfos[i];
            info.currentTime += deltaTime;
            if (info.currentTime >= manyShotsSkillSettings.delayBetweenShots)
            {
                info.currentTime = 0;
                info.lostShotsCount--;
                Shoot(info.TargetUnit.Value, info.FireRotation, info.BulletRange);
                Flash();
            }
            shotUpdateInfos[i] = info;
            if (info.lostShotsCount <= 0)
                shotUpdateInfos.RemoveAt(i);
        }
    }

    protected override void Trigger(BaseUnit targetUnit, Vector3 fireRotation, float bulletRange) =>
        shotUpdateInfos.Add(
            new ShotUpdateInfo(targetUnit, fireRotation, bulletRange) { lostShotsCount = Math.Max(1, manyShotsSkillSettings.additionalShotsCount) });

    private record struct ShotUpdateInfo(Held<BaseUnit> TargetUnit, Vector3 FireRotation, float BulletRange)
    {
        /// <summary>Still to come.</summary>
        public int lostShotsCount;
        public float currentTime;
    }
}
