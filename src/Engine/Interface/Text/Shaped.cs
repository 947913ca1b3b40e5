using SkiaSharp;

namespace Engine;

/// <summary>Signs of one font side by side; places and widths in shares of the letter size.</summary>
/// <param name="Letters">where in its text each sign begins</param>
internal sealed record Shaped(Font Font, ushort[] Signs, SKPoint[] Places, int[] Letters, float Width)
{
    /// <summary>Without the signs from this letter on. The others keep their forms and places.</summary>
    public Shaped Before(int letter)
    {
        var seen = Enumerable.Range(0, Signs.Length).Where(i => Letters[i] < letter).ToArray();
        return this with
        {
            Signs = Array.ConvertAll(seen, i => Signs[i]), Places = Array.ConvertAll(seen, i => Places[i]), Letters = Array.ConvertAll(seen, i => Letters[i]),
        };
    }
}
