namespace Game.Asleep.Hotfix;

/// <summary>The place for bundles of hot fixes; there are none yet.</summary>
public sealed class HotfixAssetBundleManager : IGameService;
