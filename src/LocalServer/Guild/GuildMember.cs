namespace LocalServer.Guild;

/// <summary>A seat in a guild. The name and level of whoever holds it are in their <see cref="Face"/>.</summary>
public sealed class GuildMember
{
    public int Uid { get; set; }

    public GuildRank Rank { get; set; } = GuildRank.Member;

    /// <summary>Unix seconds.</summary>
    public long Joined { get; set; }

    /// <summary>When an inhabitant last fought in a raid or in the league war, in Unix seconds.</summary>
    public long LastFight { get; set; }

    /// <summary>When an inhabitant was last seen by somebody who asked, in Unix seconds. Chats forget their lines.</summary>
    public long LastSeen { get; set; }

    /// <summary>The might that they have earned for the guild.</summary>
    public WeeklyCount Might { get; set; } = new();

    /// <summary>What they have given to the guild's buildings.</summary>
    public WeeklyCount Donated { get; set; } = new();

    /// <summary>The points that they have won in wars.</summary>
    public WeeklyCount Exploits { get; set; } = new();
}
