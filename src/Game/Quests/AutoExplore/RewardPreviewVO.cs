namespace Game.Quests.AutoExplore;

public sealed class RewardPreviewVO : AutoExploreVO
{
    /// <summary>The potions that weren't used.</summary>
    public List<RewardBaseVO>? @return;
}
