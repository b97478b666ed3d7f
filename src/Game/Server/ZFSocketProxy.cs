using System.Text;

namespace Game.Server;

/// <summary>A model that talks over connections. They are known by name and outlive it.</summary>
public class ZFSocketProxy(string name = ZFSocketProxy.NAME) : Proxy(name)
{
    public const string NAME = "zfsocketProxy";
    public const string DEFAULT_KEY = "default-con";

    private static Dictionary<string, ZFSocketConnection> conDic = [];
    private static SocketBehaviour? behaviour;

    /// <summary>From now on the scene's pump serves this model.</summary>
    public override void OnRegister()
    {
        if (!behaviour.IsAlive())
            behaviour = new ViewObject("socketBehaviour", World.Root).Add<SocketBehaviour>();
        behaviour.sproxy = this;
    }

    public ZFSocketConnection? getSocket(string name = DEFAULT_KEY) => conDic.GetValueOrDefault(name);

    public ZFSocketConnection creatAndGetZFSocket(string name = DEFAULT_KEY)
    {
        if (!conDic.TryGetValue(name, out var connection))
            conDic.Add(name, connection = new ZFSocketConnection());
        return connection;
    }

    /// <summary>Forgets a connection without closing it.</summary>
    public ZFSocketConnection? removeZFSocket(string name = DEFAULT_KEY) => conDic.Remove(name, out var connection) ? connection : null;

    /// <summary>Hands out one message of each connection.</summary>
    public virtual void ProcessDataQueue()
    {
        foreach (var connection in conDic.Values.ToArray())
            connection.ProcessDataQueue();
    }

    /// <summary>Looks after the connections: every five seconds, and when the game comes back from a pause.</summary>
    public virtual void ListenSocket(bool fromPause)
    {
        foreach (var connection in conDic.Values.ToArray())
            connection.Check();
    }

    public virtual void onSocketData(object? sender, ZFSocketEventArgs arguments) { }

    public void SendSocketMessage(int type, string data) => SendSocketMessage(DEFAULT_KEY, type, data);

    public void SendSocketMessage(string name, int type, string data)
    {
        string payload = Convert.ToBase64String(Encoding.UTF8.GetBytes(data));
        string frame = $$"""{"type":{{type}}, "data":"{{payload}}"}""" + ZFSocketConnection.EOM;
        getSocket(name)?.SendMessage(Encoding.UTF8.GetBytes(frame));
    }

    public void sendChatMessage(string message, int channel) => SendSocketMessage(
        ChatMessageType.TYPE_CHAT_MESSAGE,
        Json.Write(new Dictionary<string, object>
        {
            [ChatConstants.DATA_BODY] = ZUtil.filterInvalidUTF83Char(message),
            [ChatConstants.DATA_CHANNEL] = channel,
        }));

    public void sendPrivatMessage(string message, string receiver) => SendSocketMessage(
        ChatMessageType.TYPE_CHAT_PRIVATE,
        Json.Write(new Dictionary<string, object> { [ChatConstants.DATA_BODY] = message, ["tid"] = receiver }));
}
