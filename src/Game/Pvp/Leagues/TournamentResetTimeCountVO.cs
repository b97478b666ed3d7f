namespace Game.Pvp.Leagues;

public sealed class TournamentResetTimeCountVO : BaseVO
{
    public int battleLeftCount;
    public long recoverRemain;
}
