namespace Game.Pvp.Runs;

/// <summary>The tiers of a run, for the random and the graded arena.</summary>
[StartupMediator(160)]
public sealed class RA_RewardPreviewMediator : DynamicModuleMediator<RA_RewardPreviewView>
{
    protected override string ViewPrefabPath => "Prefabs/RandomArena/RandomArenaRewardView";

    public override string GetModuleName() => ApplicationConstants.MODULE_RANDOM_ARENA_REWARDS_PREVIEW;

    protected override void HandlerViewEvent(string msgName, object? args)
    {
        SafePop();
        ReleaseView();
    }

    [Hears(ApplicationConstants.RANDOM_ARENA_REWARDS_PREVIEW_ENTER)]
    private void Open(RA_RewardsVO?[] tiers)
    {
        Push(needBottom: true);
        View?.SetContent(tiers);
    }
}
