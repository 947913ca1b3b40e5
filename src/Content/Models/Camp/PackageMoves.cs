namespace Content;

/// <summary>How whatever holds rewards is opened before the player's eyes.</summary>
internal static class PackageMoves
{
    public static Moves Of(Clip opening, Clip waiting) => new()
    {
        Body =
        [
            new Move(opening) { Name = OpenPackageView.UNZIP_KEY, On = OpenPackageView.UNZIP_KEY, Stays = true, Blend = 0 },
            new Move(new Clip("Opened", 1, (float _, ref Pose pose) => opening.Shape(1, ref pose)) { Loops = true })
            {
                Name = OpenPackageView.UNZIPED_IDLE_ANIMATION_KEY, On = OpenPackageView.UNZIPED_IDLE_ANIMATION_KEY, Stays = true, Blend = 0,
            },
            new Move(waiting),
        ],
    };
}
