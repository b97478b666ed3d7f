namespace Game.Vip.Gifts;

public sealed class VIPSwitchTabItem_Gift : VIPSwitchTabItem
{
    public VIPWeeklyGift WeeklyGiftView = null!;
    public VIPMonthlyGift MonthlyGiftView = null!;

    public override void SetContent(object? obj)
    {
        (ContentRoot.Active, InfoRoot.Active) = (true, false);
        if (obj is not VIPGiftPacksVO gifts)
            return;
        WeeklyGiftView.SetContent(gifts.WeeklyPacks);
        MonthlyGiftView.SetContent(gifts.MonthlyPacks);
    }

    protected override void Enter() => VIPProxy.Instance.GetVIPGiftsList();

    protected override void Leave()
    {
        base.Leave();
        WeeklyGiftView.ClearContent();
    }
}
