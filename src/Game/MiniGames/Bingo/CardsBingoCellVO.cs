namespace Game.MiniGames.Bingo;

public sealed class CardsBingoCellVO
{
    public const int CELL_DISABLE = 0;
    public const int CELL_ENABLE = 1;
    public const int CELL_DONE = 2;

    /// <summary>The id of the card that it asks for.</summary>
    public int id;

    public int status;

    public bool IsDisable => status == CELL_DISABLE;
    public bool IsEnable => status == CELL_ENABLE;
    public bool IsDone => status == CELL_DONE;
}
