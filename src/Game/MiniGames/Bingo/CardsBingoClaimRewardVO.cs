namespace Game.MiniGames.Bingo;

public class CardsBingoClaimRewardVO : BaseVO
{
    public List<RewardBaseVO>? rewards;
}
