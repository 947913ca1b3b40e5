using System.Globalization;

namespace Content;

/// <summary>One of a few numbers, with an arrow to either side.</summary>
public sealed class ArrowNumbersChanger : Piece
{
    private readonly int[] numbers;
    private readonly Label number = new("", Lettering.Strong.At(46)) { Rect = new Rect(140, Length.Full) };
    private readonly IconButton less, more;
    private int current;

    /// <param name="chosen">one of them, or the first is</param>
    /// <param name="numbers">in the order in which they are shown</param>
    public ArrowNumbersChanger(int chosen, params int[] numbers)
    {
        this.numbers = numbers;
        less = Arrow(Icons.Back, Spot.Left, -1);
        more = Arrow(Icons.Arrow, Spot.Right, 1);
        Rect = new Rect(330, 88);
        Children.Add(less, number, more);
        Show(Math.Max(0, Array.IndexOf(numbers, chosen)));
    }

    /// <summary>The player has chosen another one.</summary>
    public event Action<int>? OnNewValue;

    private IconButton Arrow(IPicture icon, Vector2 at, int step) => new(icon, size: Space.Touch)
    {
        Rect = new Rect(Space.Touch, Space.Touch) { At = at },
        Action = () =>
        {
            Show(current + step);
            OnNewValue?.Invoke(numbers[current]);
        },
    };

    private void Show(int index)
    {
        current = index;
        number.Text = numbers[index].ToString(CultureInfo.InvariantCulture);
        less.SetLocked(index == 0);
        more.SetLocked(index == numbers.Length - 1);
    }
}
