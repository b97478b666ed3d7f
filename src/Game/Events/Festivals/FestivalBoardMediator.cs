namespace Game.Events.Festivals;

/// <summary>Base of both boards' mediators. It carries a round over the reveal of its card.</summary>
public abstract class FestivalBoardMediator(string name, FestivalBoardView board) : GameModuleMediator(name, board)
{
    protected FestivalInfoVO? mInnerInfo;

    private FestivalFlipVO? mInnerFlip;
    private bool focusNext;

    protected static FestivalProxy Festival => FestivalProxy.Instance!;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        if (focusNext && mInnerFlip != null)
            board.FocusNextReward(mInnerFlip);
        focusNext = false;
    }

    public override void OnModuleReturned(string lastModuleName) => focusNext = lastModuleName == ApplicationFacade.MODULE_GET_NEW_CARD;

    protected void Open(FestivalInfoVO info)
    {
        mInnerInfo = info;
        if (!isActive)
            Push();
        board.SetContent(info);
    }

    protected void Flip(FestivalFlipVO flip)
    {
        mInnerFlip = flip;
        board.FlipItems(flip);
    }

    /// <summary>Opens the gem shop for a player who has fewer than these. An unknown price is left to the server.</summary>
    protected bool CanPay(int? gems)
    {
        bool isShort = inforProxy?.GetResourceByName("gems") < gems;
        if (isShort)
            SendNotification(ApplicationFacade.MODULE_BUY_GEMS);
        return !isShort;
    }

    protected void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.FESTIVAL);

    protected void GoHome() => board.OnClickHomeBtn();
}
