namespace Game.Home.Settings;

/// <summary>The languages on offer: what each code is called.</summary>
public sealed class AppLangVO
{
    private const string Path = "Lang/options";

    public Dictionary<string, string>? lang;

    /// <summary>The list that is built in; none when it is missing.</summary>
    public static AppLangVO? Load() => Resources.Text(Path) is { } text ? Json.Read<AppLangVO>(text) : null;
}
