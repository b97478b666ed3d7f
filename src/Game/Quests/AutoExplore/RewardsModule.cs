namespace Game.Quests.AutoExplore;

/// <summary>What an exploration has brought, and what it gives back unused. A tap closes it.</summary>
public class RewardsModule : Component
{
    private const float LineHeight = 88;
    private const float ReturnedHeight = 150;
    private const float HeadRoom = 60;
    private const float FootRoom = 56;

    public RewardStrip items = null!;
    public RewardStrip returnItems = null!;

    /// <summary>All that speaks of what comes back.</summary>
    public ViewObject returned = null!;

    public Widget ground = null!;
    public ViewObject heading = null!;
    public Label hint = null!;

    public event Action? Closed;

    public void SetContent(IEnumerable<QuestRewardNewVO>? rewards, IEnumerable<QuestRewardNewVO>? unused)
    {
        items.SetRewards(rewards);
        returnItems.SetRewards(unused);
        returned.Active = returnItems.Lines > 0;
        FitGround();
    }

    /// <summary>The ground is as high as what stands on it.</summary>
    private void FitGround()
    {
        float found = items.Lines * LineHeight;
        float below = FootRoom + (returned.Active ? ReturnedHeight : 0);
        float top = (HeadRoom + found + below) / 2;
        ground.LocalScale = ground.LocalScale with { Y = 2 * top };
        SetHeight(heading, top - 4);
        SetHeight(items.Object, top - HeadRoom - found / 2);
        SetHeight(returned, FootRoom + ReturnedHeight / 2 - top);
        SetHeight(hint.Object, FootRoom / 2 - top);
    }

    private static void SetHeight(ViewObject thing, float height) => thing.LocalPosition = thing.LocalPosition with { Y = height };

    private void OnClick()
    {
        SetActive(false);
        Closed?.Invoke();
    }
}
