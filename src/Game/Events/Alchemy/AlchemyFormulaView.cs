namespace Game.Events.Alchemy;

/// <summary>A recipe: stock against cost, what comes of it, and how often it has been used.</summary>
public sealed class AlchemyFormulaView : Component
{
    private static readonly Color Lacking = new(1f, 0.36f, 0.32f);

    public CommonReward[] m_resourcesItemView = [];
    public CommonReward[] m_productItemView = [];
    public Label m_timesLabel = null!;
    public PictureButton m_composeButton = null!;

    public event Action<int>? ComposeClick;

    [SetByCode] public int Index { get; set; }

    public void SetContent(AlchemyVO.FormulaVO recipe)
    {
        CommonReward.Fill(m_resourcesItemView, recipe.SourceItems);
        CommonReward.Fill(m_productItemView, recipe.ProductItems);

        var hut = ProxyManager.GetProxy<AlchemyProxy>()!;
        foreach (var (cell, material) in m_resourcesItemView.Zip(recipe.SourceItems))
        {
            int stock = hut.GetPlayerOwnItemCount(material);
            cell.number!.SetActive(true);
            cell.number.Text = $"{Utils.IntToString(stock)} / {Utils.IntToString(material.count)}";
            cell.number.Color = stock < material.count ? Lacking : Color.White;
        }

        m_timesLabel.Text = (Uses("magic_hut.description.01", recipe.dailyTimes, recipe.leftTimes)
            + Uses("magic_hut.description.02", recipe.totalNumber, recipe.leftTotalTimes)).Trim();
        m_composeButton.isEnabled = recipe is { leftTimes: > 0, leftTotalTimes: > 0 }
            && recipe.SourceItems.TrueForAll(material => hut.GetPlayerOwnItemCount(material) >= material.count);
    }

    private static string Uses(string key, int limit, int left) =>
        limit == 0 ? "" : FormattableString.Invariant($" {DataStr.getString(key)}:{limit - left}/{limit}");

    private void OnComposeClick() => ComposeClick?.Invoke(Index);
}
