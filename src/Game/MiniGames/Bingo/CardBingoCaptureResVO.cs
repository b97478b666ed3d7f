namespace Game.MiniGames.Bingo;

public sealed class CardBingoCaptureResVO : BaseVO
{
    public int hasNewReward;
}
