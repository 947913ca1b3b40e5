namespace Content;

/// <summary>What the targets have left, what they had, and what they have lost.</summary>
public sealed record DamageInfo(float InitialHealth, float CurrentHealth)
{
    public float Damage => InitialHealth - CurrentHealth;
}
