namespace Game;

/// <summary>One thing that happened, as the publisher hears of it.</summary>
public readonly record struct SdkReport(string Name, int First = 0, int Second = 0, string Text = "", string More = "")
{
    public override string ToString()
    {
        string[] parts = [Name, First == 0 && Second == 0 ? "" : $"{First} {Second}", Text, More];
        return string.Join(' ', parts.Where(part => part != ""));
    }
}
