namespace Game.Pvp.Leagues;

public class TournamentResetTimeCountVO : BaseVO
{
    public int battleLeftCount;
    public long recoverRemain;
}
