namespace Game.Decks.Editor;

/// <summary>The screen on which cards go into a party, squad by squad. The feature that opens it has loaded the workspace.</summary>
[StartupMediator(18, ApplicationFacade.MODULE_NEW_DECK_EDITOR)]
public sealed partial class NewDeckEditPanelMediator : ModuleMediator
{
    public const string CLEAN_DECK = "menu_option_deck_editor_clean";

    /// <summary>The way back where only another button saves.</summary>
    public const string BACK_UNSAVED = "menu_option_deck_editor_back_unsaved";

    /// <summary>Set before the game starts, it builds the classic editor in place of this one.</summary>
    public static bool useOldDeckEdit;

    private readonly NewDeckEditPanelView view;

    /// <summary>The sort button opens the sort panel and the combo finder in turns.</summary>
    private bool isShowComboSelector;

    /// <summary>The party was saved on the way to the vault, where the player's cards may change.</summary>
    private bool bToVault;

    public NewDeckEditPanelMediator(NewDeckEditPanelView view)
        : base("NewDeckEditPanelMediator", view)
    {
        this.view = view;
        view.editEndHandler += (_, _) => Close();
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_NEW_DECK_EDITOR;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
        DeckButtons.ShowForEditor(CommonProxyProvider.DeckProxy!.EditMode);
        OfferComboFinder(false);
        CommonProxyProvider.DeckProxy?.GoOnEditing();
    }

    public override void OnModuleSwitchedOut()
    {
        CommonProxyProvider.DeckProxy?.SaveChanges();
        CardBrowser.bCouldNotBeShown = false;
        view.cardPage.CanDragY = true;
        ZfUICursor.SCursorZ = 0;
    }

    public override void OnModulePopup() => view.cardPage.ClearPageContent(clearData: true);

    /// <summary>Back from the vault the cards are fetched again, and the party screen opens with them.</summary>
    public override void OnModuleReturned(string lastModuleName)
    {
        if (!bToVault)
            return;
        bToVault = false;
        // Once the vault has closed, or what lies beneath the party would come on screen and open itself anew above it.
        FPSDisplay.SetTimeout(0, () =>
        {
            Pop([ApplicationFacade.MODULE_NEW_DECK_EDITOR, ApplicationFacade.MODULE_DECK_MANAGER], bShowNext: false);
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_DECK_MANAGER);
        });
    }

    protected override Change LoadsAgainAfter => Change.Choice;

    protected override void LoadAgain()
    {
        if (view.Mode.LendsCards)
            return;
        view.Mode.DropLostCards(() =>
        {
            view.SetInPartiesCards(view.Mode.Parties);
            view.UpdateSquad();
        });
    }

    /// <summary>A VIP has exchanged a card from its profile.</summary>
    [Hears(ApplicationFacade.DO_GACHA_OK)]
    private void TakeExchanged(GachaResultVO result)
    {
        if (!IsOpen || view.Mode.LendsCards)
            return;
        CommonProxyProvider.DeckProxy!.SetCardMap(result.drop?.cardList?.Where(static card => card.gid > 0));
        Miss(Change.Choice);
    }

    [Hears(ApplicationFacade.MODULE_NEW_DECK_EDITOR)]
    private void Open(DeckEditVO edit)
    {
        bToVault = false;
        // Over the party screen the editor goes on with what was begun there.
        var decks = CommonProxyProvider.DeckProxy!;
        if (edit.editMode != decks.EditMode || ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() != ApplicationFacade.MODULE_DECK_MANAGER)
            decks.BeginEditing(edit.editMode);
        view.DeckItemVOs = view.Mode.GetCardInList();
        Push();
        view.SetInPartiesCards(view.Mode.Parties);
        view.SetEditor(edit.editor, edit.locked);
        view.GetOut();
        if (view.Mode.EditsSavedParties && TutorialState.IsRunning)
            DeckLessons.Tell(DeckLessons.EditorShown);
    }

    [Hears(ApplicationConstants.UPDATE_DECK_PANEL_DATA)]
    private void Offer(List<DeckItemVO> cards)
    {
        view.DeckItemVOs = cards;
        view.SetCardPage(keepsPage: true);
    }

    [Hears(ApplicationFacade.MENU_OPTION_DECK_EDITOR_SWITCH_TAB)]
    private void SwitchSquad(int squad) => view.SwitchSquad(squad);

    [Hears(ApplicationFacade.MENU_OPTION_DECK_EDITOR_UPDATE_TAB)]
    private void UpdateSquad() => view.UpdateSquad();

    [Hears(ApplicationFacade.MENU_OPTION_DECK_EDITOR_SHOW_COMBO)]
    private void ShowCombo(ComboItemVO combo) => view.ShowCombo(combo);

    /// <summary>The combo finder leaves the side bar uncovered, and makes way for its buttons.</summary>
    private void HideComboFinder() => SendNotification(ComboEditorMediator.HIDE);

    [Hears(CLEAN_DECK)]
    private void EmptySquad()
    {
        HideComboFinder();
        view.CleanDeck();
    }

    [Hears(ApplicationFacade.MENU_OPTION_3V3_DECK_SAVE, ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SAVE)]
    private void Save()
    {
        HideComboFinder();
        view.Mode.Save(null);
    }

    [Hears(ApplicationFacade.MODULE_OPEN_INVENTORY_IN_DECK_EDIT)]
    private void SaveAndOpenVault()
    {
        HideComboFinder();
        if (!isActive)
            return;
        SendNotification(ApplicationFacade.MENU_OPTION_SAVE_DECK, ApplicationFacade.MODULE_OPEN_INVENTORY);
        SendNotification(ApplicationFacade.MENU_REFRESH_DECKS_VIEW);
    }

    [Hears(ApplicationFacade.SAVE_DECK_OK)]
    private void OnSaved(object? reply, string? followUp) => bToVault = followUp == ApplicationFacade.MODULE_OPEN_INVENTORY;

    [Hears(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK_FROM_FTE)]
    private void LeaveLesson()
    {
        Leave();
        SendNotification(ApplicationFacade.MENU_OPTION_SAVE_DECK, ApplicationFacade.MENU_OPTION_GO_HOME);
    }

    [Hears(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK)]
    private void Leave()
    {
        HideComboFinder();
        MainContainer.MoveDownSidebar();
        view.OnClickGoBack();
    }

    [Hears(BACK_UNSAVED)]
    private void LeaveUnsaved()
    {
        HideComboFinder();
        DeckManagerPanelMediator.LeaveParty(Leave);
    }

    private void Close()
    {
        Pop();
        SendNotification(ApplicationFacade.DECK_EDIT_OVER);
    }

    [Hears(ApplicationConstants.MENU_OPTION_DECK_EDITOR_SORT_NEW)]
    private void SortOrFindCombos()
    {
        HideComboFinder();
        view.ShowSortSelector(!isShowComboSelector);
        if (isShowComboSelector)
            SendNotification(ApplicationConstants.COMBOEDITOR_CLICK);
        OfferComboFinder(!isShowComboSelector);
    }

    /// <summary>The button says what it does next.</summary>
    private void OfferComboFinder(bool isNext)
    {
        isShowComboSelector = isNext;
        SendNotification(ApplicationFacade.UPDATE_SIDE_TOOL_BAR, isNext
            ? new SideButtonDataVO("sort", "deck_find_combos", "deck.finder.button", null)
            : new SideButtonDataVO("sort", "common_sprite_sort", "sidebar.menu.sort", null));
    }

    [Hears(ApplicationFacade.FTE_PING_DRAG_OBJECT)]
    private void PointAtCardsToDrag(string question)
    {
        if (isActive)
            DeckLessons.PointAtCardsToDrag(question, view.cardPage.FindItemById);
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT_NO_CLICK)]
    private void PointAt(string question)
    {
        if (!isActive)
            return;
        foreach (var thing in FindForLesson(question).OfType<ViewObject>())
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK, thing);
    }

    private IEnumerable<ViewObject?> FindForLesson(string question)
    {
        if (question.Contains(DeckLessons.CardsToLight, StringComparison.Ordinal))
            return DeckLessons.IdsAfter(DeckLessons.CardsToLight, question).Select(view.cardPage.FindSlotObject);
        return question.Contains(DeckLessons.EmptySlot, StringComparison.Ordinal) ? [view.storage.GetEmptySlot()?.Object] : [];
    }
}
