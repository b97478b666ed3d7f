namespace Game.Shop.Payments;

/// <summary>Starts purchases. The billboard registers it with its tab; it is never on the module stack itself.</summary>
public sealed class PaymentPanelMediator(PaymentPanelView view) : ModuleMediator("PaymentPanelMediator", view), IActionHandler
{
    private const string VipPicture = "trigger_gem_detail";

    /// <summary>Hands a package to the store. It needs no gem shop, for offers are sold before the player has seen that.</summary>
    public static void OnBuyByPayout(Payout? package)
    {
        if (package == null)
            return;
        if (package.IsMonthItem && PlayerInfoProxy.Instance?.CanBuyMonthVIP() != true)
        {
            ConfirmationExtension.Tell("mc.cannotbuy");
            return;
        }

        MainContainer.ShowConnecting(true);
        ZPayMgr.AddPayment(
            package.itunes_productid ?? "", 1, PaymentProxy.payoutResponse?.result?.externalTrkid ?? "", Utils.IntToString(package.payoutid));
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_PAYMENT;

    public override void OnRegister()
    {
        base.OnRegister();
        view.actionHandler = this;
    }

    public void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == PaymentPanelView.AC_BUY && data is PaymentItem { storeData: { } product })
            OnBuyByPayout(PaymentProxy.payoutResponse?.PayoutByProductId(product.productIdentifier));
        else if (actionName == PaymentPanelView.AC_CLOSE_DLG)
            SendNotification(ApplicationFacade.POP_MODULE_STACK, true);
        else if (actionName == PaymentPanelView.AC_VIP_DETAIL)
            SendNotification(ApplicationFacade.SHOW_OTA_TEXTURE_DIALOG, new OTATextureDialogVO { textureName = VipPicture });
    }

    [Hears(ApplicationFacade.MODULE_PAYMENT)]
    private void ShowPrices(List<ZPayProduct> products)
    {
        if (products.Count > 0)
            view.UpdatePrice(products);
    }

    [Hears(ApplicationFacade.PAYMENT_UPDATE_GEMS)]
    private void SoundGems() => SoundHelper.PlaySFX(SoundName.ON_BUYGEM1);

    [Hears(ApplicationFacade.PAYMENT_SHOW_CARD)]
    private void RevealCards(object? cards) => SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, cards);

    [Hears(ApplicationFacade.PAYMENT_SHOW_COUPON_REWARDS)]
    private void ShowCouponRewards(List<QuestRewardNewVO> rewards)
    {
        if (view.Object.Shown)
            view.couponReward.show(rewards);
    }

    [Hears(ApplicationFacade.PAYMENT_BUY_GEMS_SUCCESSED)]
    private void ShowPurchase(string productId)
    {
        if (!view.Object.Shown)
            return;
        view.BuyGemsSucceeded(productId);
        // The first purchase ends what is promised for it.
        ProxyManager.GetProxy<PaymentProxy>()?.Payouts(DescribeAgain);
    }

    private void DescribeAgain(PayoutVO reply)
    {
        if (view.Object.Shown)
            view.DescribeAgain(reply);
    }
}
