namespace Game.Quests;

/// <summary>The buttons that the menus of the map and of a walk have in common.</summary>
internal static class QuestMenus
{
    private const string Bosses = "bossList";
    private const string CityEventBosses = "cityEventBossList";
    private const string WorldBosses = "worldBossList";

    /// <summary>Leaves the one list that fits. That of the world bosses is there even while it is empty.</summary>
    public static void ShowBossList(QuestType type, bool hasBosses)
    {
        ToolBarPanelHelper.ShowButton(Bosses, false);
        ToolBarPanelHelper.ShowButton(CityEventBosses, false);
        ToolBarPanelHelper.ShowButton(WorldBosses, false);
        if (type == QuestType.worldBoss)
            ToolBarPanelHelper.ShowButton(WorldBosses, true);
        else if (hasBosses)
            ToolBarPanelHelper.ShowButton(type == QuestType.cityEvent ? CityEventBosses : Bosses, true);
    }
}
