namespace Game.Social.Chat;

// Connecting, and connecting again: first to the same address after a wait that grows with every outage, then to where the
// game server says the chat is now.
public partial class ZFChatProxy
{
    private const int FirstDelay = 3;
    private const int DELAY_MAX = 60;
    private const int GET_SERVER_TIME_OUT = 60;

    /// <summary>Set by the connecting thread, taken by the main thread.</summary>
    private bool asyncConnected;

    private Retry retryTime;

    /// <summary>Checks that failed in this outage, and how many must before the connection is tried again.</summary>
    private int curTick;
    private int maxTick = FirstDelay;

    private float lGetServerTime;

    private enum Retry { Waiting, Reconnected, AskingForAddress }

    public bool socketConnected => scon.ready;

    private ZFSocketConnection scon => creatAndGetZFSocket();

    public override void OnRegister()
    {
        base.OnRegister();
        // The connection outlives a restart, and with it the handlers of the model before this one.
        scon.DropHandlers();
        scon.firstProcessSocketData = firstProcessSocketData;
        scon.OnSocketData += onSocketData;
        scon.OnSocketDataImmediate += OnSocketDataImmediate;
        scon.Connected += (_, _) => Volatile.Write(ref asyncConnected, true);
        scon.Disconnected += (_, _) => SendNotification(ChatConstants.CHAT_CONNECTION_STATUS_CHANGED, false);
        updateSigMsg(ApplicationVO.chatInfo?.signMsg);
        Connect();
        SendNotification(ChatConstants.CHAT_PROXY_REGIDTER);
    }

    public void Connect()
    {
        if (ApplicationVO.chatInfo is not { serverInfo: { host: { } host } server } info)
        {
            ServerProxy.ReportClientError("CHAT INFO NULL FROM SIGN IN.", ClientErrorType.CHAT_INFO_NULL, bNeedRestart: false);
            return;
        }

        updateSigMsg(info.signMsg);
        // An attempt that is still under way would keep the new one from starting.
        scon.Close();
        scon.Connect(host, server.port, info.signMsg ?? "");
    }

    public void closeConnect() => getSocket()?.Close();

    /// <summary>Signs in anew if the sign message has changed, as it does with the guild. Null is the message in force.</summary>
    public void ReSendSignMsg(string? signMsg = null)
    {
        if (!updateSigMsg(signMsg ?? ApplicationVO.chatInfo?.signMsg))
            return;
        scon.Close();
        scon.Connect();
    }

    /// <summary>Tells the game what the connection's threads have done meanwhile.</summary>
    public override void ProcessDataQueue()
    {
        if (Interlocked.Exchange(ref asyncConnected, false))
        {
            SendNotification(ChatConstants.CHAT_CONNECTION_STATUS_CHANGED, true);
            SendSocketMessage(ChatMessageType.TYPE_HISTORY_REQUEST, "");
        }

        AnnounceArrivals();
    }

    public override void ListenSocket(bool fromPause)
    {
        if (fromPause)
        {
            maxTick = FirstDelay;
            scon.Check();
        }
        else if (scon.ready)
        {
            (retryTime, curTick) = (Retry.Waiting, 0);
        }
        else if (retryTime == Retry.Waiting)
        {
            CountOutage();
        }
        else if (retryTime == Retry.Reconnected || Clock.RealTime - lGetServerTime >= GET_SERVER_TIME_OUT)
        {
            retryTime = Retry.AskingForAddress;
            getChatServerInfo();
        }
    }

    public void getChatServerInfo()
    {
        lGetServerTime = Clock.RealTime;
        Ask<ChatServerResultVO>("GameService.getChatServerInfo", [], TakeAddress, inBackground: true);
    }

    private void CountOutage()
    {
        if (curTick == 0)
            maxTick = Math.Min(maxTick * 2, DELAY_MAX);
        // A resume may have shortened the wait to less than has passed.
        if (++curTick >= maxTick)
        {
            retryTime = Retry.Reconnected;
            scon.Check();
        }
        else if (curTick == 1)
        {
            scon.Check(reconnect: false);
        }
    }

    private void TakeAddress(ChatServerResultVO reply)
    {
        if (reply.chat is { serverInfo: { } server } && (ApplicationVO.chatInfo == null || ApplicationVO.chatInfo.serverInfo?.host != server.host))
        {
            maxTick = FirstDelay;
            ApplicationVO.chatInfo = reply.chat;
        }

        Connect();
    }
}
