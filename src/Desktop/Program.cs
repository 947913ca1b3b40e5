using System.Globalization;
using Desktop;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
using var game = new WindowedGame("Tin Brigade");
App.Reset(new AppOptions { Draw = game.Draw });
for (var i = 0; i < 30; i++) game.Step();
game.TakePicture().Save("/tmp/h/scratch/a.png");

