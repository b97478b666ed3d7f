namespace Game.Social.Invites;

/// <summary>Answers "FriendService.confirmCode".</summary>
public class FriendRewardsConfirmResultVO : BaseVO
{
    public int i;
}
