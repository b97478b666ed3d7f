namespace Game.Decks.Manager;

/// <summary>The party screen. It shows what the workspace holds: the player's own party, or that of a duel or a building.</summary>
[StartupMediator(10, ApplicationFacade.MODULE_DECK_MANAGER)]
public sealed class DeckManagerPanelMediator(DeckManagerPanelView view) : ModuleMediator("DeckManagerPanelMediator", view)
{
    private const string Menu = "deck_manager";

    /// <summary>The number that stands for saved parties among the functions that open at a level.</summary>
    private const int ProfilesLock = 1;

    /// <summary>The party screen or the editor lies on the stack, covered or not.</summary>
    public static bool IsPartyOpen => ProxyManager.GetProxy<ModuleStackProxy>()?.moduleStack.Any(static module =>
        module.GetModuleName() is ApplicationFacade.MODULE_DECK_MANAGER or ApplicationFacade.MODULE_NEW_DECK_EDITOR) == true;

    /// <summary>
    /// That party isn't saved by itself: a mode's is saved only on the way back or by a button, and the player's own may lack a leader or cost
    /// too much. A screen above it that led home would lose the changes.
    /// </summary>
    public static bool IsUnsavedPartyOpen => IsPartyOpen && !(Decks.HoldsOwnParty && Decks.CanSave);

    private static DeckProxy Decks => CommonProxyProvider.DeckProxy!;

    /// <summary>Goes on, but asks first where that would lose changes to the party.</summary>
    public static void LeaveParty(Action goOn)
    {
        if (IsUnsavedPartyOpen && Decks.IsPartyChanged)
            ConfirmationExtension.GetConfirmationVO("deck.leave").SetOkClickHandler(goOn).ShowConfirmView();
        else
            goOn();
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_DECK_MANAGER;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.MoveUpSideBar(Menu);
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
        view.ResetTeamBuff();
        Decks.GoOnEditing();
        DeckButtons.ShowForManager(Decks.EditMode);
    }

    public override void OnModuleSwitchedOut()
    {
        Decks.SaveChanges();
        AssetPool.Instance.Release(AssetPoolId.DEFAULT);
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_BATTLE_REPLAY)
            view.SetContent();
    }

    protected override Change LoadsAgainAfter => Change.Choice;

    protected override void LoadAgain() => Decks.DropLostCards(view.SetContent);

    /// <summary>Even while the editor lies above.</summary>
    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepWork()
    {
        if (!IsOpen)
            return;
        view.deckSelector.KeepNames();
        Decks.Mode.Keep();
    }

    /// <summary>A screen has opened; if none of the party's lies beneath it, the player has left for good.</summary>
    [Hears(ApplicationFacade.MODULE_SWITCHED)]
    private void OnModuleSwitched()
    {
        if (CommonProxyProvider.DeckProxy is { HasUnsavedChanges: true } decks && !IsPartyOpen)
            decks.GiveUpChanges();
    }

    [Hears(ApplicationFacade.GET_DECK_OK)]
    private void OpenOwn() => Open(DeckEditMode.Normal);

    [Hears(ApplicationFacade.GET_DECK_FOREST)]
    private void OpenForForest() => Open(DeckEditMode.MagicForest);

    [Hears(ApplicationFacade.GET_DECK_GVG)]
    private void OpenForBuilding() => Open(DeckEditMode.GvG);

    [Hears(ApplicationFacade.GET_DECK_DUEL_CHALLENGE)]
    private void OpenForChallenge() => Open(DeckEditMode.DuelChallenge);

    [Hears(ApplicationFacade.GET_DECK_DUEL_FIGHT)]
    private void OpenForDuel() => Open(DeckEditMode.DuelFight);

    /// <summary>The workspace is shared, so whichever button asks, the party goes to the feature that loaded it.</summary>
    [Hears(
        ApplicationFacade.MENU_OPTION_SAVE_DECK, ApplicationFacade.MENU_OPTION_SAVE_DECK_GVG,
        ApplicationFacade.MENU_OPTION_SAVE_DECK_DUEL_CHALLENGE, ApplicationFacade.MENU_OPTION_SAVE_DECK_DUEL_FIGHT)]
    private void Save(object? followUp) => Decks.Mode.Save(followUp as string);

    [Hears(ApplicationFacade.MENU_OPTION_EDIT_PARTY)]
    private void Edit()
    {
        view.RememberBuffs();
        MainContainer.MoveDownSidebar(_ => FPSDisplay.SetTimeout(1, OpenEditor));
    }

    [Hears(ApplicationFacade.DECK_EDIT_OVER)]
    private void ComeBackFromEditor()
    {
        if (!isActive)
            return;
        view.OnEditBack();
        DeckLessons.Tell(DeckLessons.PartyShown);
    }

    [Hears(ApplicationFacade.MENU_REFRESH_DECKS_VIEW)]
    private void Refresh() => view.SetContent();

    [Hears(ApplicationFacade.COMMAND_LOAD_DECK_PROFILE)]
    private void LoadProfile(int profile)
    {
        Decks.UseProfile(profile);
        view.SetContent();
    }

    [Hears(ApplicationFacade.COMMAND_SAVE_DECK_PROFILE)]
    private void SaveProfile(int profile) => Decks.UpdateProfile(profile);

    [Hears(ApplicationFacade.COMMAND_ADD_DECK_PROFILE)]
    private void OfferProfile() => view.showAddPromote();

    [Hears(ApplicationFacade.COMMAND_BUY_DECK_PROFILE)]
    private void BuyProfile() => Decks.BuyDeckProfile();

    [Hears(ApplicationFacade.COMMAND_BUY_DECK_PROFILE_OK)]
    private void ShowProfiles() => view.ShowSelector();

    private void Open(DeckEditMode mode)
    {
        Decks.BeginEditing(mode);
        view.CloseProfiles();
        Push();
        view.SetContent();
        if (Decks.Mode.EditsSavedParties)
            DeckLessons.Tell(DeckLessons.PartyShown);
    }

    private void OpenEditor()
    {
        if (NewDeckEditPanelMediator.useOldDeckEdit)
            SendNotification(ApplicationFacade.SHOW_DECK_EDITOR, 0);
        else
            SendNotification(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO { editMode = Decks.EditMode });
    }

    [Hears(ApplicationFacade.SAVE_DECK_OK)]
    private void LeaveAfterSave(object? reply, string? followUp)
    {
        if (TutorialState.IsOnScreen)
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        if (string.IsNullOrEmpty(followUp))
            Pop();
        else
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, followUp);
    }

    [Hears(ApplicationFacade.MENU_OPTION_SELECT_PARTY)]
    private void SelectParty()
    {
        if (PlayerInfoProxy.IsLevelUnlocked(ProfilesLock))
        {
            view.ShowSelector();
            return;
        }

        string level = Utils.IntToString(PlayerInfoProxy.GetUnlockLevel(ProfilesLock));
        ConfirmationExtension.Tell("common.unlock.info", level);
    }
}
