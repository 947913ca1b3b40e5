namespace Content;

/// <summary>Types a text letter by letter. Tags are never seen, and take no time.</summary>
public sealed class TypewriterTextEffect : Component
{
    /// <summary>Hides all that follows.</summary>
    private const string ALPHA_ZERO_SPECIAL_WORD = "<alpha=#00>";

    /// <summary>The one on its node, unless set.</summary>
    public Label? textMesh;

    public bool typeOnStart;

    /// <summary>Seconds of game time: before the first letter, after each one, and after the end of a sentence if that is wanted.</summary>
    public float delayForStart, durationBetweenLetters = 0.4f, durationBetweenSentences = 0.4f;

    public bool shouldUseCustomDurationBetweenEndOfSentence;

    /// <summary>What holds one of these between angle brackets is a tag.</summary>
    public string[] specialWorlds =
    [
        "align", "color", "alpha", "i", "cspace", "font", "indent", "line-height", "line-indent", "link", "lowercase", "uppercase", "smallcaps",
        "margin", "mark", "mspace", "noparse", "nobr", "pos", "size", "b",
    ];

    public char[] endSentenceSigns = ['.', '!', '?'];

    private string typedText = "";
    private Action? endCallback;
    private bool isPaused;
    private Routine? animationCoroutine;

    private Label TextMesh => textMesh ??= Node.Need<Label>();

    /// <summary>Types what the label says.</summary>
    public void StartTyping(Action? callback = null, int startIndex = 0, int lettersCount = 0, bool shouldUseInvisibleText = false) =>
        StartTyping(TextMesh.Text, callback, startIndex, lettersCount, shouldUseInvisibleText);

    /// <param name="lettersCount">So many, from the start index on, are there at once.</param>
    /// <param name="shouldUseInvisibleText">All is laid out from the beginning, so that no word jumps to the next line.</param>
    public void StartTyping(string text, Action? callback = null, int startIndex = 0, int lettersCount = 0, bool shouldUseInvisibleText = false)
    {
        if (animationCoroutine is { IsDone: false })
            ForceEndTyping();
        TextMesh.Text = typedText = text;
        endCallback = callback;
        if (TextMesh.ShrinksToFit)
            endCallback = KeepSize() + endCallback;
        animationCoroutine = Run(Type(startIndex, lettersCount, shouldUseInvisibleText));
    }

    public void PauseTyping() => isPaused = true;

    public void ContinueTyping() => isPaused = false;

    public void ForceEndTyping()
    {
        animationCoroutine?.Stop();
        TextTyped();
    }

    public void TextTyped()
    {
        TextMesh.Text = typedText;
        var callback = endCallback;
        endCallback = null;
        callback?.Invoke();
    }

    public string AddAlphaToSpecialWords(string text)
    {
        var hidden = new System.Text.StringBuilder();
        for (var i = 0; i < text.Length; i++)
        {
            if (IsPartOfSpecialWord(text, i, out var end, out var tag))
            {
                hidden.Append(tag).Append(ALPHA_ZERO_SPECIAL_WORD);
                i = end;
            }
            else
            {
                hidden.Append(text[i]);
            }
        }
        return hidden.ToString();
    }

    public bool IsPartOfSpecialWord(string text, int index, out int endSpecialWordIndex, out string? specialWord)
    {
        endSpecialWordIndex = -1;
        specialWord = null;
        if (text[index] != '<' || text.IndexOf('>', index) is not (> 0 and var end))
            return false;
        var word = text[index..(end + 1)];
        if (!Array.Exists(specialWorlds, word.Contains))
            return false;
        endSpecialWordIndex = end;
        specialWord = word;
        return true;
    }

    protected override void Start()
    {
        if (typeOnStart)
            StartTyping();
    }

    /// <summary>The size in which the whole text fits, until the end.</summary>
    private Action KeepSize()
    {
        var (label, size) = (TextMesh, TextMesh.LetterSize);
        label.LetterSize = label.FittedSize;
        label.ShrinksToFit = false;
        return () => (label.LetterSize, label.ShrinksToFit) = (size, true);
    }

    private IEnumerator<Wait> Type(int startIndex, int lettersCount, bool isLaidOut)
    {
        var text = typedText;
        var index = startIndex + lettersCount;
        var printed = text[startIndex..index];
        TextMesh.Text = isLaidOut ? ALPHA_ZERO_SPECIAL_WORD + AddAlphaToSpecialWords(text) : printed;
        yield return Wait.Seconds(delayForStart);
        var due = Clock.Seconds;
        while (index < text.Length)
        {
            if (IsPartOfSpecialWord(text, index, out var end, out var tag))
            {
                printed += tag;
                index = end + 1;
                continue;
            }
            printed += text[index];
            TextMesh.Text = isLaidOut ? text[..index] + ALPHA_ZERO_SPECIAL_WORD + AddAlphaToSpecialWords(text[index..]) : printed;
            var seconds = EndsSentence(text, index) ? durationBetweenSentences : durationBetweenLetters;
            while (isPaused)
            {
                yield return Wait.Frame;
                due = Clock.Seconds;
            }
            due += seconds;
            if (due > Clock.Seconds) // several letters in a long frame
                yield return Wait.Seconds((float)(due - Clock.Seconds));
            index++;
        }
        TextTyped();
    }

    /// <summary>Of three dots only the last one; never the end of the text.</summary>
    private bool EndsSentence(string text, int index) =>
        shouldUseCustomDurationBetweenEndOfSentence && index + 1 < text.Length && endSentenceSigns.Contains(text[index])
        && !endSentenceSigns.Contains(text[index + 1]);
}
