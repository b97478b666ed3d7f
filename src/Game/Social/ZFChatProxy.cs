namespace Game.Social;

/// <summary>The chat with its connection.</summary>
public partial class ZFChatProxy() : ZFSocketProxy(NAME), IBootModel
{
    public new const string NAME = "zfChatProxy";

    public void closeConnect() => getSocket()?.Close();

    public void GameWillRestart()
    {
        closeConnect();
        getSocket()?.ClearCache();
    }
}
