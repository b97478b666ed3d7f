namespace Game.Events.Consumption;

/// <summary>A reward for spending a certain amount.</summary>
public sealed class EventConsumptionItem : Component
{
    private const int Claimed = 2;

    public List<CommonReward> rewards = [];
    public PictureButton claimButton = null!;
    public Label claimLabel = null!;
    public Label limit = null!;

    public EventConsumptionItemInfo? Data { get; private set; }

    public void SetContent(EventConsumptionItemInfo tier)
    {
        Data = tier;
        for (int i = 0; i < rewards.Count; i++)
        {
            var reward = tier.rewards?.ElementAtOrDefault(i);
            rewards[i].SetActive(reward != null);
            rewards[i].SetContentCustomly(reward);
        }

        limit.Text = Utils.IntToString(tier.limit);
        ShowStatus();
    }

    public void MarkAsClaimed()
    {
        if (Data != null)
            Data.status = Claimed;
        ShowStatus();
    }

    private void ShowStatus()
    {
        claimButton.isEnabled = Data is { CanBeClaimed: true };
        claimLabel.Text = DataStr.getString(Data is { status: Claimed } ? "dailyquest.main.claimed" : "dailyquest.main.claim");
    }

    private void OnClaimClick()
    {
        if (Data is not { CanBeClaimed: true } tier)
            return;
        ProxyManager.GetProxy<EventCenterProxy>()?.ClaimConsumptionReward(tier.id, () =>
        {
            tier.status = Claimed;
            if (this.IsAlive())
                ShowStatus();
        });
    }
}
