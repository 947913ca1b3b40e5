namespace Engine;

/// <summary>Knows how much room it wants, for rectangles that fit their content.</summary>
internal interface IContent
{
    float WantedWidth { get; }

    float WantedHeight(float width);
}
