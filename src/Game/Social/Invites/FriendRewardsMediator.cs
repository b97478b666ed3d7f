namespace Game.Social.Invites;

/// <summary>The invitations: the player's own code with its reward tiers, and the page for entering a friend's.</summary>
[StartupMediator(88, ApplicationFacade.MODULE_FRIEND_REWARDS)]
public class FriendRewardsMediator(FriendRewardsView view) : GameModuleMediator("FriendRewardsMediator", view)
{
    public const int friendcodeLength = 8;

    private FriendRewardsVO data = new();

    private static FriendRewardsProxy Invites => ProxyManager.GetProxy<FriendRewardsProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_FRIEND_REWARDS;

    public override void OnRegister() => view.actionHandler = this;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_library");
        MainContainer.MoveUpSideBar(data.bShowInvite ? "friend_rewards_invite" : "friend_rewards_input");
        view.SetContent(data);
        // Coming back from a card or a dialog, the player finds the page as they left it.
        data.bResetDragPanel = false;
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_FRIEND_REWARDS, ApplicationFacade.MODULE_FRIEND_REWARDS_INVITE, ApplicationFacade.MODULE_FRIEND_REWARDS_INPUT,
        ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_INFO, ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_COLLECT_OK,
        ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_CONFIRM_OK,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.MODULE_FRIEND_REWARDS or ApplicationFacade.MODULE_FRIEND_REWARDS_INVITE:
                Invites.GetFriendRewardsInfo();
                break;
            case ApplicationFacade.MODULE_FRIEND_REWARDS_INPUT:
                Invites.GetFriendRewardsInfo(bShowInvite: false);
                break;
            case ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_INFO when notification.Body is FriendRewardsVO reply:
                Open(reply);
                break;
            case ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_COLLECT_OK when notification.Body is FriendRewardsCollectResultVO reply:
                if (data.collectItems?.Find(tier => tier.collectId == reply.collectId) is not { } collected)
                    break;
                collected.state = FriendRewardsCollectItemVO.COLLECTED;
                Present(collected.reward);
                break;
            case ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_CONFIRM_OK:
                data.inputState = FriendRewardsVO.ENTERED;
                Present(data.invitedRewards);
                break;
        }
    }

    public override void handleAction(string actionName, object? about = null, object? sender = null)
    {
        switch (actionName, about)
        {
            case ("fr_introduce", _):
                SendNotification(ApplicationFacade.MODULE_FRIEND_REWARDS_INTRODUCE, data.levelLimit);
                break;
            case ("fr_confirm", string code):
                Confirm(code);
                break;
            case ("fr_collect", FriendRewardsCollectItemVO tier):
                Invites.CollectRewards(tier.collectId);
                break;
        }
    }

    private void Open(FriendRewardsVO reply)
    {
        data = reply;
        if (isActive)
            OnModuleSwitchedIn();
        else
            Push();
    }

    private void Present(List<QuestRewardNewVO>? rewards)
    {
        if (!isActive)
            return;
        view.SetContent(data);
        view.showExtraRewards(rewards);
    }

    private void Confirm(string code)
    {
        string? error = code.Length != friendcodeLength ? "friendcode.entercode.error1"
            : !code.All(char.IsLetterOrDigit) ? "friendcode.entercode.error3"
            : code == data.myFriendCode ? "friendcode.entercode.error2"
            : null;
        if (error == null)
            Invites.DoConfirmInviterFriendCode(code);
        else
            ConfirmationExtension.Tell(error, Utils.IntToString(friendcodeLength));
    }
}
