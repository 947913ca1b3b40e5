namespace Game;

/// <summary>A new value of one parameter. Of the four values only the one of its kind counts.</summary>
public sealed class UpgradedParameterInfo
{
    public CharacterParameterType characterParameterType;
    public float newFireRate;
    public float newDamage;
    public float newHealth;
    public float newCritChance;

    public UpgradedParameterInfo() { }

    public UpgradedParameterInfo(CharacterParameterType type, float value)
    {
        characterParameterType = type;
        if (HasValue)
            Value = value;
    }

    private bool HasValue => characterParameterType is CharacterParameterType.Damage or CharacterParameterType.Health
        or CharacterParameterType.CriticalChance or CharacterParameterType.FireRate;

    private ref float Value
    {
        get
        {
            switch (characterParameterType)
            {
                case CharacterParameterType.Damage: return ref newDamage;
                case CharacterParameterType.Health: return ref newHealth;
                case CharacterParameterType.CriticalChance: return ref newCritChance;
                default: return ref newFireRate;
            }
        }
    }

    /// <summary>-1 for a kind that has no value here.</summary>
    public float GetResultValue() => HasValue ? Value : -1;

    public CharacterParameterInfo ToCharacterParameter() => new(characterParameterType, HasValue ? Value : 0);

    /// <summary>Damage stays a whole number.</summary>
    public void MultiplyParameter(float multiplier)
    {
        if (HasValue)
            Value = characterParameterType == CharacterParameterType.Damage ? (Value * multiplier).ToInt() : Value * multiplier;
    }

    public UpgradedParameterInfo Clone() => (UpgradedParameterInfo)MemberwiseClone();
}
