namespace Game.Social.Invites;

/// <summary>Opens the invitations' help page with the level from which friends count.</summary>
[StartupMediator(89, ApplicationFacade.MODULE_FRIEND_REWARDS_INTRODUCE)]
public class FriendRewardsIntroduceMediator(FriendRewardsIntroduceView view) : GameModuleMediator("FriendRewardsIntroduceMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_FRIEND_REWARDS_INTRODUCE;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_FRIEND_REWARDS_INTRODUCE];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is not { Name: ApplicationFacade.MODULE_FRIEND_REWARDS_INTRODUCE, Body: int levelLimit })
            return;
        Push();
        view.SetContent(levelLimit);
    }
}
