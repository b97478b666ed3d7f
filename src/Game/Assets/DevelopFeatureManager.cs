namespace Game.Assets;

/// <summary>Reads the development switches. Players' builds have them as they are shipped, whatever the file says.</summary>
public static class DevelopFeatureManager
{
    private const string SettingFile = "DevelopSetting";

    private static DevelopSetting? settings;

    public static DevelopSetting Setting => settings ??= Read();

    private static DevelopSetting Read()
    {
        if (!Json.TryRead(Resources.Text(SettingFile) ?? "{}", out DevelopSetting? read))
        {
            Log.Error($"The development switches can't be read: {Json.LastError}");
            read = new DevelopSetting();
        }

        if (!Versions.isDevelop || !Versions.IsEditor || !read.GlobalDev)
            ResetToDist(read);
        return read;
    }

    private static void ResetToDist(DevelopSetting setting)
    {
        setting.InitLuaInStartup = false;
        setting.ManualCDN = false;
        setting.luaLoadType = DevelopSetting.LuaScriptType.LuaAssetBundleFromRemote;
        setting.prefabLoadType = DevelopSetting.PrefabLoadType.AssetBundleFromRemote;
    }
}
