namespace Game.Quests.Bosses;

public class BossRewardVO
{
    public List<RewardCardVO>? card;
    public List<RewardItemVO>? extra;
}
