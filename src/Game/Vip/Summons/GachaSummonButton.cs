namespace Game.Vip.Summons;

/// <summary>Shows what a press costs. A press summons, opens the gem shop or says what is missing.</summary>
public sealed class GachaSummonButton : Component
{
    /// <summary>A slot for each kind of cost; kinds beyond the slots are paid but not shown.</summary>
    public List<Sprite> costIcon = [];
    public List<Label> costAmount = [];

    /// <summary>Stands in for the icon of a slot whose cost is an item without a sprite.</summary>
    public ItemIcon? textureIcon;

    /// <summary>Missing where the view hears the press itself.</summary>
    public ViewObject? button;

    public Action<GachaItemVO>? clickHandler;

    /// <summary>The player has too few gems: a press opens the gem shop.</summary>
    public bool openPayment;

    /// <summary>Only gems are missing, if anything.</summary>
    public bool canDo;

    private GachaItemVO? data;
    private Action? doNotResetPositionAction;
    private string currentPayType = "";

    /// <summary>Without an offer nothing changes.</summary>
    public void SetContent(GachaItemVO? offer)
    {
        if (offer == null)
            return;

        data = offer;
        var tally = SummonCost.Tally(offer, type => PlayerInfoProxy.Instance?.GetResourceByName(type) ?? 0);
        openPayment = tally.Exists(cost => cost.IsShort && cost.IsGems);
        canDo = !tally.Exists(cost => cost.IsShort && !cost.IsGems);
        SetCostInfo(tally);
    }

    /// <param name="action">Hears of every press, whatever comes of it.</param>
    public void setDoNotResetPositionAction(Action? action) => doNotResetPositionAction = action;

    protected override void Created() => this.FollowMeans(() => SetContent(data));

    protected override void FirstShown()
    {
        if (button != null)
            TouchEvents.Of(button).Click = _ => OnButtonClickCallBack();
    }

    private void SetCostInfo(List<SummonCost> tally)
    {
        textureIcon?.SetActive(false);
        for (int slot = 0; slot < costAmount.Count; slot++)
        {
            costIcon[slot].SetActive(false);
            costAmount[slot].SetActive(false);
            if (tally.ElementAtOrDefault(slot) is not { Total: > 0 } cost)
                continue;
            cost.Show(costIcon[slot], costAmount[slot], textureIcon);
            currentPayType = cost.Kind;
        }
    }

    private void OnButtonClickCallBack()
    {
        doNotResetPositionAction?.Invoke();
        if (!canDo)
            ApplicationFacade.Instance.SendNotification(GachaPanelMediator.NOT_ENOUGH_COST, currentPayType);
        else if (openPayment)
            ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
        else if (data is { } offer)
            clickHandler?.Invoke(offer);
    }
}
