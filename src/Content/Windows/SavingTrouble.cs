namespace Content;

/// <summary>Tells the player, over everything else, that his progress does not reach the disk, for as long as that is so.</summary>
internal sealed class SavingTrouble : Component, IFrameStep
{
    private readonly Panel sign = new(Panels.Red with { Radius = 40 }) { Rect = new Rect(860, 150) { At = Spot.Bottom, Y = 260 } };

    public static Node Sign()
    {
        var trouble = new SavingTrouble();
        trouble.sign.Node.IsOn = false;
        return new Node("SavingTrouble") { Rect = new Rect(View.Column.X, Length.Full), Components = { trouble }, Children = { trouble.sign } };
    }

    void IFrameStep.FrameStep()
    {
        if (sign.Node.IsOn == App.Store.HasFailed)
            return;
        sign.Node.IsOn = App.Store.HasFailed;
        if (sign.Node.IsOn && sign.Node.Children.Count == 0)
        {
            sign.Children.Add(new Label(PlexaController.GetLocalizedString("saving_trouble"), Lettering.Number.At(38))
            {
                Wraps = true, Rect = new Rect(Length.Full - 60, Length.Full),
            });
        }
    }
}
