namespace Game;

/// <summary>All that the first scene holds: it brings up the splash screen.</summary>
public sealed class SplashScreenController : Component
{
    public const string SPLASH_SCREEN_PATH = "SplashScreen/SplashScreen";

    protected override void Wake() => Assets.Get<Template<SplashScreen>>(SPLASH_SCREEN_PATH).Create(Node);
}
