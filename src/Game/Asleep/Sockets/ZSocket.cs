using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Text;

namespace Game.Asleep.Sockets;

/// <summary>
/// A connection that reads packs on a thread of its own and tells its handler on the main thread what happens: changes of
/// its status, packs, errors.
/// </summary>
public class ZSocket<T> : ZBaseActionHandler, ISocketHandler where T : class
{
    public const string EOM = "\r\n";

    /// <summary>Bytes that are read at once.</summary>
    public int BufferSize = 1024;

    /// <summary>Seconds of silence after which the connection counts as broken.</summary>
    public int ReceiveTimeOut = 900;

    public int SendTimeOut = 10;

    /// <summary>Packs are handed out while this is above 0.</summary>
    public int PackCountPerFrame = 10;

    /// <summary>Sends inside the call; otherwise in the background, in order.</summary>
    public bool UseSyncSend = true;

    private const float KeepAliveShare = 0.8f;
    private const float Tick = 0.5f;

    private readonly ConcurrentQueue<Exception> exceptions = new();
    private readonly ConcurrentQueue<ZSocketStatus> statusQueue = new();
    private readonly Lock packing = new();
    private volatile TcpClient? client;
    private volatile ZSocketStatus _status = ZSocketStatus.Disconnected;
    private volatile bool flagThreadClose;
    private volatile bool flagResetPeer;
    private Task lastSending = Task.CompletedTask;
    private double lastActiveTime;
    private float delayConnectTime;
    private bool _useDelayConnect;

    public ZSEndPoint curEP { get; } = new();

    public string? host { get => curEP.server; set => curEP.Set(value, port); }

    public int port { get => curEP.port; set => curEP.Set(host, value); }

    public ZPackMgr<T>? packMgr { get; set; }

    public ZSocketStatus status => _status;

    public bool IsConnected => _status == ZSocketStatus.Connected;

    /// <summary>Whether the last attempt reached the server.</summary>
    public ZSocketStatus LastCloseReason { get; private set; }

    public ZForWardStatus ForWardStatus { get; private set; }

    public bool IsForwarding { get; private set; }

    /// <param name="delay">Seconds to wait first; below 0 connects at once.</param>
    /// <param name="forward">The player is sent on to another server.</param>
    public void Connect(string host, int port, float delay = -1, bool forward = false)
    {
        if (IsConnected)
            Close();
        ForWardStatus = forward ? ZForWardStatus.WillForward : ZForWardStatus.None;
        IsForwarding = forward;
        curEP.Set(host, port);
        Connect(delay);
    }

    public void Connect(float delayTime = -1)
    {
        if (host == null || port < 1)
            throw new InvalidOperationException(" host ,port invalid!");
        ZSocketBehaviour.getInstance().AddISocket(this);
        delayConnectTime = _useDelayConnect && delayConnectTime > Tick ? Math.Min(delayConnectTime, delayTime) : delayTime;
        if (delayTime < 0)
        {
            ConnectNow();
            return;
        }

        _useDelayConnect = true;
        SetStatus(ZSocketStatus.WaitingConnect);
    }

    public void CancelDelayConnect() => _useDelayConnect = false;

    /// <param name="clear">Also forgets what hasn't been told yet.</param>
    public void Close(bool clear = false)
    {
        if (client is not { } old)
            return;
        if (clear)
        {
            statusQueue.Clear();
            exceptions.Clear();
            packMgr?.ClearPack();
        }

        client = null;
        old.Dispose();
        SetStatus(ZSocketStatus.Disconnected);
        SocketClosed();
    }

    /// <summary>Sends a line.</summary>
    public void Send(string data) => Send(Encoding.UTF8.GetBytes(data + EOM));

    public void Send(IZCommand cmd) => Send(packMgr?.EncodeToSend(cmd) ?? cmd.EncodeToSend());

    public virtual void Send(byte[] data)
    {
        if (!IsConnected || data.Length == 0 || client is not { } own)
            return;
        if (UseSyncSend)
            Write(own, data);
        else
            lastSending = lastSending.ContinueWith(_ => Write(own, data), TaskScheduler.Default);
    }

    public virtual void LoopUpdate()
    {
        while (exceptions.TryDequeue(out var error))
            SendActionToHandler(ZNetConst.AC_SOCKET_EXCEPTION, error);
        while (statusQueue.TryDequeue(out var change))
        {
            if (change == ZSocketStatus.Connected)
                SocketConnected();
            SendActionToHandler(ZNetConst.AC_SOCKET_STATUS_CHANGED, change);
        }

        HandOutPacks();
        if (flagThreadClose)
        {
            flagThreadClose = false;
            Close();
        }

        if (IsConnected)
            CheckPeer();
    }

    public virtual void LoopHalfSecond()
    {
        if (!_useDelayConnect)
            return;
        delayConnectTime -= Tick;
        if (delayConnectTime > 0 || _status is not (ZSocketStatus.Disconnected or ZSocketStatus.WaitingConnect))
            return;
        _useDelayConnect = false;
        ConnectNow();
    }

    protected virtual void SocketConnected() { }

    protected virtual void SocketClosed() { }

    /// <summary>The other side has been silent for long: a chance to say something that keeps the connection.</summary>
    protected virtual void SendPeer() { }

    protected virtual void ProcessPack(T pack) => SendActionToHandler(ZNetConst.AC_SOCKET_PACKAGE_RECEIVED, pack);

    private void ConnectNow()
    {
        if (_status is not (ZSocketStatus.Disconnected or ZSocketStatus.WaitingConnect))
            return;
        ZDebug.Log("Connect to {0}:{1}  forward:{2}", host, port, IsForwarding);
        if (IsForwarding)
            ForWardStatus = ZForWardStatus.BeginForward;
        SetStatus(ZSocketStatus.Connecting);
        var own = new TcpClient { ReceiveTimeout = ReceiveTimeOut * 1000, SendTimeout = SendTimeOut * 1000 };
        client = own;
        (string address, int number) = (host!, port);
        new Thread(() => Read(own, address, number)) { IsBackground = true }.Start();
    }

    private void Read(TcpClient own, string address, int number)
    {
        LastCloseReason = ZSocketStatus.ServerDown;
        try
        {
            own.Connect(address, number);
            if (!Pack(own, manager => manager.Restart()))
                return;
            LastCloseReason = ZSocketStatus.None;
            if (IsForwarding)
                ForWardStatus = ZForWardStatus.EndForward;
            IsForwarding = false;
            flagResetPeer = true;
            SetStatus(ZSocketStatus.Connected);
            byte[] buffer = new byte[BufferSize];
            while (own.GetStream().Read(buffer) is > 0 and int count && Pack(own, manager => manager.PackBuffer(buffer, 0, count)))
                flagResetPeer = true;

            End(own, null);
        }
        catch (Exception e)
        {
            End(own, e);
        }
    }

    /// <summary>Lets one connection at a time at the packs; false for one that is over.</summary>
    private bool Pack(TcpClient own, Action<ZPackMgr<T>> work)
    {
        lock (packing)
        {
            if (client != own)
                return false;
            if (packMgr != null)
                work(packMgr);
            return true;
        }
    }

    private void Write(TcpClient own, byte[] data)
    {
        try
        {
            own.GetStream().Write(data);
        }
        catch (Exception e)
        {
            End(own, e);
        }
    }

    /// <summary>Leaves the closing to the main thread. What an old connection has to say doesn't count any more.</summary>
    private void End(TcpClient own, Exception? reason)
    {
        if (client != own)
            return;
        if (reason != null)
            exceptions.Enqueue(reason);
        SetStatus(ZSocketStatus.Disconnecting);
        flagThreadClose = true;
    }

    private void SetStatus(ZSocketStatus next)
    {
        if (_status == next)
            return;
        _status = next;
        statusQueue.Enqueue(next);
    }

    private void HandOutPacks()
    {
        try
        {
            while (PackCountPerFrame > 0 && packMgr?.PopPack() is { } pack)
                ProcessPack(pack);
        }
        catch (Exception e)
        {
            SendActionToHandler(ZNetConst.AC_SOCKET_EXCEPTION, e);
        }
    }

    private void CheckPeer()
    {
        double now = Clock.Source.Seconds;
        if (flagResetPeer)
        {
            lastActiveTime = now;
            flagResetPeer = false;
        }
        else if (now - lastActiveTime > ReceiveTimeOut * KeepAliveShare)
        {
            lastActiveTime = now;
            SendPeer();
        }
    }
}
