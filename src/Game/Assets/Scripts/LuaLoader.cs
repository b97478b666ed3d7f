using System.Text;

namespace Game.Assets.Scripts;

/// <summary>Finds the scripts that others require.</summary>
public static class LuaLoader
{
    private const string Extension = ".lua";

    /// <summary>Asked in this order.</summary>
    public static Func<string, byte[]?>[] VyrLuaLoader = [LuaLocalLoader, LoadFromAssetBundle];

    public static ILuaAssetBundleProvider? LuaAssetBundleProvider { get; set; }

    public static void AddLuaLoader(ScriptEnvironment luaEnv) => luaEnv.Loaders.AddRange(VyrLuaLoader.Except(luaEnv.Loaders));

    /// <summary>Plain files beside the program, for those who write scripts. Players' builds never look there.</summary>
    public static byte[]? LuaLocalLoader(string path)
    {
        if (!Versions.isDevelop || !DevelopFeatureManager.Setting.LoadLuaByRaw)
            return null;
        string file = $"{AppContext.BaseDirectory}/Lua/{ConvertLuaPath(path)}{Extension}";
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }

    /// <summary>In the bundle all scripts lie side by side, so only the last part of a name counts.</summary>
    public static byte[]? LoadFromAssetBundle(string path) =>
        LuaAssetBundleProvider?.GetLuaScript(path.Split('.', '/')[^1] + Extension) is { } text ? Encoding.UTF8.GetBytes(text) : null;

    public static string ConvertLuaPath(string path) => path.Replace('.', '/').Replace('\\', '/').Trim();
}
