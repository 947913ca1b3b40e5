using System.Globalization;

namespace Content;

/// <summary>One of a few numbers, with an arrow to either side.</summary>
public sealed class ArrowNumbersChanger : Component
{
    public event Action<int>? OnNewValue;

    /// <summary>Begins with the number that it shows.</summary>
    public required Label numberText;
    public required CustomButton increaseButton, decreaseButton;

    /// <summary>In the order in which they are shown.</summary>
    public List<int> numbers = [];

    private int currentIndex;

    public void TrySetTextByNumber(int number)
    {
        if (numbers.IndexOf(number) is >= 0 and var index)
            SetTextByIndex(index);
    }

    public void SetTextByIndex(int newIndex)
    {
        currentIndex = Math.Clamp(newIndex, 0, numbers.Count - 1);
        numberText.Text = numbers[currentIndex].ToString(CultureInfo.InvariantCulture);
        OnNewValue?.Invoke(numbers[currentIndex]);
        SetLock(increaseButton, currentIndex + 1 >= numbers.Count);
        SetLock(decreaseButton, currentIndex <= 0);
    }

    protected override void Start()
    {
        increaseButton.Button.Clicked += _ => SetTextByIndex(currentIndex + 1);
        decreaseButton.Button.Clicked += _ => SetTextByIndex(currentIndex - 1);
        SetTextByIndex(numbers.IndexOf(int.Parse(numberText.Text, CultureInfo.InvariantCulture)));
    }

    private static void SetLock(CustomButton button, bool isLocked)
    {
        if (isLocked)
            button.Lock();
        else
            button.Unlock();
    }
}
