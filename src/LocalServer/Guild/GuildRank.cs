namespace LocalServer.Guild;

/// <summary>What a member is in their guild. The numbers are those of the wire: lower is higher.</summary>
public enum GuildRank
{
    Leader = 1,
    Officer = 2,
    Member = 3,
}
