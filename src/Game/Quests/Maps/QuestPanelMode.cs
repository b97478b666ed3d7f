namespace Game.Quests.Maps;

/// <summary>What lies on top of the world map.</summary>
public enum QuestPanelMode
{
    MapList = 0,
    AreaList = 1,
    GuildBossList = 2,
}
