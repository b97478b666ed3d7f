namespace Game.Social.Invites;

/// <summary>The requests about friend codes.</summary>
[StartupModel(39)]
public class FriendRewardsProxy() : BaseProxy(NAME)
{
    public const string NAME = "FriendRewardsProxy";

    public void GetFriendRewardsInfo(bool bShowInvite = true) =>
        Post<FriendRewardsVO>(GenDic("FriendService.getInviteReward", "api/friend/getinvitereward.php"), reply =>
        {
            reply.bShowInvite = bShowInvite;
            SendNotification(ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_INFO, reply);
        });

    public void DoConfirmInviterFriendCode(string code)
    {
        Dictionary<string, string?> form = GenDic("FriendService.confirmCode", "api/friend/confirmcode.php");
        form["code"] = code;
        Post<FriendRewardsConfirmResultVO>(form, reply => SendNotification(ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_CONFIRM_OK, reply));
    }

    public void CollectRewards(int tierId)
    {
        Dictionary<string, string?> form = GenDic("FriendService.collectReward", "api/friend/collectreward.php");
        form["id"] = Utils.IntToString(tierId);
        Post<FriendRewardsCollectResultVO>(form, reply => SendNotification(ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_COLLECT_OK, reply));
    }
}
