namespace Game.Vip.Boxes;

/// <summary>Shows what lies in a box, draws from it and fills it anew.</summary>
[StartupMediator(3, ApplicationFacade.MODULE_BOX_GACHA)]
public sealed class BoxGachaMediator(BoxGachaDialog view) : ModuleMediator("BoxGachaMediator", view)
{
    private static GachaProxy Summons => ProxyManager.GetProxy<GachaProxy>()!;

    public override string GetModuleName() => ApplicationFacade.MODULE_BOX_GACHA;

    public override void OnRegister() => view.btnSummon.clickHandler = Draw;

    public override void OnModuleSwitchedIn() => view.ShowOffer();

    [Hears(ApplicationFacade.SHOW_BOX_GACHA)]
    private void Open(BoxGachaRewardVO box)
    {
        Push();
        view.SetContent(box);
    }

    private void Draw(GachaItemVO offer)
    {
        Pop();
        Summons.DoBoxGacha(offer.gachaId);
    }

    [Hears(ApplicationFacade.BOX_GACHA_RESET_GACHA)]
    private void AskToReset(GachaItemVO? chosen)
    {
        if ((chosen ?? view.Offer) is not { } offer)
            return;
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
