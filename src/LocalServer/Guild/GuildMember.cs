namespace LocalServer.Guild;

/// <summary>A seat in a guild. Name and level of who holds it are in their <see cref="Face"/>.</summary>
public sealed class GuildMember
{
    public int Uid { get; set; }

    public GuildRank Rank { get; set; } = GuildRank.Member;

    /// <summary>Unix seconds.</summary>
    public long Joined { get; set; }

    /// <summary>The might that they have earned for the guild.</summary>
    public int Might { get; set; }
}
