using System.Text;

namespace Game.Server;

/// <summary>
/// A lasting connection to a server that talks in lines, each a <see cref="SocketData"/>. Connecting and reading happen in
/// the background; what has come waits in a queue until the main thread takes it. After a break it connects again when
/// <see cref="Check"/> asks for it.
/// </summary>
public sealed class ZFSocketConnection
{
    public const int MAX_CACHE = 20;

    public static readonly string EOM = "\r\n";

    private readonly Queue<object> dataQueue = new();
    private volatile SocketLink? link;
    private volatile bool isSuccessful;
    private volatile bool isconnecting;

    /// <summary>On the main thread, from <see cref="ProcessDataQueue"/>.</summary>
    public event EventHandler<ZFSocketEventArgs>? OnSocketData;

    /// <summary>On the reading thread, as soon as a message is there.</summary>
    public event EventHandler<ZFSocketEventArgs>? OnSocketDataImmediate;

    /// <summary>On the connecting thread, after the login line went out.</summary>
    public event EventHandler? Connected;

    /// <summary>On the thread of the <see cref="Check"/> that found the connection down.</summary>
    public event EventHandler? Disconnected;

    public string server { get; set; } = "";

    public int port { get; set; } = 7000;

    /// <summary>The first line on every new connection, without its end.</summary>
    public string loginString { get; set; } = "";

    /// <summary>Makes a message of what has come, on the reading thread; none drops it.</summary>
    public Func<SocketData, object?>? firstProcessSocketData { get; set; }

    public IReporter? reporter { get; set; }

    /// <summary>Hears how the connection is doing.</summary>
    public Func<string, string>? displayMessage { get; set; }

    public bool IsConnectionSuccessful => isSuccessful;

    /// <summary>An attempt to connect has neither succeeded nor failed yet.</summary>
    public bool IsOpening => isconnecting && !isSuccessful;

    /// <summary><see cref="Connected"/> comes on another thread.</summary>
    public bool isAsync => true;

    public bool ready => isSuccessful && link is { IsOver: false };

    public void Connect() => Connect(server, port, loginString);

    /// <summary>Begins to connect. While an earlier connection is in place it only keeps the address for the next time.</summary>
    public void Connect(string address, int port, string loginLine)
    {
        server = address;
        this.port = port;
        loginString = loginLine;
        isSuccessful = false;
        if (isconnecting)
            return;
        isconnecting = true;
        var next = new SocketLink();
        Replace(next);
        // A thread of its own from the first step on: the system may look names up without returning.
        _ = Task.Run(() => Run(next, address, port, loginLine));
    }

    /// <summary>Whether the connection is ready. If not, says so and may begin to connect again.</summary>
    public bool Check(bool reconnect = true)
    {
        if (ready)
            return true;
        isconnecting = false;
        Disconnected?.Invoke(this, EventArgs.Empty);
        if (reconnect)
            Connect();
        displayMessage?.Invoke("socket broken");
        return false;
    }

    public void SendLogin(string text) => SendMessage(Encoding.UTF8.GetBytes(text + EOM));

    /// <summary>Sends without waiting. What can't be sent is lost.</summary>
    public void SendMessage(byte[] data)
    {
        if (ready)
            link?.Send(data);
        else
            Check(reconnect: false);
    }

    /// <summary>Hands out the oldest message that waits, if any.</summary>
    public void ProcessDataQueue()
    {
        object? message;
        lock (dataQueue)
            dataQueue.TryDequeue(out message);
        if (message != null)
            OnSocketData?.Invoke(this, new ZFSocketEventArgs(message));
    }

    public void ClearCache()
    {
        lock (dataQueue)
            dataQueue.Clear();
    }

    /// <summary>Forgets who listens, for an owner that takes the connection over from one that is gone.</summary>
    public void DropHandlers()
    {
        OnSocketData = null;
        OnSocketDataImmediate = null;
        Connected = null;
        Disconnected = null;
    }

    public void Close()
    {
        isSuccessful = false;
        isconnecting = false;
        Replace(null);
    }

    private void Replace(SocketLink? next)
    {
        SocketLink? old;
        lock (dataQueue)
        {
            old = link;
            link = next;
        }

        old?.Dispose();
    }

    private async Task Run(SocketLink own, string address, int port, string loginLine)
    {
        try
        {
            await own.Open(address, port).ConfigureAwait(false);
            own.Send(Encoding.UTF8.GetBytes(loginLine + EOM));
            if (!Succeed(own))
                return;
            Connected?.Invoke(this, EventArgs.Empty);
            displayMessage?.Invoke("connected");
            await own.Read(line => Receive(own, line)).ConfigureAwait(false);
        }
        catch (Exception e)
        {
            if (own.IsOver)
                return;
            ZDebug.Log("{0}", e);
            reporter?.ReportErrorToServer(e.Message, "SOCKET_ERROR");
            displayMessage?.Invoke(e.StackTrace ?? "");
        }
        finally
        {
            End(own);
        }
    }

    private bool Succeed(SocketLink own)
    {
        lock (dataQueue)
        {
            if (link != own)
                return false;
            return isSuccessful = true;
        }
    }

    /// <summary>Closes the connection, unless another one has taken its place.</summary>
    private void End(SocketLink own)
    {
        own.Dispose();
        lock (dataQueue)
        {
            if (link != own)
                return;
            isSuccessful = false;
            isconnecting = false;
        }
    }

    private void Receive(SocketLink own, string line)
    {
        try
        {
            if (!Json.TryRead(line, out SocketData? data))
                reporter?.ReportErrorToServer(Json.LastError ?? "", "JSON_INVALID");
            else if (firstProcessSocketData?.Invoke(data) is { } message)
                Keep(own, message);
        }
        catch (Exception e)
        {
            // One bad line is no reason to lose the others.
            reporter?.ReportErrorToServer(e.Message, "JSON_INVALID");
        }
    }

    private void Keep(SocketLink own, object message)
    {
        if (link != own)
            return;
        OnSocketDataImmediate?.Invoke(this, new ZFSocketEventArgs(message));
        lock (dataQueue)
        {
            if (link != own)
                return;
            while (dataQueue.Count > MAX_CACHE)
                dataQueue.Dequeue();
            dataQueue.Enqueue(message);
        }
    }
}
