namespace Game.Quests.AutoExplore;

/// <summary>What an exploration has brought, and what it gives back unused. A tap closes it.</summary>
public class RewardsModule : Component
{
    public RewardStrip items = null!;
    public RewardStrip returnItems = null!;
    public ViewObject returnTitle = null!;

    public event Action? Closed;

    public void SetContent(IEnumerable<QuestRewardNewVO>? rewards, IEnumerable<QuestRewardNewVO>? returned)
    {
        items.SetRewards(rewards);
        returnItems.SetRewards(returned);
        returnTitle.Active = returnItems.Lines > 0;
    }

    private void OnClick()
    {
        SetActive(false);
        Closed?.Invoke();
    }
}
