namespace Game.MiniGames.Bingo;

/// <summary>The player's cards that may be handed in.</summary>
public sealed class CardsBingoCaptureVO : BaseVO
{
    public List<DeckItemVO>? captureCards;
}
