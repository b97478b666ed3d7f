namespace Game.Inventory.Cells;

/// <summary>A card or an item with a bare count. It hides when there is no such thing.</summary>
public sealed class CommonSimpleItem : Component
{
    public ItemIcon ota_icon = null!;
    public Label lab_count = null!;
    public Card card = null!;
    public ViewObject itemContainer = null!;

    public void SetContent(int type, int id, int count)
    {
        var shown = type == GDS_TYPE.T_CARD ? GDSProxy.Instance.GetCardDeckItemVO(id) : null;
        bool exists = id > 0 && type switch
        {
            GDS_TYPE.T_CARD => shown != null,
            GDS_TYPE.T_ITEM => ItemHelper.GetItemConfig(id) != null,
            _ => type > 0,
        };
        SetActive(exists);
        if (!exists)
            return;

        SetItemType(type);
        if (shown != null)
            card.SetContent(shown, null);
        else if (type == GDS_TYPE.T_ITEM)
            ota_icon.ShowItem(id);
        lab_count.Text = Utils.IntToString(count);
    }

    public void SetItemType(int type)
    {
        card.lb_num?.SetActive(false);
        itemContainer.Active = type == GDS_TYPE.T_ITEM;
        card.SetActive(type == GDS_TYPE.T_CARD);
    }
}
