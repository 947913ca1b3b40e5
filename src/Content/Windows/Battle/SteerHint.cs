namespace Content;

/// <summary>Shows a new player how he steers his squad, until he has done it.</summary>
internal sealed class SteerHint : Component, IFrameStep
{
    /// <summary>Seconds for which the squad stands still before it comes, and of one sweep to and fro.</summary>
    private const float Patience = 0.8f, Sweep = 2.6f;

    /// <summary>Metres after which he has understood.</summary>
    private const float Understood = 1;

    /// <summary>How far it pulls the knob, in canvas units, by how many degrees to both sides, and how much of the knob the finger leaves in sight.</summary>
    private const float Pull = 105, Aside = 55, FingerLow = 44;

    private readonly GroupFadeAnimation fade = Appearing.Fade(seconds: 0.4f);
    private readonly Node knob;
    private Vector3? from;
    private double landed;

    private SteerHint(Node knob) => this.knob = knob;

    public static Node Build()
    {
        var ring = Stick.AtRest();
        var hint = new SteerHint(ring.Children[0]);
        var finger = TapHand.Finger();
        finger.Rect.Y = -FingerLow;
        hint.knob.Children.Add(finger);
        return new Group { Name = "SteerHint", Rect = new Rect(), Components = { hint.fade, hint }, Children = { ring } };
    }

    void IFrameStep.FrameStep()
    {
        if (!PlayerController.IsInstanceExist || PlayerController.Instance.MainPointToFollow is not { CanMove: true } lead
            || LevelManager.Instance.CurrentLevel is { IsDecided: true })
        {
            if (fade.IsShow)
                fade.Hide();
            return;
        }
        if (from is not { } start)
        {
            (from, landed) = (lead.Position, Clock.RealSeconds);
            return;
        }
        if (Vector3.Distance(lead.Position, start) > Understood)
        {
            fade.Hide();
            IsOn = false;
            return;
        }
        if (!fade.IsShow && Clock.RealSeconds > landed + Patience)
            fade.Show();
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Aside) * MathF.Sin((float)(Clock.RealSeconds / Sweep) * MathF.Tau));
        knob.LocalPosition = new Vector3(sine, cosine, 0) * Pull;
    }

    protected override void Start() => IsOn = App.IsDrawn && ProgressManager.CurrentLevelNumber == 1;
}
