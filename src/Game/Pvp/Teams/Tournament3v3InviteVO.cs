namespace Game.Pvp.Teams;

public sealed class Tournament3v3InviteVO : BaseVO
{
    public Tournament3v3MemberVO? member;
}
