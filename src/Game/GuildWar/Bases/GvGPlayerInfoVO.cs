namespace Game.GuildWar.Bases;

/// <summary>A player in a slot of a base building.</summary>
public sealed class GvGPlayerInfoVO
{
    public int uid;

    /// <summary>Card id of the player's leader card.</summary>
    public int leader;

    public bool isFoil;
    public int classId;
    public int maxLifePoint;
    public int lifePoint;
    public int level;
    public string? name;

    /// <summary>Deck rank.</summary>
    public string? rank;

    public int classLevel;
    public string? serverId;
}
