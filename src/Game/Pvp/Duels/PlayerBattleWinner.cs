namespace Game.Pvp.Duels;

public enum PlayerBattleWinner
{
    Null = 0,

    /// <summary>The challenger.</summary>
    Left = 1,

    Right = 2,
}
