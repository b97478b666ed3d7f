namespace Game.Events.Festivals;

[StartupMediator(135, ApplicationFacade.MODULE_CHRISTMAS)]
public sealed class ChristmasMediator(ChristmasView view) : FestivalBoardMediator("ChristmasMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CHRISTMAS;

    protected override void LoadAgain() => Festival.RequestChristmas();

    [Hears(ApplicationFacade.MODULE_CHRISTMAS)]
    private void ShowBoard(FestivalInfoVO info) => Open(info);

    [Hears(ApplicationFacade.MODULE_CHRISTMAS_REFRESH_REQ)]
    private void BuyNewCards()
    {
        if (mInnerInfo is not { } board || CanPay(board, board.refreshItemCost, board.refreshCostGems))
            Festival.RefreshChristmas();
    }

    [Hears(ApplicationFacade.MODULE_CHRISTMAS_REFRESH_REP)]
    private void ShowNewCards(FestivalInfoVO info)
    {
        if (mInnerInfo is not { } board)
            return;
        (board.curStep, board.curStar7Pos) = (info.step, info.star7Pos);
        view.DealNewCards(info);
    }

    [Hears(ApplicationFacade.MODULE_CHRISTMAS_FLIP_REQ)]
    private void BuyFlip(int tile)
    {
        if (mInnerInfo is not { } board || !CanPay(board, board.itemCost, board.gemCost))
            return;
        board.burnLock = true;
        Festival.FlipChristmasItem(tile, failed: () => board.burnLock = false);
    }

    [Hears(ApplicationFacade.MODULE_CHRISTMAS_FLIP_REP)]
    private void ShowFlip(FestivalFlipVO flip)
    {
        if (mInnerInfo is not { } board)
            return;
        Flip(flip);
        int nextStep = flip.card == null ? flip.step : flip.step + 1;
        if (flip.burnState != board.curBurnState)
            view.FlipRewardContent(flip.burnState ? flip.step : nextStep, flip.cardsInfo);
        board.SetBurn(flip.burnState, flip.burnScore);
        board.curStep = nextStep;
    }

    [Hears(ApplicationFacade.MODULE_CHRISTMAS_HELP)]
    private void Explain() => ShowHelp();

    [Hears(ApplicationFacade.MODULE_CHRISTMAS_BACK)]
    private void Leave() => GoHome();

    /// <summary>The festival's items come first, and gems once they are used up.</summary>
    private bool CanPay(FestivalInfoVO board, int items, int gems) => ItemProxy.IsItemEnough(board.costItemId, items, showBuy: false) || CanPay(gems);
}
