namespace Game.Quests.AutoExplore;

public class RewardPreviewVO : AutoExploreVO
{
    /// <summary>The potions that weren't used.</summary>
    public List<RewardBaseVO>? @return;
}
