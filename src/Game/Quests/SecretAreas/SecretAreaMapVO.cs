namespace Game.Quests.SecretAreas;

/// <summary>A run as it stands.</summary>
public sealed class SecretAreaMapVO : BaseVO
{
    public int ticket_id;
    public int ticket_have;
    public int lose_times;
    public int can_lose;

    /// <summary>What was gathered: counts by item id.</summary>
    public Dictionary<string, int>? drops;

    /// <summary>The exit's cell. The path begins at 0.</summary>
    public int max_pos;

    public int cur_pos;

    /// <summary>Up to here the path is cleared.</summary>
    public int arrived_pos;

    public List<SecretAreaMapObjectVO>? grids;
}
