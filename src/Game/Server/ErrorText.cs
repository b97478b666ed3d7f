namespace Game.Server;

/// <summary>Texts about trouble, which may come before the server's texts do.</summary>
public static class ErrorText
{
    /// <summary>The server's text, else the built-in one.</summary>
    public static string Get(string key, params object?[] values) => Find(key, values) ?? DataStr.getLocalString(key, values);

    /// <summary>Why the server refused. A code without a text shows its key, as any missing text does, unless no texts are here yet.</summary>
    public static string OfRefusal(int code, params object?[] values)
    {
        string key = FormattableString.Invariant($"error.{code}");
        string text = Get(key, values);
        if (!text.StartsWith('@'))
            return text;
        return DataStr.IsInitialized() ? DataStr.getString(key) : DataStr.getLocalString("error.other", Utils.IntToString(code));
    }

    /// <summary>Why the game has to start again, by the code of the error.</summary>
    public static string OfRestart(string code) =>
        Find("error.fatal." + code, code) ?? Find("error.fatal.default", code) ?? DataStr.getLocalString("game.restart.fatal_error");

    /// <summary>That the servers rest, and for how many seconds.</summary>
    public static string OfMaintenance(long seconds) => Get(
        "game.maintainance", FormattableString.Invariant($"{Utils.getH(seconds)}:{Utils.getM(seconds):00}:{seconds % 60:00}"));

    private static string? Find(string key, params object?[] values)
    {
        string text = DataStr.getString(key, values);
        return text.StartsWith('@') ? null : text;
    }
}
