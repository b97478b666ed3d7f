namespace Game.Social.Invites;

/// <summary>Answers "FriendService.collectReward".</summary>
public sealed class FriendRewardsCollectResultVO : BaseVO
{
    public int collectId;
}
