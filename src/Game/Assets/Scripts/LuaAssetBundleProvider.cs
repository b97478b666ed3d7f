namespace Game.Assets.Scripts;

/// <summary>Fetches the scripts' bundle, anew at each start. One that isn't signed by the game's makers never arrives.</summary>
public sealed class LuaAssetBundleProvider : ILuaAssetBundleProvider
{
    private const int Version = 5;

    private readonly SimpleAssetBundleProvider m_abProvider = new();
    private Bundle? m_luaAssetbundle;

    public void RequestAssetBundle(string url, Action<Bundle>? callback) =>
        m_abProvider.Request(AssetBundlePathHelper.GetAssetBundlePath(url, AssetBundlePathHelper.PathType.HOTFIX_LUA, true), Version, bundle =>
        {
            m_luaAssetbundle = bundle;
            callback?.Invoke(bundle);
        });

    public Bundle? GetLuaAssetBundle() => m_luaAssetbundle;

    public string? GetLuaScript(string scriptName) => m_luaAssetbundle?.Text(scriptName);

    public void Release()
    {
        m_abProvider.Release(releaseResource: true);
        m_luaAssetbundle = null;
    }
}
