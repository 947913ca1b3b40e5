namespace Game;

/// <summary>A new list has no <see cref="levels"/>: look there before you ask it for anything.</summary>
public sealed class PregeneratedLevelPathList : ListRecord<PregeneratedLevelPath>
{
    public List<PregeneratedLevelPath>? levels;

    protected override List<PregeneratedLevelPath> Entries => levels!;
}
