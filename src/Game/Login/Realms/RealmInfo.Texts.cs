namespace Game.Login.Realms;

// What realms are called, and how long ago somebody was there.
public partial class RealmInfo
{
    private const int LongAgo = 9 * Utils.secondsPerDay;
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
        > Utils.secondsPerDay => DataStr.getString("guild.members.lastLogin_ago", seconds / Utils.secondsPerDay),
        > Utils.secondsPerHour => DataStr.getString("guild.members.lastLogin_ago2", seconds / Utils.secondsPerHour),
        _ => DataStr.getString("guild.members.lastLogin_0"),
    };

    public static void InitLanguagesName()
    {
        if (LanguagesName.Count == 0)
            LanguagesName = AppLangVO.Load()?.lang ?? [];
    }
}
