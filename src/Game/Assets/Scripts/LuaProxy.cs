namespace Game.Assets.Scripts;

/// <summary>Requests of scripts to the game server. They read the answers themselves and know which is which.</summary>
public static class LuaProxy
{
    private static RawServerReceiver reciver = new() { Callback = LuaResponseHandler, errorCallBack = BaseErrorHandler };

    static LuaProxy() => LuaManager.OnLuaEnvDispose += Release;

    /// <summary>The scripts' side; none while there are no scripts.</summary>
    public static ILuaServReceiver? LuaServReceiver { get; set; }

    /// <param name="url">The path on the game server.</param>
    /// <param name="param">All that the server is to know, the "action" too.</param>
    public static void Request(string url, Dictionary<string, string?> param) => DServerConnection.instance.PostCore(url, param, reciver);

    public static void Release() => LuaServReceiver = null;

    private static void LuaResponseHandler(string responseData) => LuaServReceiver?.OnResponseSuccessed(responseData);

    private static bool BaseErrorHandler(object obj)
    {
        LuaServReceiver?.OnResponseFailed();
        return true;
    }
}
