namespace Game.Inventory.GiftBoxes;

/// <summary>What came out of a chest of the backpack. Its owner shows the mask behind it.</summary>
public sealed class ChestRewardsDialog : Component
{
    public ItemIcon IconTex = null!;
    public Label NameLabel = null!;
    public ChestRewardsItem ChestRewardsItemPrefab = null!;
    public Table scrollParent = null!;

    [SetByCode, NotCopied] public Action? onOKClick;

    public void SetContent(int chestId, IEnumerable<RewardBaseVO> rewards)
    {
        IconTex.ShowItem(chestId);
        NameLabel.Text = ItemHelper.GetItemName(GDS_TYPE.T_ITEM, chestId);
        ChestRewardsItemPrefab.FillList(scrollParent, rewards);
    }

    public void OnOKClicked()
    {
        onOKClick?.Invoke();
        SetActive(false);
    }
}
