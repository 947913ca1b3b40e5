namespace Content;

/// <summary>Each prize is heard a little higher than the last one; whoever is new to the player gets a fanfare.</summary>
internal sealed class OpeningSounds(OpenPackageWindow window) : Component
{
    private const float Rise = 0.06f, HighestRise = 0.6f, TickRise = 0.03f;

    protected override void Wake()
    {
        window.OnRewardShowed += static (item, place) => SoundOf(item).Play(pitch: item.StartRewardAmount > 1 ? 1 + MathF.Min(Rise * place, HighestRise) : 1);
        window.OnBoostTicked += static jump => ButtonSounds.Count.Play(pitch: 1 + TickRise * jump);
        window.OnBoostShowed += static (_, _) => CardSounds.Upgrade.Play();
    }

    private static Sound SoundOf(PackageRewardUiItem item) => item switch
    {
        PackageRewardUiItemCharacter => CardSounds.FlipLegendary,
        PackageRewardUiItemTowerSkill => CardSounds.FlipMythic,
        PackageRewardUiItemCurrency => CardSounds.FlipCommon,
        _ => CardSounds.FlipRare,
    };
}
