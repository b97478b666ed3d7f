namespace Game.Pvp.Runs;

/// <summary>The battlefield of a run, which ends after a set number of victories or defeats.</summary>
public abstract class RunFieldVO : TournamentArenaVO
{
    public int winLimit = 20;
    public int lose;
    public int loseLimit;

    public bool BattleFailure => lose >= loseLimit;

    public bool BattleVictory => win >= winLimit;
}
