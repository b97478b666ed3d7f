namespace Game.Vip.Ladder;

/// <summary>A pack of VIP time with its price, or with how many of it the player owns.</summary>
public sealed class VIPPack : Component
{
    public ItemIcon OTAIcon = null!;
    public Label Name = null!;
    public Label PriceLabel = null!;
    public Sprite Currency = null!;
    public ViewObject Highlight = null!;

    public int ID { get; private set; }

    /// <summary>In gems; negative for a pack that is owned, and as long as the server has given none.</summary>
    public int Price { get; private set; } = -1;

    public bool IsOwned => Price < 0;

    public string Description { get; private set; } = "";

    public bool IsValid { get; private set; }

    public void SetContent(ItemVO item)
    {
        item.FixData();
        (ID, Price) = (item.itemId, item.GetPriceNormal());
        IsValid = !IsOwned || item.itemCount > 0;
        PriceLabel.Text = Utils.IntToString(IsOwned ? item.itemCount : Price);
        Currency.SpriteName = IsOwned ? "menu_bag" : Player.Currency.Gems.Icon;
        Name.Text = Names.OfItem(ID);
        Description = DataStr.getString("item.desc." + Utils.IntToString(ID));
        OTAIcon.ShowItem(ID);
    }

    public void SetConsumed() => (PriceLabel.Text, IsValid) = ("0", false);

    private void OnClick() => GetInParents<VIPPackContainer>()?.OnSelected(this);
}
