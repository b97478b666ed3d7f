namespace Game.Quests.Bosses;

public sealed class BossRewardVO
{
    public List<RewardCardVO>? card;
    public List<RewardItemVO>? extra;
}
