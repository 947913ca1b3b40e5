using System.Net;

namespace Game;

/// <summary>Sends another content and tells how much of it is on its way: bytes so far and in all, on the sending thread.</summary>
public sealed class ProgressableHttpContent : HttpContent
{
    private const int UsualBuffer = 20480;

    private readonly HttpContent content;
    private readonly int bufferSize;
    private readonly Action<long, long>? progressCallback;

    public ProgressableHttpContent(HttpContent content, Action<long, long>? progress) : this(content, UsualBuffer, progress) { }

    public ProgressableHttpContent(HttpContent content, int bufferSize, Action<long, long>? progressCallback)
    {
        this.content = content;
        this.bufferSize = bufferSize;
        this.progressCallback = progressCallback;
        foreach (var (name, values) in content.Headers)
            Headers.TryAddWithoutValidation(name, values);
    }

    protected override async Task SerializeToStreamAsync(Stream stream, TransportContext? context)
    {
        var buffer = new byte[bufferSize];
        TryComputeLength(out var total);
        await using var source = await content.ReadAsStreamAsync().ConfigureAwait(false);
        for (var sent = 0L; await source.ReadAsync(buffer).ConfigureAwait(false) is var count and > 0;)
        {
            progressCallback?.Invoke(sent += count, total);
            await stream.WriteAsync(buffer.AsMemory(0, count)).ConfigureAwait(false);
            await stream.FlushAsync().ConfigureAwait(false);
        }
    }

    protected override bool TryComputeLength(out long length)
    {
        length = content.Headers.ContentLength ?? 0;
        return content.Headers.ContentLength is not null;
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
            content.Dispose();
        base.Dispose(disposing);
    }
}
