namespace Game.Cards.Grids;

/// <summary>
/// A tile of the card grid. A tap asks the screen what to do; a drag that begins sideways pulls the card out, and one that
/// begins up or down turns the pages.
/// </summary>
public partial class UICardPageItem : PageTile<UICardPageItemVO>
{
    private static readonly Color Shade = new(0.64f, 0.62f, 0.7f);

    public Card card = null!;

    /// <summary>Shown where no card is.</summary>
    public ViewObject? backGround;

    /// <summary>Shown on marked cards.</summary>
    public ViewObject? markButton;

    public ViewObject? lockSymbol;

    /// <summary>Shows that the card is in a party.</summary>
    public ViewObject? partySymbol;

    /// <summary>The red point.</summary>
    public ViewObject? SpriteRedObj;

    /// <summary>By default the one on the tile itself.</summary>
    public CheckBox? checkBox;

    [SetByCode] public UICardPage cardPage = null!;

    /// <summary>Hears of the tile's mark each time it is set.</summary>
    public Action<bool>? OnMarked;

    private UICardPageItemVO? data;
    [Copied] private bool enablePartySymbol = true;

    /// <summary>When the card will be unlocked; 0 for one that isn't being unlocked.</summary>
    private float refreshSymbolTime;

    [SetByCode, NotCopied]
    public virtual bool IsMarked
    {
        get => data is { isMarked: true };
        set
        {
            if (data != null)
                data.isMarked = value;
            if (markButton != null)
                markButton.Active = value;
            UpdateShade();
            OnMarked?.Invoke(value);
        }
    }

    public UICardPageItemVO? GetData() => data;

    public DeckItemVO? GetInnerData() => data?.data;

    public void setEnablePartySymbol(bool value) => enablePartySymbol = value;

    public override void SetContent(UICardPageItemVO? dataVo, bool needSetCard)
    {
        // A drag of the pages goes on while they fill.
        if (CursorItem != null && dataVo?.data != data?.data)
            CancelDrag();
        data = dataVo;
        card.SetActive(dataVo != null);
        if (backGround != null)
            backGround.Active = dataVo == null;
        if (dataVo != null)
        {
            card.IsGrayCard = dataVo.IsGray;
            if (needSetCard)
                card.SetDecorator(dataVo.data);
        }

        IsMarked = dataVo is { isMarked: true };
        if (checkBox != null)
        {
            checkBox.On = dataVo != null;
            checkBox.SetSilently(dataVo != null && (IsMarked || dataVo == cardPage.currentFocusPageItem));
        }

        RefreshSymbols();
        if (SpriteRedObj != null)
            SpriteRedObj.Active = dataVo is { ShowRedPoint: true };
    }

    public override void OnCreatedReset()
    {
        checkBox ??= Get<CheckBox>();
        base.OnCreatedReset();
    }

    /// <summary>Shows whether the card is locked or in a party.</summary>
    public void RefreshSymbols()
    {
        var shown = CardBrowserMediator.canToogleLockCard ? GetInnerData() : null;
        bool isLocked = shown is { IsLocked: true };
        if (lockSymbol != null)
            lockSymbol.Active = isLocked;
        if (partySymbol != null)
            partySymbol.Active = !isLocked && enablePartySymbol && shown is { IsParted: true };
        refreshSymbolTime = shown is { IsUnlocking: true } ? shown.fixed_time + shown.unlock_countdown : 0;
        UpdateShade();
    }

    /// <summary>Asks for a mark.</summary>
    /// <param name="bTriggeredByMyself">The screen may refuse it.</param>
    public void Mark(bool bDesiredMark, bool bTriggeredByMyself)
    {
        if (!cardPage.isShowMarkButton)
            return;
        if (bTriggeredByMyself && cardPage.markCardHandler is { } ask && ask(this, bDesiredMark).errorId != PageEventHandlerResultId.MARK)
            return;
        IsMarked = bDesiredMark;
        cardPage.markCardNatification?.Invoke(this, bDesiredMark);
    }

    /// <summary>The tile's check box was switched. Its view file says so by method="DealMarkEvent".</summary>
    public void DealMarkEvent(bool bMark)
    {
        Mark(!IsMarked, true);
        if (!cardPage.enableClickAndDrag)
            return;
        IsMarked = bMark;
        listenerMarkHandler?.Invoke(data, checkBox);
        if (bMark)
            cardPage.currentFocusPageItem = data;
        else if (cardPage.currentFocusPageItem == data)
            cardPage.currentFocusPageItem = null;
    }

    protected override void OnClick()
    {
        base.OnClick();
        if (IsForDragsOnly)
            return;
        if (IsMarked && cardPage.tapUnmarks)
        {
            Mark(false, true);
            return;
        }

        if (cardPage.clickHandler == null || data == null || IsMarked)
            return;
        var result = cardPage.clickHandler(this);
        if (result.errorId == PageEventHandlerResultId.MARK)
            Mark(bool.TryParse($"{result.arguments?.data}", out bool isMarked) && isMarked, true);
        else if (result.errorId == PageEventHandlerResultId.SHOWINFO)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, data.data);
    }

    protected override void Frame()
    {
        base.Frame();
        if (refreshSymbolTime > 0 && Clock.RealTime >= refreshSymbolTime)
            RefreshSymbols();
    }

    private static void TellRefusal(PageEventHandlerResult result)
    {
        string reason = UICardPage.GetErrorStr(result.arguments?.data as ECardPageErrorType? ?? ECardPageErrorType.DEFAULT);
        ConfirmationExtension.TellText(reason);
    }

    private void UpdateShade()
    {
        bool isTaken = IsMarked || lockSymbol is { Active: true } || partySymbol is { Active: true };
        if (card.image != null)
            card.image.Color = (isTaken ? Shade : Color.White).WithAlpha(card.image.Alpha);
    }
}
