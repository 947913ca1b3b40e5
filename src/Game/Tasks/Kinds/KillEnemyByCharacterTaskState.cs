using System.Globalization;

namespace Game;

/// <summary>Enemies killed by the squad, or by its soldiers of one kind. Whoever has fallen once in a level counts no more there.</summary>
public sealed class KillEnemyByCharacterTaskState : TaskState<TaskLevelSharedInfo>
{
    public override void Initialize(TaskLevelSharedInfo sharedInfo)
    {
        PlayerController.OnCharactersLanded += PlayerController_OnCharactersLanded;
        if (PlayerController.IsInstanceExist)
            PlayerController_OnCharactersLanded();
    }

    public override void Dispose()
    {
        PlayerController.OnCharactersLanded -= PlayerController_OnCharactersLanded;
        if (!PlayerController.IsInstanceExist)
            return;
        foreach (var soldier in PlayerController.Instance.AllCharacters)
            soldier.OnCausedDamage -= Soldier_OnCausedDamage;
    }

    public override string GetDescription(string pattern) => string.Format(CultureInfo.InvariantCulture, pattern, Goal, TaskInfo.characterType);

    private void PlayerController_OnCharactersLanded()
    {
        foreach (var soldier in PlayerController.Instance.AllCharacters)
        {
            soldier.OnCausedDamage -= Soldier_OnCausedDamage;
            if (TaskInfo.taskApproximation == TaskApproximation.Any || soldier.CharacterType == TaskInfo.characterType)
                soldier.OnCausedDamage += Soldier_OnCausedDamage;
        }
    }

    /// <summary>Comes before the enemy loses its health.</summary>
    private void Soldier_OnCausedDamage(BaseUnit enemy, float damage)
    {
        if (damage >= enemy.CurrentHealth)
            AddOne();
    }
}
