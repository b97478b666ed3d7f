namespace Game.GuildWar.Bases;

/// <summary>The guild's members with their posts.</summary>
public sealed class GvGEditMembersVO : BaseVO
{
    public List<GvGEditMemberItemVO>? guildMembers;
    public GvGEditMemberStatusVO buildStatus = new();
}
