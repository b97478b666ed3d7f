namespace Game.Quests.AutoExplore;

/// <summary>What an exploration has brought, and what it gives back unused. A tap closes it.</summary>
public sealed class RewardsModule : Component
{
    private const int LongestLine = 8;
    private const float LineHeight = 88;
    private const float ReturnedHeight = 150;
    private const float HeadRoom = 60;
    private const float FootRoom = 56;
    private const float CampHeight = 210;
    private const float Tallest = 700;

    public RewardStrip items = null!;
    public RewardStrip returnItems = null!;

    /// <summary>All that speaks of what comes back.</summary>
    public ViewObject returned = null!;

    public Widget ground = null!;
    public ViewObject heading = null!;

    /// <summary>The party beside its finds; hidden when they leave no room for it.</summary>
    public ViewObject camp = null!;

    public Label hint = null!;

    public event Action? Closed;

    public void SetContent(IEnumerable<QuestRewardNewVO>? rewards, IEnumerable<QuestRewardNewVO>? unused)
    {
        List<QuestRewardNewVO> finds = [.. rewards ?? []];
        items.perLine = EvenLines(finds.Count);
        items.SetRewards(finds);
        returnItems.SetRewards(unused);
        returned.Active = returnItems.Lines > 0;
        FitGround();
    }

    /// <summary>The ground is as high as what stands on it.</summary>
    private void FitGround()
    {
        float found = items.Lines * LineHeight;
        float below = FootRoom + (returned.Active ? ReturnedHeight : 0);
        camp.Active = HeadRoom + CampHeight + found + below <= Tallest;
        float above = HeadRoom + (camp.Active ? CampHeight : 0);
        float top = (above + found + below) / 2;
        ground.LocalScale = ground.LocalScale with { Y = 2 * top };
        SetHeight(heading, top - 4);
        SetHeight(camp, top - 12 - CampHeight / 2);
        SetHeight(items.Object, top - above - found / 2);
        SetHeight(returned, FootRoom + ReturnedHeight / 2 - top);
        SetHeight(hint.Object, FootRoom / 2 - top);
    }

    /// <summary>How many stand in each line, so that the last isn't much shorter than the others.</summary>
    private static int EvenLines(int count)
    {
        int lines = Math.Max(1, (count + LongestLine - 1) / LongestLine);
        return Math.Max(1, (count + lines - 1) / lines);
    }

    private static void SetHeight(ViewObject thing, float height) => thing.LocalPosition = thing.LocalPosition with { Y = height };

    private void OnClick()
    {
        SetActive(false);
        Closed?.Invoke();
    }
}
