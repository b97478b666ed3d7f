namespace Game.Pvp.Leaderboards;

/// <summary>The column of the leaderboards' tabs.</summary>
public sealed class GeneralLeaderboardTabsContainer : SwitchTabsContainer
{
    private const float Gap = 5;

    public FoldableTab TabPrefab = null!;

    public void SetTabsConfig(IEnumerable<FoldableTabConfig> configs)
    {
        Release();
        foreach (var tab in TabItems)
            tab.Object.Destroy();

        TabItems = [.. configs.Select(MakeTab)];
        float step = TabItems.Length == 0 ? 0 : Bounds.Of(TabItems[0].Object).Height + Gap;
        for (int i = 0; i < TabItems.Length; i++)
            TabItems[i].LocalPosition = new Vector3(0, -step * i, 0);
    }

    private FoldableTab MakeTab(FoldableTabConfig config)
    {
        var tab = TabPrefab.Copy(Object);
        tab.SetConfig(config);
        tab.TabsContainer = this;
        return tab;
    }
}
