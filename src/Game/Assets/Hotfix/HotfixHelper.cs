namespace Game.Assets.Hotfix;

/// <summary>Adds up how much is to be downloaded.</summary>
public static class HotfixHelper
{
    public static long CalculateAllConfigSize(IEnumerable<ConfigCell?> config) => config.Sum(cell => (long)(cell?.Size ?? 0));

    public static float CalculateAllConfigSizeMB(IEnumerable<ConfigCell?> config) => ConvertFromByteToMB(CalculateAllConfigSize(config));

    public static float ConvertFromByteToMB(long byteSize) => byteSize / 1024f / 1024f;
}
