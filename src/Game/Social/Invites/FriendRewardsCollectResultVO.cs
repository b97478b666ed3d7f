namespace Game.Social.Invites;

/// <summary>Answers "FriendService.collectReward".</summary>
public class FriendRewardsCollectResultVO : BaseVO
{
    public int collectId;
}
