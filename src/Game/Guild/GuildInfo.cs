namespace Game.Guild;

/// <summary>A guild as the player sees it.</summary>
public sealed class GuildInfo
{
    public int id;

    /// <summary>One of <see cref="GuildJoinType"/>.</summary>
    public int joinType;

    public int mights;

    /// <summary>1 unless the guild is about to be disbanded.</summary>
    public int guildStatus;

    public string? name;
    public string? desc;
    public string? announcement;
    public string? leader;
    public int rank;
    public int members;
    public int maxMember;
    public int officers;
    public int maxOfficer;
    public int crest;

    /// <summary>The player's own <see cref="GuildMemberType"/>.</summary>
    public int memberType;

    public List<GuildEvents>? guildEvents;
    public int disbandLeftSecs;

    // The guild's own titles, empty for the usual ones.
    public string? leaderAlias;
    public string? officerAlias;
    public string? memberAlias;

    public int crestStyleId;
    public int crestBaseColor;
    public int crestPrimaryColor;
    public int crestEmblem;

    /// <summary>Seconds until the guild is disbanded.</summary>
    public int leftTimeSec;

    public int level;

    // Might gathered and needed for the next level.
    public int curMights;
    public int maxMights;

    public int maxLevel;
    public int giftLevel;
    public int curGiftPoints;

    /// <summary>0 at the highest gift level.</summary>
    public int nextGiftLevelPoints;

    public int disbandExpireTime;
    public int flagId;

    public bool IsLeader => memberType == GuildMemberType.LEADER;

    public bool IsLeaderOrOfficer => memberType < GuildMemberType.MEMBER;

    public CrestSetting ToCrest() => new(crestBaseColor, crestPrimaryColor, crestEmblem, crestStyleId);

    /// <summary>What this guild calls a <see cref="GuildMemberType"/>.</summary>
    public string TitleOf(int type)
    {
        string? alias = type switch
        {
            GuildMemberType.LEADER => leaderAlias,
            GuildMemberType.OFFICER => officerAlias,
            _ => memberAlias,
        };
        return string.IsNullOrEmpty(alias) ? GuildTexts.Title(type) : alias;
    }
}
