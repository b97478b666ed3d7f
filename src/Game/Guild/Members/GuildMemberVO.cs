namespace Game.Guild.Members;

/// <summary>A member of the player's guild.</summary>
public class GuildMemberVO
{
    public int uid;
    public string? name;

    /// <summary>One of <see cref="GuildMemberType"/>.</summary>
    public int memberType;

    public string? title;
    public int mights;

    /// <summary>The place in the list that was asked for.</summary>
    public int rank;

    public int level;

    /// <summary>Unix seconds.</summary>
    public int lastLogin;

    public int flagId;
    public int mightLife;
    public int mightWeekly;
    public int donateLife;
    public int donateWeekly;
    public int pointsLife;
    public int pointsWeekly;

    /// <summary>What a <see cref="GuildMembersRankType"/> ranks them by; null for an unknown one.</summary>
    public int? ValueOf(int rankType) => rankType switch
    {
        GuildMembersRankType.LEVEL => level,
        GuildMembersRankType.MIGHT_LIFE => mightLife,
        GuildMembersRankType.MIGHT_WEEKLY => mightWeekly,
        GuildMembersRankType.DONATE_LIFE => donateLife,
        GuildMembersRankType.DONATE_WEEKLY => donateWeekly,
        GuildMembersRankType.POINTS_LIFE => pointsLife,
        GuildMembersRankType.POINTS_WEEKLY => pointsWeekly,
        _ => null,
    };
}
