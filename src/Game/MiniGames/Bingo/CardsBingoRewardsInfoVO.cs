namespace Game.MiniGames.Bingo;

public class CardsBingoRewardsInfoVO : BaseVO
{
    public RewardsInfo? rewards;

    /// <summary>The prizes of a diagonal and of a straight line.</summary>
    public class RewardsInfo
    {
        public DeckItemVO? slash;
        public DeckItemVO? line;
    }
}
