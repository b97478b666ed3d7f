namespace Game.GuildWar.Donations;

/// <summary>What the next level of an upgrade needs, and what has been given.</summary>
public sealed class GvGDonateVO
{
    public int donateId;
    public string? name;
    public int priority;
    public int level;

    /// <summary>Points that an item is worth for each of its gems; a gold coin is one point.</summary>
    public int itemRate;

    // Points needed and given, and the share that this is.
    public long goldAll = 1;
    public long goldHave;
    public float donatedPer;

    public List<GvGDonateItemVO>? items;
    public int gold;
    public int goldDonated;

    /// <summary>All is donated and the builders are at work. The seconds left and those of the whole work follow.</summary>
    public bool upgradeTag;

    public int leftTime;
    public int totaltime;

    // The player's gold of this day.
    public int donatedToday;
    public int donateLimit;

    /// <summary>The numbers of its description.</summary>
    public List<string>? desc;
}
