namespace Game.Decks.Profiles;

/// <summary>Sells room for one more saved party.</summary>
public sealed class DeckOptionPromote : Component
{
    public Sprite sp_gold = null!;
    public Label lb_num = null!;
    public PictureButton btnBuy = null!;

    private static DeckOptionCost? Price => DeckProxy.deckProfile?.NextSlotCost;

    public void OnAddClick()
    {
        if (Price is { IsAffordable: true })
        {
            SetActive(false);
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.COMMAND_BUY_DECK_PROFILE);
        }
        else if (Price is { IsGems: true })
        {
            ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
        }
    }

    public void OnCloseClick() => SetActive(false);

    protected override void Created() => this.FollowMeans(ShowPrice);

    /// <summary>The next place may have another price.</summary>
    protected override void Enabled() => ShowPrice();

    private void ShowPrice()
    {
        Price?.Show(sp_gold, lb_num);
        // Gems that are lacking can be bought.
        btnBuy.isEnabled = Price is { IsGems: true } or { IsAffordable: true };
    }
}
