namespace Game.Shop.Payments;

/// <summary>Starts purchases. The billboard registers it with its tab; it is never on the module stack itself.</summary>
public class PaymentPanelMediator(PaymentPanelView view) : ModuleMediator("PaymentPanelMediator", view), IActionHandler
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
        ZPayMgr.AddPayment(package.itunes_productid ?? "", 1, PaymentProxy.payoutResponse?.result?.externalTrkid ?? "", Utils.IntToString(package.payoutid));
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_PAYMENT;

    public override void OnRegister()
    {
        base.OnRegister();
        view.actionHandler = this;
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_PAYMENT, ApplicationFacade.PAYMENT_UPDATE_GEMS, ApplicationFacade.PAYMENT_SHOW_CARD,
        ApplicationFacade.PAYMENT_SHOW_COUPON_REWARDS, ApplicationFacade.PAYMENT_BUY_GEMS_SUCCESSED,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_PAYMENT, List<ZPayProduct> { Count: > 0 } products):
                view.UpdatePrice(products);
                break;
            case (ApplicationFacade.PAYMENT_UPDATE_GEMS, _):
                SoundHelper.PlaySFX(SoundName.ON_BUYGEM1);
                break;
            case (ApplicationFacade.PAYMENT_SHOW_CARD, var cards):
                SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, cards);
                break;
            case (ApplicationFacade.PAYMENT_SHOW_COUPON_REWARDS, List<QuestRewardNewVO> rewards) when view.Object.Shown:
                view.couponReward.show(rewards);
                break;
            case (ApplicationFacade.PAYMENT_BUY_GEMS_SUCCESSED, string productId) when view.Object.Shown:
                view.BuyGemsSucceeded(productId);
                break;
        }
    }

    public void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == PaymentPanelView.AC_BUY && data is PaymentItem { storeData: { } product })
            OnBuyByPayout(PaymentProxy.payoutResponse?.PayoutByProductId(product.productIdentifier));
        else if (actionName == PaymentPanelView.AC_VIP_DETAIL)
            SendNotification(ApplicationFacade.SHOW_OTA_TEXTURE_DIALOG, new OTATextureDialogVO { textureName = VipPicture });
    }
}
