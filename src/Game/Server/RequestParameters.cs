namespace Game.Server;

/// <summary>What requests say besides their own parameters.</summary>
internal static class RequestParameters
{
    /// <summary>The number by which the server knows desktops.</summary>
    private const string Platform = "11";

    /// <summary>
    /// After this long without a touch or a key the player counts as gone, and the requests as the game's own. No battle takes longer.
    /// </summary>
    private const float UnattendedSeconds = 600;

    public static bool IsOn(this IReadOnlyDictionary<string, string?> parameters, string name) =>
        string.Equals(parameters.GetValueOrDefault(name), "true", StringComparison.OrdinalIgnoreCase);

    /// <summary>Adds who asks, with which version and in which language. What the sender has set itself stays.</summary>
    public static void AddCommon(Dictionary<string, string?> parameters, Func<string> nextNumber)
    {
        parameters.Add("fteComplete", Utils.IntToString(Preferences.GetInt("fteComplete")));
        if (!string.IsNullOrEmpty(ApplicationVO.uid))
            parameters.Add("uid", ApplicationVO.uid);
        if (ApplicationVO.mobileId != "")
            parameters.TryAdd("mobileId", ApplicationVO.mobileId);
        if (!string.IsNullOrEmpty(ApplicationVO.world))
            parameters.TryAdd("world", ApplicationVO.world);
        if (!string.IsNullOrEmpty(ApplicationVO.loginToken))
            parameters.Add("loginToken", ApplicationVO.loginToken);

        if (Pointer.UnusedSeconds > UnattendedSeconds)
            parameters.TryAdd("unattended", "true");

        string language = PlayerSettingsProxy.GetAppLanguage();
        parameters.TryAdd("gameVersion", ApplicationVO.gameVersion);
        parameters.TryAdd("stringVersion", ApplicationVO.stringVersion);
        parameters.TryAdd("gdsVersion", ApplicationVO.gdsVersion);
        parameters.TryAdd("platform", Platform);
        parameters.TryAdd("lang", language);
        parameters.TryAdd("appLang", language);
        parameters.TryAdd("sysLang", PlayerSettingsProxy.GetSystemLanguage());
        if (!parameters.ContainsKey("reqNo"))
            parameters.Add("reqNo", nextNumber());
    }
}
