namespace Game.MiniGames.Bingo;

public sealed class CardsBingoClaimRewardVO : BaseVO
{
    public List<RewardBaseVO>? rewards;
}
