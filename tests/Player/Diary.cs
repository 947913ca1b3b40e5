using System.Globalization;

namespace Player;

/// <summary>Takes a picture every few seconds.</summary>
internal sealed class Diary(WindowedGame screen, string folder)
{
    private const double Every = 2;

    private double next;

    public void Look()
    {
        if (Clock.RealSeconds < next)
            return;
        next = Clock.RealSeconds + Every;
        Directory.CreateDirectory(folder);
        using var picture = screen.TakePicture();
        picture.Save(Path.Combine(folder, string.Create(CultureInfo.InvariantCulture, $"{Clock.RealSeconds:000}.png")));
    }
}
