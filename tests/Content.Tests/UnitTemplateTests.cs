namespace Content.Tests;

public class UnitTemplateTests
{
    /// <summary>Mistakes of authors that nobody would notice before a battle, each with the unit and the field.</summary>
    [Fact]
    public void UnitsAreAuthoredSoundly()
    {
        AllContent.Register();
        var mistakes = new List<string>();
        foreach (var template in Assets.All<ITemplate>())
        {
            foreach (var unit in template.Sample.GetAllBelow<BaseUnit>(alsoInactive: true))
                mistakes.AddRange(Check(unit).Select(mistake => $"{template.Name}: {mistake}"));
        }
        Assert.Empty(mistakes);
    }

    private static IEnumerable<string> Check(BaseUnit unit)
    {
        var health = unit.healthSettings;
        if (health.healthPoints <= 0)
            yield return "healthSettings.healthPoints must be above 0.";
        if (health is { canHeal: true, healingTime: <= 0 })
            yield return "healthSettings.healingTime must be above 0 for a unit that heals.";
        if (unit is { IsDamageable: true } && unit.Get<Collider>() is null)
            yield return "the collider must be on the unit's own node, or nobody can meet it.";
        if (unit.maxGravityApplyDistance <= 0)
            yield return "maxGravityApplyDistance must be above 0.";
        if (unit is not BaseCharacter character)
            yield break;
        if (character.AttackActivator is not { } sight)
            yield return "it has nothing to find targets with.";
        else if (sight.Node.LocalScale != Vector3.One)
            yield return "the node of its activator must not be scaled, or its radius grows with each life.";
    }
}
