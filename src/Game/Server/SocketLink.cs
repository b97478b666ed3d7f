namespace Game.Server;

/// <summary>
/// One attempt at a connection and what comes of it. Each has its own stream and its own unfinished line, so that a late
/// answer of an old one can't disturb the next.
/// </summary>
internal sealed class SocketLink : IDisposable
{
    private const int BufferSize = 1024;

    private readonly CancellationTokenSource stop = new();
    private readonly Lock sending = new();
    private Stream? stream;
    private Task lastSending = Task.CompletedTask;

    public bool IsOver => stop.IsCancellationRequested;

    /// <summary>Looks the host up and connects, all in the background.</summary>
    public async Task Open(string host, int port)
    {
        var opened = await Connections.Open(host, port, stop.Token).ConfigureAwait(false);
        stream = opened;
        // Whoever ended this attempt meanwhile had no stream to close yet.
        if (IsOver)
            opened.Dispose();
        stop.Token.ThrowIfCancellationRequested();
    }

    /// <summary>Hands over line after line until the server ends the connection.</summary>
    public async Task Read(Action<string> received)
    {
        var lines = new SocketDataBuffer();
        byte[] buffer = new byte[BufferSize];
        while (true)
        {
            int count = await stream!.ReadAsync(buffer, stop.Token).ConfigureAwait(false);
            if (count == 0)
                return;
            for (int i = 0; i < count; i++)
            {
                if (lines.AppendToBuffer(buffer[i]) is { Length: > 0 } line)
                    received(line);
            }
        }
    }

    /// <summary>Sends after what was sent before, without waiting for a slow line. It fails by ending the link.</summary>
    public void Send(byte[] data)
    {
        lock (sending)
            lastSending = Send(lastSending, data);
    }

    public void Dispose()
    {
        stop.Cancel();
        stream?.Dispose();
    }

    private async Task Send(Task before, byte[] data)
    {
        await before.ConfigureAwait(false);
        try
        {
            await stream!.WriteAsync(data, stop.Token).ConfigureAwait(false);
            await stream.FlushAsync(stop.Token).ConfigureAwait(false);
        }
        catch (Exception e) when (e is IOException or ObjectDisposedException or OperationCanceledException)
        {
            Dispose();
        }
    }
}
