namespace Game;

/// <summary>The values that upgrades and skills change.</summary>
public abstract partial class BaseUnit
{
    protected readonly Dictionary<CharacterParameterType, CharacterParameterInfo> parameters = [];

    public virtual void InitializeCharacterParameters() => TryAddCharacterParameter(CharacterParameterType.Health, 0);

    /// <summary>A value that is there already stays.</summary>
    public void TryAddCharacterParameter(CharacterParameterType type, float value)
    {
        if (!parameters.ContainsKey(type))
            parameters[type] = new CharacterParameterInfo(type, value);
    }

    /// <summary>Only if the unit has it.</summary>
    public void SetCharacterParameter(CharacterParameterType type, float value)
    {
        if (!parameters.TryGetValue(type, out var parameter))
            return;
        if (type == CharacterParameterType.Health)
            ChangeMaxHealth(value);
        parameter.value = value;
    }

    /// <summary>The unit must have it.</summary>
    public float GetCharacterParameter(CharacterParameterType type) => parameters[type].value;

    public void TryUpgradeCharacterParameter(UpgradedParameterInfo info) => SetCharacterParameter(info.characterParameterType, info.GetResultValue());
}
