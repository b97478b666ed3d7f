namespace Game.Social.Invites;

/// <summary>Opens the invitations' help page with the level from which friends count.</summary>
[StartupMediator(89, ApplicationFacade.MODULE_FRIEND_REWARDS_INTRODUCE)]
public sealed class FriendRewardsIntroduceMediator(FriendRewardsIntroduceView view) : GameModuleMediator("FriendRewardsIntroduceMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_FRIEND_REWARDS_INTRODUCE;

    [Hears(ApplicationFacade.MODULE_FRIEND_REWARDS_INTRODUCE)]
    private void Open(int levelLimit)
    {
        Push();
        view.SetContent(levelLimit);
    }
}
