using System.Globalization;
using Player;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
try
{
    var options = PlayOptions.Read(args);
    AllContent.Register();
    return options.Task switch
    {
        PlayOptions.Squad => Yardstick.Store(options),
        PlayOptions.Tour => new Tour(options).Visit(),
        PlayOptions.Range => MeasuringRange.Measure(),
        PlayOptions.Career => new Careers(options).Play(),
        PlayOptions.Film => new Reel(options).Take(),
        PlayOptions.Hearing => new Hearing(options).Record(),
        PlayOptions.Lulls => new Lulls(options).Measure(),
        PlayOptions.Newcomer => new Newcomers(options).Play(),
        PlayOptions.Worth => new Worth(options).Measure(),
        _ => new Campaigns(options).Play(),
    };
}
catch (Exception error) when (error is FormatException or StartException)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}
