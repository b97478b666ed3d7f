namespace Game.MiniGames.Bingo;

/// <summary>The board.</summary>
public sealed class CardsBingoEntranceVO : BaseVO
{
    public const int NO_REWWARD = 0;
    public const int HAS_REWWARD = 1;

    public List<CardsBingoCellVO> map = [];
    public int reward;
    public int endCountDown;

    /// <summary>Sent as the seconds until the board goes; the proxy makes it those that remain after the end.</summary>
    public int hideCountDown;

    public bool HasReward => reward == HAS_REWWARD;
}
