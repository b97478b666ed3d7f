namespace Game.Guild.Members;

public sealed class GuildMembersVO : GuildInfoVO
{
    public List<GuildMemberVO>? allMembers;
    public int nextPage;

    /// <summary>0 when the player is no longer in the guild.</summary>
    public int status = 1;
}
