namespace Content;

/// <summary>A chest that bursts open when the squad comes near, and is full again after a while.</summary>
internal sealed class Treasure(Animator animator) : Component, IFrameStep
{
    private const float Reach = 2.2f, ClosedAfter = 15, BurstAfter = 0.25f;
    private const int Coins = 12;

    private static readonly Parameter open = "Open", close = "Close";

    private bool isOpen;

    public static Node At(float x, float z)
    {
        var animator = new Animator { Figure = ChestFigures.Gold };
        return new Node("Chest")
        {
            LocalPosition = new Vector3(x, 0, z),
            LocalRotation = Turning.FromYaw(160),
            Components = { new ModelView { Model = ChestFigures.Gold.Model }, animator, new Treasure(animator) },
        };
    }

    void IFrameStep.FrameStep()
    {
        if (isOpen || SquadLead.Present is not { } lead || Vector3.Distance(lead.Node.Position, Node.Position) > Reach)
            return;
        isOpen = true;
        animator.SetTrigger(open);
        Tweens.Delay(BurstAfter, this, static chest => chest.Burst());
        Tweens.Delay(ClosedAfter, this, static chest => chest.Close());
    }

    private void Burst()
    {
        Glimpse.Of(RewardEffects.ChestBurst, Node.Position);
        for (var i = 0; i < Coins; i++)
            Loot.Throw(Node.Position);
    }

    private void Close()
    {
        isOpen = false;
        animator.SetTrigger(close);
    }
}
