namespace Game.Social.Invites;

/// <summary>The requests about friend codes.</summary>
[StartupModel(39)]
public sealed class FriendRewardsProxy() : Proxy(NAME)
{
    public const string NAME = "FriendRewardsProxy";

    public void GetFriendRewardsInfo(bool bShowInvite = true) =>
        Ask<FriendRewardsVO>("FriendService.getInviteReward", [], reply =>
        {
            reply.bShowInvite = bShowInvite;
            SendNotification(ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_INFO, reply);
        });

    public void DoConfirmInviterFriendCode(string code) => Ask<FriendRewardsConfirmResultVO>(
        "FriendService.confirmCode",
        new() { ["code"] = code },
        reply => SendNotification(ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_CONFIRM_OK, reply));

    public void CollectRewards(int tierId) => Ask<FriendRewardsCollectResultVO>(
        "FriendService.collectReward",
        new() { ["id"] = Utils.IntToString(tierId) },
        reply => SendNotification(ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_COLLECT_OK, reply));
}
