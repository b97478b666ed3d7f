namespace Game.Events.Festivals;

[StartupMediator(135, MODULE)]
public sealed class ChristmasMediator(ChristmasView view) : FestivalBoardMediator("ChristmasMediator", view)
{
    public const string MODULE = "module_christmas";
    public const string REFRESH_REQ = "module_christmas_refresh_req";
    public const string REFRESH_REP = "module_christmas_refresh_rep";
    public const string FLIP_REQ = "module_christmas_flip_req";
    public const string FLIP_REP = "module_christmas_flip_rep";
    public const string HELP = "module_christmas_help";
    public const string BACK = "module_christmas_back";

    public override string GetModuleName() => MODULE;

    protected override void LoadAgain() => Festival.RequestChristmas();

    [Hears(MODULE)]
    private void ShowBoard(FestivalInfoVO info) => Open(info);

    [Hears(REFRESH_REQ)]
    private void BuyNewCards()
    {
        if (mInnerInfo is not { } board || CanPay(board, board.refreshItemCost, board.refreshCostGems))
            Festival.RefreshChristmas();
    }

    [Hears(REFRESH_REP)]
    private void ShowNewCards(FestivalInfoVO info)
    {
        if (mInnerInfo is not { } board)
            return;
        (board.curStep, board.curStar7Pos) = (info.step, info.star7Pos);
        view.DealNewCards(info);
    }

    [Hears(FLIP_REQ)]
    private void BuyFlip(int tile)
    {
        if (mInnerInfo is not { } board || !CanPay(board, board.itemCost, board.gemCost))
            return;
        board.burnLock = true;
        Festival.FlipChristmasItem(tile, failed: () => board.burnLock = false);
    }

    [Hears(FLIP_REP)]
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

    [Hears(HELP)]
    private void Explain() => ShowHelp();

    [Hears(BACK)]
    private void Leave() => GoHome();

    /// <summary>The festival's items come first, and gems once they are used up.</summary>
    private bool CanPay(FestivalInfoVO board, int items, int gems) => ItemProxy.IsItemEnough(board.costItemId, items, showBuy: false) || CanPay(gems);
}
