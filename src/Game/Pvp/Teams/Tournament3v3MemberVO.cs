namespace Game.Pvp.Teams;

/// <summary>A member of the player's guild as a possible team mate.</summary>
public sealed class Tournament3v3MemberVO : GuildMemberVO
{
    public const int OutOfReach = 0, Free = 1, Invited = 2, Inviting = 3, Accepted = 4;

    public int invite;
}
