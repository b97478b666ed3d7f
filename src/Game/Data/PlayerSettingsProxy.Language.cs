using System.Globalization;

namespace Game.Data;

public partial class PlayerSettingsProxy
{
    private const string English = "en";

    /// <summary>The game's language code for each of the device's.</summary>
    public static readonly Dictionary<string, string> languageMapping = new()
    {
        ["en"] = "en",
        ["fr"] = "fr",
        ["it"] = "it",
        ["de"] = "de",
        ["es"] = "es",
        ["ja"] = "ja",
        ["tr"] = "tr",
        ["ru"] = "ru",
        ["pt-PT"] = "pt",
        ["pt"] = "pt",
        ["zh-Hans"] = "zs",
        ["zh"] = "zs",
        ["zh-Hant"] = "zt",
        ["tw"] = "zt",
        ["ko"] = "ko",
    };

    /// <summary>The help centre's name for those languages that it writes differently.</summary>
    public static readonly Dictionary<string, string> MorvaLanguage = new()
    {
        ["en"] = "en-us",
        ["zs"] = "zh-cn",
        ["zt"] = "zh-tw",
        ["fr"] = "fr-be",
        ["es"] = "es-419",
    };

    /// <summary>The language of the game: the player's choice, or else the device's at the first start.</summary>
    public static string GetAppLanguage()
    {
        if (Preferences.GetString(APP_LANG) is not "" and string chosen)
            return chosen;

        string language = GetSystemLanguage();
        Keep(APP_LANG, language);
        return language;
    }

    /// <summary>The device's language, or English where the game has none for it.</summary>
    public static string GetSystemLanguage()
    {
        // "de-AT" is a kind of "de", "zh-TW" one of "zh-Hant".
        for (var culture = CultureInfo.CurrentUICulture; culture.Name != ""; culture = culture.Parent)
        {
            if (languageMapping.TryGetValue(culture.Name, out string? language))
                return language;
        }

        return English;
    }

    public static string GetAppMorvaLanguage()
    {
        string language = GetAppLanguage();
        return MorvaLanguage.GetValueOrDefault(language, language);
    }
}
