namespace Game.Social.Invites;

/// <summary>A tier of the inviter's rewards.</summary>
public sealed class FriendRewardsCollectItemVO
{
    public const int NOT_REACHED = 1;
    public const int COLLECTED = 2;
    public const int READY = 3;

    public int collectId;

    /// <summary>The friends that it takes.</summary>
    public int count;

    public int state;
    public List<QuestRewardNewVO>? reward;
}
