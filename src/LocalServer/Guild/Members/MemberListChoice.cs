namespace LocalServer.Guild.Members;

/// <summary>What the player last ranked the members by. A promotion answers with the list, but doesn't name its order.</summary>
public sealed class MemberListChoice
{
    public int RankedBy { get; set; }
}
