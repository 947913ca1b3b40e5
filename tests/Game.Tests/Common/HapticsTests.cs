namespace Game.Tests;

public sealed class HapticsTests : IDevice, IDisposable
{
    private int rumbles;

    public HapticsTests()
    {
        App.Reset(new AppOptions { Seed = 1 });
        Device.Current = this;
    }

    public void Dispose() => Device.Current = null;

    bool IDevice.CanRumble => true;
    bool IDevice.IsFullScreen { get; set; }
    string IDevice.Clipboard { get; set; } = "";
    void IDevice.Rumble(float strength, float seconds) => rumbles += strength > 0 ? 1 : 0;
    void IDevice.OpenPage(Uri page) { }
    void IDevice.ShowFile(string path) { }
    void IDevice.Restart() { }
    void IDevice.Quit() { }

    private int Rumbles(float seconds)
    {
        rumbles = 0;
        for (var i = 0; i < seconds * 50; i++)
            App.Frame(0.02f);
        return rumbles;
    }

    [Fact]
    public void TheyComeAtMostFiveTimesASecondAndOnlyWhenWanted()
    {
        HapticsManager.Haptic(HapticType.Selection);
        Assert.Equal(0, rumbles); // nobody has woken yet
        Scenes.Active.Add(new Node { Components = { new HapticsManager() } });
        HapticsManager.Haptic(HapticType.Selection);
        HapticsManager.Haptic(HapticType.HeavyImpact);
        Assert.Equal(1, rumbles);

        HapticsManager.HapticLoop(HapticType.Selection, 0.1f, "package");
        Assert.InRange(Rumbles(2), 9, 10);
        HapticsManager.IsHapticEnable = false;
        Assert.Equal(0, Rumbles(1));
        HapticsManager.IsHapticEnable = true;
        Assert.InRange(Rumbles(1), 4, 5);
        Clock.TimeScale = 0; // the settings are open
        Rumbles(0.3f);
        HapticsManager.Haptic(HapticType.Success);
        Assert.Equal(1, rumbles);
        Clock.TimeScale = 1;
        HapticsManager.StopHapticLoop("package");
        Assert.Equal(0, Rumbles(1));
        Assert.True(CommonPrefs.IsHapticEnabled);
    }
}
