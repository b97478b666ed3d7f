namespace Game.Login.Realms;

// How realms are called, and how long ago somebody was there.
public partial class RealmInfo
{
    private const int Hour = 3600;
    private const int Day = 86400;
    private const int LongAgo = 9 * Day;
    private const string UnknownLanguage = "XX";

    /// <summary>What the languages are called, by their codes. Filled at first use.</summary>
    public static Dictionary<string, string> LanguagesName = [];

    public static string GetWorldName(int id) => DataStr.getString("world.name." + Utils.IntToString(id));

    public static string GetLanguageName(string? code)
    {
        InitLanguagesName();
        return LanguagesName.GetValueOrDefault(code ?? "", UnknownLanguage);
    }

    public static string GetDurationSinceLastLogin(int seconds) => seconds switch
    {
        > LongAgo => DataStr.getString("guild.members.lastLogin_ago3"),
        > Day => DataStr.getString("guild.members.lastLogin_ago", seconds / Day),
        > Hour => DataStr.getString("guild.members.lastLogin_ago2", seconds / Hour),
        _ => DataStr.getString("guild.members.lastLogin_0"),
    };

    public static void InitLanguagesName()
    {
        if (LanguagesName.Count == 0)
            LanguagesName = AppLangVO.Load()?.lang ?? [];
    }
}
