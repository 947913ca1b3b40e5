namespace Content;

/// <summary>How our families of sounds behave among others.</summary>
internal static class Habits
{
    public static readonly Manners Pickup = new(SoundGroup.Interface, 5, 0.045);
    public static readonly Manners Gun = new(SoundGroup.Actions, 4, 0.05, 9);
    public static readonly Manners HeavyGun = new(SoundGroup.Actions, 3, 0.07, 10);

    /// <summary>Many shoot at a time, and the player listens for his own.</summary>
    public static readonly Manners EnemyGun = new(SoundGroup.Actions, 3, 0.09, 8), HeavyEnemyGun = new(SoundGroup.Actions, 2, 0.16, 9);

    public static readonly Manners Hit = new(SoundGroup.Details, 3, 0.06);
    public static readonly Manners Blast = new(SoundGroup.Blasts, 3, 0.14, 12);
    public static readonly Manners GreatBlast = new(SoundGroup.Blasts, 1, 0.3, 15);

    /// <summary>What the player has brought about: heard through any fight.</summary>
    public static readonly Manners Deed = new(SoundGroup.Interface, 4, 0.07, 9);

    public static readonly Manners World = new(SoundGroup.World, 4, 0.07);
    public static readonly Manners Machine = new(SoundGroup.World, 2, 0);
    public static readonly Manners Moment = new(SoundGroup.Moments, 1, 0.5, 14);
}
