namespace Game;

/// <summary>What is different about something under the second balance.</summary>
public sealed class NewLevelsSettings : Component
{
    public List<NewLevelsRewriter> rewriters = [];

    protected override void Wake()
    {
        if (!AbTestController.IsNewLevelsSettings)
            return;
        foreach (var rewriter in rewriters)
            rewriter.Rewrite(Node);
    }
}
