namespace Game.Shop.Payments;

/// <summary>The gems and offers for money, as a tab of the billboard: offers above, plain packages below, and the chosen one beside them.</summary>
public sealed class PaymentPanelView : Component, IRefreshView
{
    public const string AC_BUY = "payment_ac_buy";
    public const string AC_CLOSE_DLG = "payment_close_dialog";
    public const string AC_VIP_DETAIL = "payment_vip_detail";

    private const int PerLineItemCount = 3;
    private const float LineHeight = 270;
    private const float TableLeft = -250;
    private const float ReselectSeconds = 0.05f;

    public PaymentItem itemPrefab = null!;
    public ScrollPanel shelves = null!;
    public Grid offerRoot = null!;
    public Grid payoutRoot = null!;

    /// <summary>Holds <see cref="payoutRoot"/>; its place is the table's top left corner.</summary>
    public ViewObject payoutTable = null!;

    public ViewObject splitLine = null!;
    public PaymentDetailView detailView = null!;
    public ViewObject buyHighlight = null!;
    public CouponReward couponReward = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private readonly List<PaymentItem> items = [];
    private float contentTime;

    public IReadOnlyList<PaymentItem> Items => items;

    public PaymentItem? ActiveItem { get; private set; }

    /// <summary>The packages in the order of their rows. The reply stays as it is, for special offers look up hidden packages in it.</summary>
    public static List<Payout> RowsOf(PayoutVO reply)
    {
        var plain = reply.result?.packages?.ConvertAll(package => package.Copy()) ?? [];
        plain.ForEach(package => (package.offerId, package.offers) = (null, null));
        if ((plain.Find(package => package.IsMonthItem) ?? plain.FirstOrDefault()) is not { } monthly)
            return [];
        plain.Remove(monthly);
        monthly.offers = new Offer { purchaseLeftTimes = -1 };

        var offers = (reply.offers ?? [])
            .SelectMany(offer => offer.package ?? [], (offer, id) => plain.Find(package => package.gemsId == id)?.Copy(offer))
            .OfType<Payout>();
        return [.. offers.Prepend(monthly).OrderBy(row => row.showPriority), .. plain.Where(row => row.state != 0).OrderBy(row => row.showPriority)];
    }

    public void SetContent(PayoutVO payouts)
    {
        contentTime = Clock.RealTime;
        items.ForEach(item => item.Object.Destroy());
        items.Clear();
        foreach (var package in RowsOf(payouts))
        {
            var item = itemPrefab.Copy(package.offers != null ? offerRoot.Object : payoutRoot.Object);
            item.Object.Name = "BuyGems_" + Utils.IntToString(package.gemsId);
            item.SetContent(package);
            item.Clicked += Select;
            items.Add(item);
        }

        Arrange();
        Select(items.Find(item => item.Object.Name == PaymentProxy.focusId) ?? items.FirstOrDefault());
        PaymentProxy.focusId = "";
        shelves.ResetPosition();
    }

    /// <summary>Takes over the packages' new descriptions, and leaves the rows as they are.</summary>
    public void DescribeAgain(PayoutVO payouts)
    {
        var rows = RowsOf(payouts);
        foreach (var package in items.Select(item => item.payoutData).OfType<Payout>())
        {
            var row = rows.Find(row => row.gemsId == package.gemsId && row.offers?.offerId == package.offers?.offerId);
            package.description = row?.description ?? package.description;
        }

        Select(ActiveItem);
    }

    public void UpdatePrice(List<ZPayProduct> products)
    {
        foreach (var item in items)
        {
            if (products.Find(product => product.productIdentifier == item.payoutData?.itunes_productid) is { } product)
                item.SetProduct(product);
        }
    }

    public void BuyGemsSucceeded(string productId)
    {
        if (ActiveItem?.payoutData is not { offers: { } offer } package || package.itunes_productid != productId)
            return;
        if (offer.purchaseLeftTimes > 0)
            offer.purchaseLeftTimes--;
        if (offer.purchaseLeftTimes == 0)
            Remove(offer);
        Select(ActiveItem ?? items.FirstOrDefault());

        int[] cards = [.. (offer.rewards ?? []).Where(reward => reward.ItemType == GDS_TYPE.T_CARD).SelectMany(card =>
            Enumerable.Repeat(card.ItemId, card.count))];
        if (cards.Length > 0)
            couponReward.Then(() => GachaSummaryExtension.ShowGachaSummary(cards));
    }

    public void Refresh()
    {
        Select(ActiveItem);
        items.ForEach(item => item.ShowPicture());
    }

    public void OnBuyClick()
    {
        buyHighlight.Active = false;
        if (ActiveItem == null)
            return;
        actionHandler?.handleAction(AC_BUY, ActiveItem, this);
        EventAnalyticsCommonEvent.EventAnalyticsCommonEventCallCS("CreateOrUpdateIap", new() { ["item"] = ActiveItem, ["update"] = false });
    }

    /// <summary>Leads back to the screen where the gems were wanted, while the billboard itself closes to the home screen.</summary>
    public void OnCloseClick() => actionHandler?.handleAction(AC_CLOSE_DLG, null, this);

    public void OnClickVipPopup() => actionHandler?.handleAction(AC_VIP_DETAIL, null, this);

    protected override void Created() => detailView.TimeUp += ActiveItemTimeUp;

    protected override void Disabled() => couponReward.SetActive(false);

    private void Select(PaymentItem? chosen)
    {
        ActiveItem = chosen;
        items.ForEach(item => item.highlight.Active = item == chosen);
        buyHighlight.Active = chosen != null;
        detailView.SetActive(chosen != null);
        if (chosen?.payoutData is { } package)
            detailView.SetContent(package, Clock.RealTime - contentTime);
    }

    private void Arrange()
    {
        int lines = (items.Count(item => item.payoutData?.offers != null) + PerLineItemCount - 1) / PerLineItemCount;
        splitLine.Active = lines > 0;
        splitLine.LocalPosition = new Vector3(0, -LineHeight * lines, 0);
        payoutTable.LocalPosition = new Vector3(TableLeft, -LineHeight * lines, 0);
        offerRoot.Reposition();
        payoutRoot.Reposition();
    }

    private void Remove(Offer offer)
    {
        foreach (var item in items.FindAll(item => item.payoutData?.offers == offer))
        {
            items.Remove(item);
            item.Object.Destroy();
        }

        ActiveItem = ActiveItem.OrNone();
        Arrange();
    }

    private void ActiveItemTimeUp()
    {
        if (ActiveItem?.payoutData?.offers is not { } offer)
            return;
        Remove(offer);
        CallLater(() => Select(ActiveItem ?? items.FirstOrDefault()), ReselectSeconds);
    }
}
