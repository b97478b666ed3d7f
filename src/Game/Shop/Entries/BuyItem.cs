namespace Game.Shop.Entries;

/// <summary>What a shop's row wants to buy; the body of "buy_item".</summary>
public sealed record BuyItem(ShopVO shopVo, int buyCount);
