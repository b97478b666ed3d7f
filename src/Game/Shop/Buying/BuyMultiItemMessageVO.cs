namespace Game.Shop.Buying;

/// <summary>Offers the player to buy some of an item; the body of "show_buy_multi_item".</summary>
public sealed class BuyMultiItemMessageVO(int itemId, int defaultBuyCount = 1, string onBuyCallbackNotify = ApplicationFacade.BUY_ITEM_OK)
{
    public int itemId = itemId;
    public int defaultBuyCount = defaultBuyCount;

    /// <summary>A line of the caller's own.</summary>
    public string? showMessage;

    /// <summary>0 for 999.</summary>
    public int maxBuyCount;

    /// <summary>0 for 1.</summary>
    public int minBuyCount;

    /// <summary>When set, gets the chosen count, and the dialog itself buys nothing.</summary>
    public Action<int>? buyEvent;

    /// <summary>Runs after the dialog's own purchase, following <see cref="onBuyCallbackNotify"/>.</summary>
    public Action? BuySuccessEvent;

    public string onBuyCallbackNotify = onBuyCallbackNotify;
}
