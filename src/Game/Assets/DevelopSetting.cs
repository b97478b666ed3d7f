namespace Game.Assets;

/// <summary>Development switches, read from the built-in file "DevelopSetting".</summary>
public sealed class DevelopSetting
{
    public PrefabLoadType prefabLoadType = PrefabLoadType.None;

    /// <summary>Where scripts come from.</summary>
    public LuaScriptType luaLoadType = LuaScriptType.None;

    /// <summary>Start the script environment with the first scene.</summary>
    public bool InitLuaInStartup;

    /// <summary>Use the developers' content server.</summary>
    public bool ManualCDN;

    /// <summary>Send the caller's stack trace with every request.</summary>
    public bool EnableTrace;

    /// <summary>Keep these switches when the game runs inside an editor.</summary>
    public bool GlobalDev = true;

    public Platform CurPlatform = Platform.Android;

    /// <summary>Scripts are read as plain files, not from their bundle.</summary>
    public bool LoadLuaByRaw => luaLoadType == LuaScriptType.RawLuaFromResources;

    public enum PrefabLoadType
    {
        None = 0,
        AssetBundleFromRemote = 1,
        AssetBundleFromLocal = 2,
        RawFromResources = 3,
    }

    public enum LuaScriptType
    {
        None = 0,
        LuaAssetBundleFromRemote = 1,
        LuaAssetBundleFromLocal = 2,
        RawLuaFromResources = 3,
    }

    public enum Platform
    {
        iOS = 0,
        Android = 1,
    }
}
