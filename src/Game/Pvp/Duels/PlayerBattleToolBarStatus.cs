namespace Game.Pvp.Duels;

public sealed class PlayerBattleToolBarStatus : BaseVO
{
    public bool duel;

    /// <summary>Something has happened in the player's duels since they last looked.</summary>
    public bool duelNew;
}
