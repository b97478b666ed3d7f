namespace Game.Vip.Boxes;

/// <summary>Shows what lies in a box, draws from it and fills it anew.</summary>
[StartupMediator(3, ApplicationFacade.MODULE_BOX_GACHA)]
public class BoxGachaMediator(BoxGachaDialog view) : ModuleMediator("BoxGachaMediator", view)
{
    private static GachaProxy Summons => ProxyManager.GetProxy<GachaProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_BOX_GACHA;

    public override void OnRegister() => view.btnSummon.clickHandler = Draw;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.SHOW_BOX_GACHA, ApplicationFacade.BOX_GACHA_RESET_GACHA];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.SHOW_BOX_GACHA, BoxGachaRewardVO box):
                Push();
                view.SetContent(box);
                break;
            case (ApplicationFacade.BOX_GACHA_RESET_GACHA, GachaItemVO offer):
                AskToReset(offer);
                break;
            case (ApplicationFacade.BOX_GACHA_RESET_GACHA, null) when view.Offer is { } offer:
                AskToReset(offer);
                break;
        }
    }

    public override void OnModuleSwitchedIn() => view.ShowOffer();

    private void Draw(GachaItemVO offer)
    {
        Pop();
        Summons.DoBoxGacha(offer.gachaId);
    }

    private void AskToReset(GachaItemVO offer)
    {
        if (offer.canDoGacha)
            ConfirmationExtension.GetConfirmationVO("boxGacha.reset.resetTips").SetOkClickHandler(Reset).ShowConfirmView();
        else
            Reset();

        void Reset()
        {
            Summons.ResetGacha(offer.gachaId);
            if (isActive)
                Pop();
        }
    }
}
