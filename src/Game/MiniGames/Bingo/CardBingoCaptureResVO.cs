namespace Game.MiniGames.Bingo;

public class CardBingoCaptureResVO : BaseVO
{
    public int hasNewReward;
}
