namespace Game.Quests.Areas;

public class CityAreaBaseVO
{
    /// <summary>The quest's id: that of its map, "_" and a number.</summary>
    public string? id;

    /// <summary>In per cent; negative for an area without end.</summary>
    public int progress;

    /// <summary>Quest points for a step.</summary>
    public int costAP;

    public QuestType questType;
}
