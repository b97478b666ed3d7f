namespace Game.MiniGames.Bingo;

public sealed class CardsBingoRewardsInfoVO : BaseVO
{
    public RewardsInfo? rewards;

    /// <summary>The prizes of a diagonal and of a straight line.</summary>
    public sealed class RewardsInfo
    {
        public DeckItemVO? slash;
        public DeckItemVO? line;
    }
}
