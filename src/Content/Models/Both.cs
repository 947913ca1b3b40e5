namespace Content;

/// <summary>Most things are the same on the left and on the right: <c>foreach (var side in Both.Sides)</c></summary>
internal static class Both
{
    /// <summary>−1 for the left, 1 for the right.</summary>
    public static ReadOnlySpan<int> Sides => [-1, 1];
}
