namespace Game.Base;

/// <summary>
/// The base library's log. It writes only while <see cref="EnableDebugZenfold"/> is on, but gives the finished text back
/// in any case. May be used from any thread.
/// </summary>
public static class ZDebug
{
    public static bool EnableDebugZenfold;

    public static bool isDebugBuild => true;

    public static string Log(string format, params object?[] args)
    {
        string text = ZString.FormatStr(format, args);
        if (EnableDebugZenfold)
            Engine.Diagnostics.Log.Info(text);
        return text;
    }

    public static string LogError(string format, params object?[] args)
    {
        string text = ZString.FormatStr(format, args);
        if (EnableDebugZenfold)
            Engine.Diagnostics.Log.Error(text);
        return text;
    }
}
