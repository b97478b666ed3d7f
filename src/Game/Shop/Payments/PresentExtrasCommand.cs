namespace Game.Shop.Payments;

/// <summary>Presents what came on top of the gems of a purchase. The gem shop has a dialog of its own for that.</summary>
[CommandFor(27, ApplicationFacade.PAYMENT_SHOW_COUPON_REWARDS)]
public sealed class PresentExtrasCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is not List<QuestRewardNewVO> extras || World.FindComponent<PaymentPanelView>() != null)
            return;
        var gift = QuestRewardsUtility.Instance.ConvertToRewardVO(extras);
        GiftVO.GetGiftVO(DataStr.getString("cardBingo.hint.cardClaim"), gift).Show("payment.coupon.title");
    }
}
