namespace Game.Shop.Counters;

/// <summary>A row that gives an item, a card or a piece of equipment for tokens, and no more than the player can pay.</summary>
public sealed class ExchangeShopItem : ShopItem
{
    private static readonly Vector3 PreviewOffset = new(64, 64, 0);

    private int Means => PlayerInfoProxy.Instance?.GetResourceByItemCost(shopVO?.itemCost) ?? 0;

    protected override void Created()
    {
        base.Created();
        TouchEvents.Of(cell.Object).Click = _ => Preview();
    }

    protected override bool CanPay(int count) => shopVO == null || Means >= shopVO.GetTotalPrice(count);

    protected override void ShowGoods(ShopVO entry)
    {
        var exchange = (ExchangeItemVO)entry;
        var goods = exchange.GetSimpleShopVO();
        cell.SetContentCustomly(goods.itemType, goods.itemId, exchange.reward?.count ?? 1);
        if (exchange.equip != null)
            cell.SetStar(false, exchange.equip.star, StarType.Equipment);
        ShowTexts(exchange.card != null ? "card" : "item", exchange.card?.id ?? goods.itemId);
        lb_own.Text = OwnedText(exchange.item is { guild: not 0 }, Means);
        ownCurrency.Show(entry.itemCost);
    }

    private void Preview()
    {
        if (shopVO is ExchangeItemVO { card: { } card })
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER_FROM_EXCHANGE_SHOP, card);
        else if (shopVO is ExchangeItemVO { equip: { } piece })
            EquipmentPreview.ShowPreview(cell.Object, piece, cell.LocalPosition, PreviewOffset, cell.Object);
    }
}
