namespace Game.Pvp.Runs;

/// <summary>The tiers of a run, for the random and the graded arena.</summary>
[StartupMediator(160)]
public class RA_RewardPreviewMediator : DynamicModuleMediator<RA_RewardPreviewView>
{
    protected override string ViewPrefabPath => "Prefabs/RandomArena/RandomArenaRewardView";

    public override string GetModuleName() => ApplicationConstants.MODULE_RANDOM_ARENA_REWARDS_PREVIEW;

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationConstants.RANDOM_ARENA_REWARDS_PREVIEW_ENTER];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is not { Name: ApplicationConstants.RANDOM_ARENA_REWARDS_PREVIEW_ENTER, Body: RA_RewardsVO?[] tiers })
            return;
        Push(needBottom: true);
        View?.SetContent(tiers);
    }

    protected override void HandlerViewEvent(string msgName, object? args)
    {
        SafePop();
        ReleaseView();
    }
}
