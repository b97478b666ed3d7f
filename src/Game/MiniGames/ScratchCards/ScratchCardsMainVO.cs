namespace Game.MiniGames.ScratchCards;

public sealed class ScratchCardsMainVO : BaseVO
{
    public const int MAP_STATE_MASK = 0;
    public const int MAP_STATE_SCRATCHED = 1;

    /// <summary>The state of each cell, row by row.</summary>
    public int[] map = [];

    public int width;
    public int cardId;
    public int endCountDown;

    /// <summary>Seconds until the screen closes: from the reply as it is sent, from the event's end once the model has it.</summary>
    public int hideCountDown;

    /// <summary>The item id of the ticket.</summary>
    public int cost;

    /// <summary>Cards not yet claimed, the present one included.</summary>
    public int leftCards;
}
