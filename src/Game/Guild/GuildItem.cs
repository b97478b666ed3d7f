namespace Game.Guild;

/// <summary>A guild in a list.</summary>
public class GuildItem
{
    public int id;
    public int worldId;
    public string? name;
    public string? leader;
    public int members;
    public int maxMember;
    public int mights;

    /// <summary>One of <see cref="GuildJoinType"/>.</summary>
    public int joinType;

    /// <summary>The guild's place in the list, from 1.</summary>
    public int rank;

    /// <summary>League stage.</summary>
    public int stage;

    public int winTimes;
    public int level;
    public string? desc;
    public int crestStyleId;
    public int crestBaseColor;
    public int crestPrimaryColor;
    public int crestEmblem;

    /// <summary>Exploits of the last war.</summary>
    public int lastFeat;

    public int flagId;

    public CrestSetting ToCrest() => new(crestBaseColor, crestPrimaryColor, crestEmblem, crestStyleId);
}
