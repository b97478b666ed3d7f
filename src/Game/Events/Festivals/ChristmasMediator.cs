namespace Game.Events.Festivals;

[StartupMediator(135, MODULE)]
public class ChristmasMediator(ChristmasView view) : FestivalBoardMediator("ChristmasMediator", view)
{
    public const string MODULE = "module_christmas";
    public const string REFRESH_REQ = "module_christmas_refresh_req";
    public const string REFRESH_REP = "module_christmas_refresh_rep";
    public const string FLIP_REQ = "module_christmas_flip_req";
    public const string FLIP_REP = "module_christmas_flip_rep";
    public const string HELP = "module_christmas_help";
    public const string BACK = "module_christmas_back";

    public override string GetModuleName() => MODULE;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), MODULE, REFRESH_REQ, REFRESH_REP, FLIP_REQ, FLIP_REP, HELP, BACK];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body, mInnerInfo)
        {
            case (MODULE, FestivalInfoVO info, _):
                Open(info);
                break;
            case (REFRESH_REQ, _, { } board):
                if (board.itemLeft >= board.refreshItemCost || CanPay(board.refreshCostGems))
                    Festival.RefreshChristmas();
                break;
            case (REFRESH_REP, FestivalInfoVO info, { } board):
                (board.curStep, board.curStar7Pos, board.itemLeft) = (info.step, info.star7Pos, info.itemLeft);
                view.SetRewardContent(info, reset: false);
                break;
            case (FLIP_REQ, int tile, { } board):
                AskToFlip(board, tile);
                break;
            case (FLIP_REP, FestivalFlipVO flip, { } board):
                ShowFlip(board, flip);
                break;
            case (HELP, _, _):
                ShowHelp();
                break;
            case (BACK, _, _):
                GoHome();
                break;
        }
    }

    protected override void OnNewDay() => Festival.RequestChristmas();

    private void AskToFlip(FestivalInfoVO board, int tile)
    {
        if (board.itemLeft < board.itemCost && !CanPay(board.gemCost))
            return;
        board.burnLock = true;
        Festival.FlipChristmasItem(tile, failed: () => board.burnLock = false);
    }

    private void ShowFlip(FestivalInfoVO board, FestivalFlipVO flip)
    {
        Flip(flip);
        int nextStep = flip.card == null ? flip.step : flip.step + 1;
        if (flip.burnState != board.curBurnState)
            view.FlipRewardContent(flip.burnState ? flip.step : nextStep, flip.cardsInfo);
        board.SetBurn(flip.burnState, flip.burnScore);
        (board.curStep, board.itemLeft) = (nextStep, flip.itemLeft);
    }
}
