namespace Game.Server;

/// <summary>Texts about trouble, which may come before the server's texts do.</summary>
public static class ErrorText
{
    /// <summary>The server's text, else the built-in one.</summary>
    public static string Get(string key, params object?[] values) => Find(key, values) ?? DataStr.getLocalString(key, values);

    /// <summary>Why the game has to start again, by the code of the error.</summary>
    public static string OfRestart(string code) =>
        Find("error.fatal." + code, code) ?? Find("error.fatal.default", code) ?? DataStr.getLocalString("game.restart.fatal_error");

    private static string? Find(string key, params object?[] values)
    {
        string text = DataStr.getString(key, values);
        return text.StartsWith('@') ? null : text;
    }
}
