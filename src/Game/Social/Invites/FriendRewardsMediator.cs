namespace Game.Social.Invites;

/// <summary>The invitations: the player's own code with its reward tiers, and the page for entering a friend's.</summary>
[StartupMediator(88, ApplicationFacade.MODULE_FRIEND_REWARDS)]
public sealed class FriendRewardsMediator(FriendRewardsView view) : GameModuleMediator("FriendRewardsMediator", view)
{
    public const int friendcodeLength = 8;

    private FriendRewardsVO data = new();

    private static FriendRewardsProxy Invites => ProxyManager.GetProxy<FriendRewardsProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_FRIEND_REWARDS;

    public override void OnRegister() => view.actionHandler = this;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.MoveUpSideBar(data.bShowInvite ? "friend_rewards_invite" : "friend_rewards_input");
        view.SetContent(data);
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

    /// <summary>More friends have accepted.</summary>
    protected override void LoadAgain() => Invites.GetFriendRewardsInfo(data.bShowInvite);

    [Hears(ApplicationFacade.MODULE_FRIEND_REWARDS, ApplicationFacade.MODULE_FRIEND_REWARDS_INVITE)]
    private void AskForTiers() => Invites.GetFriendRewardsInfo();

    [Hears(ApplicationFacade.MODULE_FRIEND_REWARDS_INPUT)]
    private void AskForCodePage() => Invites.GetFriendRewardsInfo(bShowInvite: false);

    /// <summary>Coming back from a reward's card, the player finds the list where they left it.</summary>
    [Hears(ApplicationFacade.SHOW_CARD_BROWSER)]
    private void KeepPlace() => data.bResetDragPanel = false;

    [Hears(ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_INFO)]
    private void Open(FriendRewardsVO reply)
    {
        data = reply;
        if (isActive)
            OnModuleSwitchedIn();
        else
            Push();
    }

    [Hears(ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_COLLECT_OK)]
    private void ShowCollected(FriendRewardsCollectResultVO reply)
    {
        if (data.collectItems?.Find(tier => tier.collectId == reply.collectId) is not { } collected)
            return;
        collected.state = FriendRewardsCollectItemVO.COLLECTED;
        Present(collected.reward);
    }

    [Hears(ApplicationFacade.NOTIFICATION_FRIEND_REWARDS_CONFIRM_OK)]
    private void ShowEntered()
    {
        data.inputState = FriendRewardsVO.ENTERED;
        Present(data.invitedRewards);
    }

    private void Present(List<QuestRewardNewVO>? rewards)
    {
        if (!isActive)
            return;
        view.ShowPage(data);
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
