namespace Game.Quests.Bosses;

/// <summary>Asks for the list of open boss fights.</summary>
public sealed class GetBossListTypeVO
{
    public QuestType questType;

    /// <summary>Sent when no boss is left; without one the player returns to the world map.</summary>
    public string? onBossClearNotification;
}
