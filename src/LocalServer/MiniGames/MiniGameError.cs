namespace LocalServer.MiniGames;

/// <summary>Why slot machine, bingo and scratch cards refuse.</summary>
public static class MiniGameError
{
    public const int NotEnoughChips = 10855;
    public const int AllowanceUsed = 10858;
    public const int NotEnoughWon = 10859;
    public const int WrongCard = 10935;
    public const int CellCaptured = 10938;
    public const int AlreadyScratched = 26202;
}
