/*
 * Moves the clock by an amount or to a date, and shows it anew at each frame step. Both keys go
 * the same way: read the fields, test the result against the first and last year, touch
 * QanDateTime only if it fits, and let Answer clear or show the refusal.
 */
using System.Globalization;

namespace Content;

/// <summary>Shows and moves the game's clock, by which idle earnings, tasks, offers and the farm go.</summary>
public sealed class ChangeTimeComponent : DebugTab, IFrameStep
{
    private const int FirstYear = 2000, LastYear = 2100;

    private readonly Label now = Sheet.Caption(""), answer = Sheet.Words();
    private readonly TextField days = new("days"), hours = new("hours"), minutes = new("minutes"), seconds = new("seconds");
    private readonly TextField year = new("year"), month = new("month"), day = new("day"), hour = new("hour");

    public ChangeTimeComponent()
    {
        var date = QanDateTime.Now;
        (year.Text, month.Text, day.Text, hour.Text) = ($"{date.Year}", $"{date.Month}", $"{date.Day}", $"{date.Hour}");
        Add(now, Sheet.Line(days, hours, minutes, seconds), Sheet.Key("Add this time", AddTime),
            Sheet.Line(year, month, day, hour), Sheet.Key("Set this date", SetTime), answer);
    }

    void IFrameStep.FrameStep() => now.Text = QanDateTime.Now.ToString(CultureInfo.InvariantCulture);

    /// <summary>Nobody leaves the years in which the game can be.</summary>
    private void AddTime()
    {
        // In seconds: 1 day, 2 hours and 30 minutes give ((24 + 2) * 60 + 30) * 60 = 95400.
        // Negative entries move the clock back.
        var sum = ((Read(days) * 24 + Read(hours)) * 60 + Read(minutes)) * 60 + Read(seconds);
        // An estimate, with years of 365.25 days. It comes before TimeSpan.FromSeconds, which
        // throws on a sum too large for it.
        var isPossible = QanDateTime.Now.Year + sum / TimeSpan.FromDays(365.25).TotalSeconds is >= FirstYear and <= LastYear;
        if (isPossible)
            QanDateTime.AddTime(TimeSpan.FromSeconds(sum));
        Answer(isPossible);
    }

    private void SetTime()
    {
        // An empty field reads as 0: an empty hour is midnight, but an empty month gives 00, which
        // the parse refuses, as it does 30 February.
        var text = $"{Read(year):0000}-{Read(month):00}-{Read(day):00} {Read(hour):00}";
        var isPossible = DateTime.TryParseExact(text, "yyyy-MM-dd HH", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            && date.Year is >= FirstYear and <= LastYear;
        if (isPossible)
            QanDateTime.SetTime(date);
        Answer(isPossible);
    }

    private void Answer(bool isPossible) => answer.Text = isPossible ? "" : $"The clock goes from {FirstYear} to {LastYear}";

    /// <summary>Anything but a whole number counts as none.</summary>
    private static double Read(TextField field) => int.TryParse(field.Text, out var number) ? number : 0;
}
