using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The system or a terminal asks the program to end: it closes like a window, so that nothing is lost.</summary>
internal sealed class EndSignals : IDisposable
{
    private readonly PosixSignalRegistration[] registrations;
    private volatile bool hasCome;

    public EndSignals() => registrations = [Listen(PosixSignal.SIGINT), Listen(PosixSignal.SIGTERM)];

    public bool HasCome => hasCome;

    public void Dispose()
    {
        foreach (var registration in registrations)
            registration.Dispose();
    }

    private PosixSignalRegistration Listen(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        hasCome = true;
    });
}
