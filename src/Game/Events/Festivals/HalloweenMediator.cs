namespace Game.Events.Festivals;

[StartupMediator(134, ApplicationFacade.MODULE_HALLOWEEN)]
public sealed class HalloweenMediator(HalloweenView view) : FestivalBoardMediator("HalloweenMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_HALLOWEEN;

    protected override void LoadAgain() => Festival.RequestHalloween();

    [Hears(ApplicationFacade.MODULE_HALLOWEEN)]
    private void ShowBoard(FestivalInfoVO info) => Open(info);

    [Hears(ApplicationFacade.MODULE_HALLOWEEN_REFRESH_REQ)]
    private void BuyNewCards()
    {
        if (CanPay(mInnerInfo?.refreshCostGems))
            Festival.RefreshHalloween();
    }

    [Hears(ApplicationFacade.MODULE_HALLOWEEN_REFRESH_REP)]
    private void ShowNewCards(FestivalInfoVO info) => view.DealNewCards(info);

    [Hears(ApplicationFacade.MODULE_HALLOWEEN_FLIP_REQ)]
    private void BuyFlip(int tile)
    {
        if (CanPay(mInnerInfo?.gemCost))
            Festival.FlipHalloweenItem(tile);
    }

    [Hears(ApplicationFacade.MODULE_HALLOWEEN_FLIP_REP)]
    private void ShowFlip(FestivalFlipVO flip) => Flip(flip);

    [Hears(ApplicationFacade.MODULE_HALLOWEEN_HELP)]
    private void Explain() => ShowHelp();

    [Hears(ApplicationFacade.MODULE_HALLOWEEN_BACK)]
    private void Leave() => GoHome();

    /// <summary>The end of either festival leads home.</summary>
    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void LeaveWhenOver(BaseVO refusal)
    {
        if (refusal.code == ServerErrorCode.FESTIVAL_OUT_OF_TIME)
            GoHome();
    }
}
