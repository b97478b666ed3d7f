namespace Game.Quests;

public class BossRewardVO
{
    public List<RewardCardVO>? card;
    public List<RewardItemVO>? extra;
}
