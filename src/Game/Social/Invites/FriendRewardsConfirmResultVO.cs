namespace Game.Social.Invites;

/// <summary>Answers "FriendService.confirmCode".</summary>
public sealed class FriendRewardsConfirmResultVO : BaseVO
{
    public int i;
}
