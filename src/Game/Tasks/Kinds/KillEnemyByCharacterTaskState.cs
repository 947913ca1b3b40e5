using System.Globalization;

namespace Game;

/// <summary>Enemies killed by the squad, also from what it rides, or by its soldiers of one kind.</summary>
public sealed class KillEnemyByCharacterTaskState : KillEnemyTaskState
{
    public override string GetDescription(string pattern) => string.Format(CultureInfo.InvariantCulture, pattern, Goal, TaskInfo.characterType);

    protected override bool IsMeant(Enemy enemy, BaseUnit? killer) =>
        killer is FollowerPlayer member && (TaskInfo.taskApproximation == TaskApproximation.Any || member.CharacterType == TaskInfo.characterType);
}
