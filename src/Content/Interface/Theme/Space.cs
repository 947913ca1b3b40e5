namespace Content;

/// <summary>Distances in canvas units.</summary>
public static class Space
{
    /// <summary>From the edge of the screen to the content.</summary>
    public const float Margin = 40;

    /// <summary>Between two cards or keys.</summary>
    public const float Gutter = 24;

    /// <summary>Nothing smaller can be pressed with a thumb.</summary>
    public const float Touch = 84;
}
