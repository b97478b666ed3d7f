namespace Game.Assets.Scripts;

/// <summary>Has the bundle with the scripts.</summary>
public interface ILuaAssetBundleProvider
{
    Bundle? GetLuaAssetBundle();

    /// <summary>The text of a script by its file name; none when the bundle lacks it.</summary>
    string? GetLuaScript(string scriptName);
}
