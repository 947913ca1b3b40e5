namespace Content;

/// <summary>Over everything else in a game that was started for developers.</summary>
internal static class DeveloperCanvas
{
    public static Canvas Build()
    {
        var pictures = new Label("", Plain.Text) { Align = Spot.BottomRight, Rect = new Rect(200, 60) { At = Spot.BottomRight, X = -12 } };
        return new Canvas
        {
            Order = int.MaxValue - 3, Name = "Developer", Components = { new DeveloperKeys(), new FpsDisplay { text = pictures } }, Children = { pictures },
        };
    }
}
