namespace Game.Events.Forests;

/// <summary>The party on its way: how long it still takes, and what it has found.</summary>
public sealed class MagicForestExploreView : BaseView
{
    public CountDown m_TimeCounter = null!;
    public Label m_exploreStatusLabel = null!;
    public Table rewardsRoot = null!;
    public CommonReward m_rewardItemPrefab = null!;
    public TotalListView m_totalRewardsView = null!;
    public ViewObject walking = null!;
    public ViewObject arrived = null!;

    /// <summary>The party has come back while the player was looking on.</summary>
    [SetByCode, NotCopied] public Action? Returned;

    public void SetContent(ForestExploreVO exploration)
    {
        long left = Math.Max(0, exploration.FinishedTime - ApplicationProxy.GameTime);
        ShowStatus(isFinished: left == 0);
        m_TimeCounter.lab_text!.Text = Utils.ts2HMS(0);
        m_TimeCounter.SetCountDown(left, _ =>
        {
            ShowStatus(isFinished: true);
            if (left > 0)
                Returned?.Invoke();
        });
        ShowFinds(exploration.BaseItemRewards);
    }

    public void ShowTotalRewardsView(List<BaseItemVO> finds)
    {
        m_totalRewardsView.ConfirmHandler = m_totalRewardsView.CloseView;
        m_totalRewardsView.SetContent(ItemHelper.MergeBaseItemArray(finds));
    }

    private void ShowStatus(bool isFinished)
    {
        m_exploreStatusLabel.Text = DataStr.getString(isFinished ? "enchanted_forest.description.19" : "enchanted_forest.description.18");
        walking.Active = !isFinished;
        arrived.Active = isFinished;
    }

    private void ShowFinds(List<BaseItemVO> finds)
    {
        rewardsRoot.Object.DestroyChildren();
        foreach (var find in finds)
        {
            var row = Utils.AddChild(rewardsRoot.Object, m_rewardItemPrefab);
            row.SetItem(find);
            row.name!.SetActive(true);
            row.name.Text = DataStr.getString("enchanted_forest.description.17", ItemHelper.GetItemName(find.type, find.subtype), find.count);
        }

        rewardsRoot.Reposition();
    }
}
