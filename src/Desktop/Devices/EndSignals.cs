using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace Desktop;

/// <summary>
/// The system or a terminal asks the program to end, or is closed itself: the game closes like a window, so that nothing is lost.
/// Everything must be stored when this is disposed.
/// </summary>
internal sealed class EndSignals : IDisposable
{
    private readonly PosixSignalRegistration[] registrations;
    private readonly ManualResetEventSlim isStored = new();
    private volatile bool hasCome;

    public EndSignals()
    {
        registrations = [Listen(PosixSignal.SIGINT), Listen(PosixSignal.SIGTERM), Listen(PosixSignal.SIGHUP)];
        if (OperatingSystem.IsWindows())
            SystemEvents.SessionEnded += EndWithSession;
    }

    public bool HasCome => hasCome;

    public void Dispose()
    {
        isStored.Set();
        if (OperatingSystem.IsWindows())
            SystemEvents.SessionEnded -= EndWithSession;
        foreach (var registration in registrations)
            registration.Dispose();
    }

    private PosixSignalRegistration Listen(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        End();
    });

    private void EndWithSession(object sender, SessionEndedEventArgs news) => End();

    private void End()
    {
        hasCome = true;
        if (OperatingSystem.IsWindows())
            isStored.Wait(); // it ends whoever has heard the news
    }
}
