namespace Game.Shop.Payments;

/// <summary>The gems and offers for money, as a tab of the billboard.</summary>
public partial class PaymentPanelView : Component, IRefreshView
{
    public void SetContent(PayoutVO payouts) { }

    public void Refresh() { }
}
