namespace Game.Login.Realms;

/// <summary>One of the player's characters when realms merge.</summary>
public sealed class ServerMigrationItemVO
{
    public string? name;
    public DeckItemVO? leaderCard;
    public int level;
    public int world;
    public int vipExp;
    public int vipLevel;

    /// <summary>The number of seven-star cards.</summary>
    public int star7Cnt;

    /// <summary>The gems paid back when this character is given up.</summary>
    public int gems;

    public int isGuildLeader;
}
