namespace Game.MiniGames.Bingo;

/// <summary>The player's cards that may be handed in.</summary>
public class CardsBingoCaptureVO : BaseVO
{
    public List<DeckItemVO>? captureCards;
}
