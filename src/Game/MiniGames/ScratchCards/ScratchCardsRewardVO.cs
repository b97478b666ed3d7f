namespace Game.MiniGames.ScratchCards;

public sealed class ScratchCardsRewardVO : BaseVO
{
    /// <summary>Below 1 when the series is over.</summary>
    public int nextCardId;

    public List<RewardBaseVO>? reward;
}
