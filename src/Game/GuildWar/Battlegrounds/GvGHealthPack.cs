namespace Game.GuildWar.Battlegrounds;

/// <summary>The player's health packs on the battleground.</summary>
public sealed class GvGHealthPack
{
    public int healthPackNum;
    public int healthPackMaxNum;

    /// <summary>Seconds until the next pack.</summary>
    public int timeBucket;

    /// <summary>Seconds for a pack.</summary>
    public int healthPackTimeInterval;
}
