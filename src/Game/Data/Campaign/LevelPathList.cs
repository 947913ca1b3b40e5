namespace Game;

/// <summary>A new list has no <see cref="levels"/>: look there before you ask it for anything.</summary>
public sealed class LevelPathList : ListRecord<LevelPath>
{
    public List<LevelPath>? levels;

    protected override List<LevelPath> Entries => levels!;
}
