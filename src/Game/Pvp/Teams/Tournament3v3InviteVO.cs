namespace Game.Pvp.Teams;

public class Tournament3v3InviteVO : BaseVO
{
    public Tournament3v3MemberVO? member;
}
