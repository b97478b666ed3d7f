namespace Game.Inventory.Cells;

/// <summary>A reward as icon, name and amount, without a cell around it.</summary>
public class ItemObj : Component
{
    public ItemIcon image = null!;
    public Label? l_name;
    public Label? l_num;

    public void SetContent(RewardBaseVO reward)
    {
        image.Show(reward);
        l_name?.Text = reward.GetCardDeckItemVO()?.Name ?? reward.fix_name ?? "";
        l_num?.Text = CommonReward.Amount(reward.count);
    }

    public void Clean() => image.Clear();
}
