using System.Text.RegularExpressions;
using Group = Engine.Group;

namespace Player;

/// <summary>Whether everything that is written on the screen can be read.</summary>
internal static partial class Writing
{
    /// <summary>Canvas units that nobody notices, and the share of their size that letters may be higher than their lines.</summary>
    private const float Trifle = 3, Ascent = 0.3f;

    /// <summary>Pixels below which nobody likes to read, in a window whose short side has so many.</summary>
    private const float LeastType = 14, UsualSide = 1080;

    private const string Vowels = "aeiouAEIOU", StrangeVowels = "äëïöüÄËÏÖÜ";

    private static bool isStrange;

    /// <summary>English with strange vowels takes the place of German, whose two letters it returns. Whatever has plain ones was never in the table.</summary>
    public static string BeginStrangeLanguage()
    {
        isStrange = true;
        foreach (var texts in Texts.Table.editorLanguages.Values)
            texts[QanLanguage.German] = TagsAndVowels().Replace(texts[QanLanguage.English], static found => IsVowel(found) ? MakeStrange(found) : found.Value);
        return "de";

        static string MakeStrange(Match vowel) => StrangeVowels[Vowels.IndexOf(vowel.Value)].ToString();
    }

    /// <summary>Texts whose letters would be smaller than that, and their sizes.</summary>
    public static IEnumerable<string> FindSmall()
    {
        var scale = UsualSide / MathF.Min(View.CanvasSize.X, View.CanvasSize.Y);
        return from label in Scenes.FindAll<Label>()
               where label.Text.Length > 0 && IsSeen(label.Node)
               let size = label.FittedSize * label.Node.WorldScale.X * scale
               where size < LeastType
               select $"\"{label.Text}\" {size:0}";
    }

    /// <summary>What is wrong with the first text that is cut off or reaches beyond its frame; null if there is none.</summary>
    public static string? FindFault()
    {
        foreach (var label in Scenes.FindAll<Label>())
        {
            if (label.Text.Length > 0 && IsSeen(label.Node) && FindFault(label) is { } fault)
                return $"\"{label.Text}\" {fault}";
        }
        return null;
    }

    private static string? FindFault(Label label)
    {
        if (IsForgotten(label.Text))
            return "was never translated";
        var (text, room) = (label.TextSize, label.Rect.Size);
        if (text.X > room.X + Trifle || text.Y > room.Y + label.FittedSize * Ascent + Trifle)
            return "is cut off or beyond its place";
        var isScrolled = label.Node.GetAbove<Scroll>() is not null;
        var (low, high) = (label.Rect.PointAt(Spot.BottomLeft), label.Rect.PointAt(Spot.TopRight));
        var middle = (low + high) / 2;
        var half = text.X / 2 * label.Node.WorldScale.X;
        var (left, right) = (middle.X - half, middle.X + half);
        if (isScrolled || right < 0 || left > View.CanvasSize.X || high.Y < 0 || low.Y > View.CanvasSize.Y)
            return null; // gone altogether, and on purpose
        return left < -Trifle || right > View.CanvasSize.X + Trifle || middle.Y < 0 || middle.Y > View.CanvasSize.Y ? "reaches beyond the screen" : null;
    }

    /// <summary>An English text for which there is another one in the game's language.</summary>
    private static bool IsForgotten(string text)
    {
        if (isStrange)
            return text.Length > 1 && TagsAndVowels().Matches(text).Any(IsVowel); // a single letter is a sign
        if (QanApp.ApplicationLanguage == QanLanguage.English)
            return false;
        var texts = Texts.Table.editorLanguages.Values;
        return texts.Any(known => known[QanLanguage.English] == text) && !texts.Any(known => known[QanApp.ApplicationLanguage] == text);
    }

    private static bool IsSeen(Node node)
    {
        for (var above = node; above is not null; above = above.Parent)
        {
            if (!above.IsActive || above.LocalScale.X < 0.05f || above.Get<Group>() is { Alpha: < 0.05f })
                return false;
        }
        return true;
    }

    private static bool IsVowel(Match found) => found.Length == 1;

    /// <summary>Tags and placeholders as a whole, as their vowels must stay.</summary>
    [GeneratedRegex($$"""<[^>]*>|\{[^}]*\}|[{{Vowels}}]""")]
    private static partial Regex TagsAndVowels();
}
