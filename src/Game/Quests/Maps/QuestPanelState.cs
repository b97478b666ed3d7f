namespace Game.Quests.Maps;

/// <summary>
/// What the quest panel shows, and the city that it is about. A city is chosen before its list arrives, and stays chosen while
/// the player walks or fights there. All changes are made here.
/// </summary>
public sealed class QuestPanelState
{
    public QuestPanelMode Mode { get; private set; }

    /// <summary>The map whose areas or bosses are open, or will be.</summary>
    public string? CityId { get; private set; }

    public QuestType Type { get; private set; }

    /// <summary>The id of the open area list; of a city event, the event's.</summary>
    public string? ListId { get; private set; }

    public bool HasCity => !string.IsNullOrEmpty(CityId);

    public void OpenWorld() => (Mode, CityId, Type) = (QuestPanelMode.MapList, null, QuestType.normal);

    public void ChooseCity(QuestMapVO map)
    {
        CityId = map.id;
        Type = map.mapType switch
        {
            MapKinds.Guild => QuestType.boss,
            MapKinds.CityEvent => QuestType.cityEvent,
            MapKinds.WorldBoss => QuestType.worldBoss,
            _ => QuestType.normal,
        };
    }

    public void OpenAreas(AreaListVO areas)
    {
        (Mode, Type, ListId) = (QuestPanelMode.AreaList, areas.type, areas.id);

        // A sweep returns here without a tap on the map.
        CityId ??= areas.id;
    }

    public void OpenGuildBosses() => Mode = QuestPanelMode.GuildBossList;

    public void CloseGuildBosses() => Mode = QuestPanelMode.MapList;

    public void EnterQuest(QuestEnterVO quest) => (CityId, Type) = (QuestIds.MapOf(quest.id), quest.questType);
}
