namespace Game.Home.Settings;

/// <summary>The actions of the settings' views.</summary>
public static class SettingConstants
{
    public const string AC_CHOOSE_LANG = "ac_choose_lang";
}
