using System.Globalization;

namespace Content;

/// <summary>Shows and moves the game's clock, by which idle earnings, tasks, offers and the farm go.</summary>
public sealed class ChangeTimeComponent : Component, IFrameStep
{
    private const int FirstYear = 2000, LastYear = 2100;

    public required TextField addDaysInputField, addHoursInputField, addMinutesInputField, addSecondsInputField;
    public required TextField setYearInputField, setMonthInputField, setDayInputField, setHourInputField;
    public required Button addTimeButton, setTimeButton;
    public required Label fieldCurrentTime;

    void IFrameStep.FrameStep() => fieldCurrentTime.Text = QanDateTime.Now.ToString(CultureInfo.InvariantCulture);

    protected override void Wake()
    {
        var now = QanDateTime.Now;
        setYearInputField.Text = $"{now.Year}";
        setMonthInputField.Text = $"{now.Month}";
        setDayInputField.Text = $"{now.Day}";
        setHourInputField.Text = $"{now.Hour}";
        addTimeButton.Clicked += _ => AddTime();
        setTimeButton.Clicked += _ => SetTime();
    }

    /// <summary>Nobody leaves the years in which the game can be.</summary>
    private void AddTime()
    {
        var seconds = ((Read(addDaysInputField) * 24 + Read(addHoursInputField)) * 60 + Read(addMinutesInputField)) * 60 + Read(addSecondsInputField);
        var years = seconds / TimeSpan.FromDays(365.25).TotalSeconds;
        if (QanDateTime.Now.Year + years is >= FirstYear and <= LastYear)
            QanDateTime.AddTime(TimeSpan.FromSeconds(seconds));
    }

    /// <summary>What is no date changes nothing.</summary>
    private void SetTime()
    {
        var text = $"{Read(setYearInputField):0000}-{Read(setMonthInputField):00}-{Read(setDayInputField):00} {Read(setHourInputField):00}";
        if (DateTime.TryParseExact(text, "yyyy-MM-dd HH", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            && date.Year is >= FirstYear and <= LastYear)
            QanDateTime.SetTime(date);
    }

    /// <summary>Anything but a whole number counts as none.</summary>
    private static double Read(TextField field) => int.TryParse(field.Text, out var number) ? number : 0;
}
