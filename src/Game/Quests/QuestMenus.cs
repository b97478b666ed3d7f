namespace Game.Quests;

/// <summary>The buttons that the menus of the map and of a walk have in common.</summary>
internal static class QuestMenus
{
    private const string Bosses = "bossList";
    private const string CityEventBosses = "cityEventBossList";
    private const string WorldBosses = "worldBossList";

    public static void Show(string tag, bool isShown) =>
        ApplicationFacade.Instance.SendNotification(isShown ? ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG : ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, tag);

    /// <summary>Leaves the one list that fits. That of the world bosses is there even while it is empty.</summary>
    public static void ShowBossList(QuestType type, bool hasBosses)
    {
        Show(Bosses, false);
        Show(CityEventBosses, false);
        Show(WorldBosses, false);
        if (type == QuestType.worldBoss)
            Show(WorldBosses, true);
        else if (hasBosses)
            Show(type == QuestType.cityEvent ? CityEventBosses : Bosses, true);
    }
}
