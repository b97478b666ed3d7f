namespace Game.Inventory.GiftBoxes;

/// <summary>A line for one thing: its picture, its name and how many.</summary>
public class ChestRewardsItem : Component
{
    public ItemIcon itemIcon = null!;
    public Label itemName = null!;
    public Label itemCount = null!;

    public void SetContent(RewardBaseVO reward)
    {
        itemIcon.Show(reward);
        itemName.Text = reward.GetCardDeckItemVO()?.Name ?? reward.fix_name ?? "";
        itemCount.Text = "x " + Utils.IntToString(reward.count);
    }

    /// <summary>Fills a list with a copy of this template for each reward.</summary>
    public void FillList(Table list, IEnumerable<RewardBaseVO> rewards)
    {
        list.Object.DestroyChildren();
        foreach (var reward in rewards)
            Utils.AddChild(list.Object, this).SetContent(reward);
        list.Reposition();
        list.GetInParents<ScrollPanel>()?.ResetPosition();
    }
}
