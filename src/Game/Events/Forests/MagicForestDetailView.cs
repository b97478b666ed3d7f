namespace Game.Events.Forests;

/// <summary>What grows in a forest, the rarest first.</summary>
public sealed class MagicForestDetailView : Component
{
    public Label m_labTitle = null!;
    public Label m_labDescription = null!;
    public CommonReward[] m_rewardsItem = [];
    public Label[] m_labWeight = [];

    public void SetContent(ForestDetailVO forest)
    {
        m_labTitle.Text = DataStr.getString("enchanted_forest.title.0" + Utils.IntToString(forest.forestId));
        m_labDescription.Text = DataStr.getString("enchanted_forest.description.00");
        var materials = ItemHelper.GetBaseItemVos([forest.materialA, forest.materialB, forest.materialC, forest.materialD]) ?? [];
        CommonReward.Fill(m_rewardsItem, [.. materials.OrderBy(material => material.count)]);

        // The counts are chances, which the labels put into words.
        foreach (var cell in m_rewardsItem)
            cell.number?.SetActive(false);
        foreach ((int i, var label) in m_labWeight.Index())
            label.Text = DataStr.getString("enchanted_forest.magnitude.0" + Utils.IntToString(i + 1));
    }
}
