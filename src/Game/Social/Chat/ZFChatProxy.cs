using System.Collections.Concurrent;
using System.Text;

namespace Game.Social.Chat;

/// <summary>The chat's model: the player's channels, and the lines that go out and come in. It notifies on the main thread.</summary>
public sealed partial class ZFChatProxy() : ZFSocketProxy(NAME), IBootModel
{
    public new const string NAME = "zfChatProxy";

    private const int NoChannel = -1;
    private const string CHAT_NOT_USE_GEM = "0";

    private readonly HashSet<string> muteList = [];

    /// <summary>Lines that the reading thread has accepted and the bar hasn't heard of yet.</summary>
    private readonly ConcurrentQueue<ChatMessageVO> arrivals = new();

    private readonly ChatLineSieve sieve = new();
    private volatile int _globalChannel;
    private int _allianceChannel = NoChannel;
    private string? lastSigMsg;

    /// <summary>None in the game's first seconds, before the chat connects.</summary>
    public static ZFChatProxy? Instance => ApplicationFacade.Instance.RetrieveProxy<ZFChatProxy>();

    /// <summary>The player has a guild channel.</summary>
    public bool allianceAvailable => _allianceChannel != NoChannel;

    /// <summary>Drops this player's lines until the game starts anew.</summary>
    public void mutePlayer(string uid) => muteList.Add(uid);

    /// <summary>Says something to the world or to the guild. The line shows when it comes back from the server.</summary>
    public void SendChatMessage(string text, bool globalMsg)
    {
        if (!globalMsg && !allianceAvailable)
        {
            GuildTexts.TellOfLostGuild();
            return;
        }

        int channel = globalMsg ? _globalChannel : _allianceChannel;
        if (globalMsg && !LevelFilterHelper.Instance.IsChatTimesEnough())
            ChatConfirm(() => sendChatMessage(text, channel));
        else
            sendChatMessage(text, channel);
        SocialEventLogger.logEvent("chat_activity", 1, new() { ["uid"] = PlayerInfoProxy.GetPlayerInfo()?.uid, ["channel"] = channel });
    }

    /// <summary>Takes a sign message and its channels; false when it is the one in force.</summary>
    public bool updateSigMsg(string? signMsg)
    {
        if (signMsg == null || signMsg == lastSigMsg)
            return false;
        scon.loginString = lastSigMsg = signMsg;
        int[] channels = Json.TryRead(signMsg, out SignVO? sign) ? Decode<SIG_DATA>(sign.data)?.ch ?? [] : [];
        if (channels.Length == 0)
            Log.Error("The chat's sign message names no channel");
        _globalChannel = channels.FirstOrDefault(NoChannel);
        _allianceChannel = channels.Length > 1 ? channels[1] : NoChannel;
        SendNotification(ChatConstants.CHAT_CHANNEL_UPDATED);
        return true;
    }

    /// <summary>Hands the panel the oldest line that waits for it.</summary>
    public void readDataQueue() => base.ProcessDataQueue();

    public void ClearCache()
    {
        getSocket()?.ClearCache();
        arrivals.Clear();
    }

    public override void onSocketData(object? sender, ZFSocketEventArgs arguments)
    {
        if (arguments.Data is ChatMessageVO line)
            OnMessageReceived(line, ChatConstants.CHAT_MESSAGE_RECEIVED);
    }

    public void GameWillRestart()
    {
        closeConnect();
        ClearCache();
    }

    /// <summary>The record in a frame's data; null for what is no Base64 or no JSON.</summary>
    private static T? Decode<T>(string? data) where T : class
    {
        byte[] bytes = new byte[data?.Length ?? 0];
        return data != null && Convert.TryFromBase64String(data, bytes, out int length)
            && Json.TryRead(Encoding.UTF8.GetString(bytes, 0, length), out T? record) ? record : null;
    }

    /// <summary>The game server hears of each world line first. Each answer sends its own line.</summary>
    private static void ChatConfirm(Action send) =>
        Ask<BaseVO>("BIService.chat", new() { ["useGem"] = CHAT_NOT_USE_GEM }, _ => send(), inBackground: true);

    // On the reading thread.
    private ChatMessageVO? firstProcessSocketData(SocketData frame)
    {
        if (frame.type != ChatMessageType.TYPE_CHAT_MESSAGE || Decode<ChatMessageVO>(frame.data) is not { } line || !sieve.IsNew(line))
            return null;
        line.isGlobalMessage = line.ch == _globalChannel;
        line._t = Utils.FromUnixTime(line.ts);
        line.Type = frame.type;
        return line;
    }

    // On the reading thread, where no notification may be sent.
    private void OnSocketDataImmediate(object? sender, ZFSocketEventArgs arguments)
    {
        arrivals.Enqueue((ChatMessageVO)arguments.Data);
        if (arrivals.Count > ZFSocketConnection.MAX_CACHE * 2)
            arrivals.TryDequeue(out _);
    }

    private void AnnounceArrivals()
    {
        while (arrivals.TryDequeue(out var line))
            OnMessageReceived(line, ChatConstants.CHAT_MESSAGE_RECEIVED_TOBAR);
    }

    private void OnMessageReceived(ChatMessageVO line, string notification)
    {
        // Lines wait until the chat is opened, and the player may have left that guild meanwhile.
        bool isOfFormerGuild = !line.isGlobalMessage && line.ch != _allianceChannel;
        if (!isOfFormerGuild && (line.uid == null || !muteList.Contains(line.uid)))
            SendNotification(notification, line);
    }
}
