namespace Game.Decks.Editor;

/// <summary>The screen on which cards go into a party, squad by squad. The feature that opens it has loaded the workspace.</summary>
[StartupMediator(18, ApplicationFacade.MODULE_NEW_DECK_EDITOR)]
public partial class NewDeckEditPanelMediator : ModuleMediator
{
    public const string CLEAN_DECK = "menu_option_deck_editor_clean";
    public const string SORT = "menu_option_deck_editor_sort_new";

    /// <summary>Brings the cards that the grid is to offer.</summary>
    public const string UPDATE_CARDS = "update_deck_panel_data";

    /// <summary>Set before the game starts, it builds the classic editor in place of this one.</summary>
    public static bool useOldDeckEdit;

    /// <summary>The buttons that the combo finder leaves uncovered, and has to make way for.</summary>
    private static readonly string[] buttons =
    [
        ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK, ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK_FROM_FTE, SORT, CLEAN_DECK,
        ApplicationFacade.MODULE_OPEN_INVENTORY_IN_DECK_EDIT, ApplicationFacade.MENU_OPTION_3V3_DECK_SAVE,
        ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SAVE, ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SWITCH,
        ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_PREVIEW, ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_ARCHIVE,
        ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_HELP,
    ];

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

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        .. buttons,
        ApplicationFacade.MODULE_NEW_DECK_EDITOR, UPDATE_CARDS, ApplicationFacade.SAVE_DECK_OK,
        ApplicationFacade.MENU_OPTION_DECK_EDITOR_SWITCH_TAB, ApplicationFacade.MENU_OPTION_DECK_EDITOR_UPDATE_TAB,
        ApplicationFacade.MENU_OPTION_DECK_EDITOR_SHOW_COMBO,
        ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_GROUP, ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE_LOAD,
        ApplicationFacade.FTE_PING_DRAG_OBJECT, ApplicationFacade.FTE_PING_HINT_OBJECT_NO_CLICK,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (buttons.Contains(notification.Name))
            SendNotification(ComboEditorMediator.HIDE);

        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_NEW_DECK_EDITOR, DeckEditVO edit):
                Open(edit);
                break;
            case (ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK, _):
                Leave();
                break;
            case (ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK_FROM_FTE, _):
                Leave();
                SendNotification(ApplicationFacade.MENU_OPTION_SAVE_DECK, ApplicationFacade.MENU_OPTION_GO_HOME);
                break;
            case (ApplicationFacade.MENU_OPTION_DECK_EDITOR_SWITCH_TAB, int squad):
                view.SwitchSquad(squad);
                break;
            case (ApplicationFacade.MENU_OPTION_DECK_EDITOR_UPDATE_TAB, _):
                view.UpdateSquad();
                break;
            case (ApplicationFacade.MENU_OPTION_DECK_EDITOR_SHOW_COMBO, ComboItemVO combo):
                view.ShowCombo(combo);
                break;
            case (SORT, _):
                SortOrFindCombos();
                break;
            case (CLEAN_DECK, _):
                view.CleanDeck();
                break;
            case (UPDATE_CARDS, List<DeckItemVO> cards):
                view.DeckItemVOs = cards;
                view.SetCardPage(keepsPage: true);
                break;
            case (ApplicationFacade.MODULE_OPEN_INVENTORY_IN_DECK_EDIT, _) when isActive:
                SendNotification(ApplicationFacade.MENU_OPTION_SAVE_DECK, ApplicationFacade.MODULE_OPEN_INVENTORY);
                SendNotification(ApplicationFacade.MENU_REFRESH_DECKS_VIEW);
                break;
            case (ApplicationFacade.SAVE_DECK_OK, _):
                bToVault = notification.Type == ApplicationFacade.MODULE_OPEN_INVENTORY;
                break;
            case (ApplicationFacade.MENU_OPTION_3V3_DECK_SAVE or ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SAVE, _):
                view.Mode.Save(null);
                break;
            case (ApplicationFacade.FTE_PING_DRAG_OBJECT, string question) when isActive:
                DeckLessons.PointAtCardsToDrag(question, view.cardPage.FindItemById);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT_NO_CLICK, string question) when isActive:
                foreach (ViewObject thing in FindForLesson(question).OfType<ViewObject>())
                    SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CLICK, thing);
                break;
            default:
                HandleWheelWar(notification);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_tent");
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
        DeckButtons.ShowForEditor(view.editMode);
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
        Pop([ApplicationFacade.MODULE_NEW_DECK_EDITOR, ApplicationFacade.MODULE_DECK_MANAGER], bShowNext: false);
        SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_DECK_MANAGER);
    }

    private void Open(DeckEditVO edit)
    {
        bToVault = false;
        view.editMode = CommonProxyProvider.DeckProxy!.EditMode = edit.editMode;
        view.DeckItemVOs = view.Mode.GetCardInList();
        Push();
        view.SetInPartiesCards(view.Mode.Parties);
        view.SetEditor(edit.editor, edit.locked);
        view.GetOut();
        if (edit.editMode == DeckEditMode.Normal && TutorialState.IsRunning)
            DeckLessons.Tell(DeckLessons.EditorShown);
    }

    private void Leave()
    {
        MainContainer.MoveDownSidebar();
        view.OnClickGoBack();
    }

    private void Close()
    {
        // What the player has opened during the slide goes with the editor.
        while (isActive && !isPeek)
            PopTop(bShowNext: false);
        Pop();
        SendNotification(ApplicationFacade.DECK_EDIT_OVER);
    }

    private void SortOrFindCombos()
    {
        view.ShowSortSelector(!isShowComboSelector);
        if (isShowComboSelector)
            SendNotification(ComboEditorMediator.SHOW);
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

    private IEnumerable<ViewObject?> FindForLesson(string question)
    {
        if (question.Contains(DeckLessons.CardsToLight, StringComparison.Ordinal))
            return DeckLessons.IdsAfter(DeckLessons.CardsToLight, question).Select(view.cardPage.FindSlotObject);
        return question.Contains(DeckLessons.EmptySlot, StringComparison.Ordinal) ? [view.storage.GetEmptySlot()?.Object] : [];
    }
}
