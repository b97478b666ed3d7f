namespace Game.Decks.Manager;

/// <summary>The party screen. It shows what the workspace holds: the player's own party, or that of a duel or a building.</summary>
[StartupMediator(10, ApplicationFacade.MODULE_DECK_MANAGER)]
public class DeckManagerPanelMediator(DeckManagerPanelView view) : ModuleMediator("DeckManagerPanelMediator", view)
{
    private const string Menu = "deck_manager";

    /// <summary>The number of saved parties among the functions that open at a level.</summary>
    private const int ProfilesLock = 1;

    private static readonly Dictionary<string, DeckEditMode> openings = new()
    {
        [ApplicationFacade.GET_DECK_OK] = DeckEditMode.Normal,
        [ApplicationFacade.GET_DECK_GVG] = DeckEditMode.GvG,
        [ApplicationFacade.GET_DECK_DUEL_CHALLENGE] = DeckEditMode.DuelChallenge,
        [ApplicationFacade.GET_DECK_DUEL_FIGHT] = DeckEditMode.DuelFight,
    };

    private static readonly string[] saves =
    [
        ApplicationFacade.MENU_OPTION_SAVE_DECK, ApplicationFacade.MENU_OPTION_SAVE_DECK_GVG,
        ApplicationFacade.MENU_OPTION_SAVE_DECK_DUEL_CHALLENGE, ApplicationFacade.MENU_OPTION_SAVE_DECK_DUEL_FIGHT,
    ];

    private static DeckProxy Decks => CommonProxyProvider.DeckProxy!;

    public override string GetModuleName() => ApplicationFacade.MODULE_DECK_MANAGER;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        .. openings.Keys,
        .. saves,
        ApplicationFacade.SAVE_DECK_OK, ApplicationFacade.DECK_EDIT_OVER, ApplicationFacade.MENU_REFRESH_DECKS_VIEW,
        ApplicationFacade.MENU_OPTION_SELECT_PARTY, ApplicationFacade.MENU_OPTION_EDIT_PARTY,
        ApplicationFacade.COMMAND_LOAD_DECK_PROFILE, ApplicationFacade.COMMAND_SAVE_DECK_PROFILE, ApplicationFacade.COMMAND_ADD_DECK_PROFILE,
        ApplicationFacade.COMMAND_BUY_DECK_PROFILE, ApplicationFacade.COMMAND_BUY_DECK_PROFILE_OK,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (var name, _) when openings.TryGetValue(name, out DeckEditMode mode):
                Open(mode);
                break;
            // The workspace is shared, so whichever button asks, the party goes to the feature that loaded it.
            case (var name, var followUp) when saves.Contains(name):
                PartyEditMode.Of(Decks.EditMode).Save(followUp as string);
                break;
            case (ApplicationFacade.SAVE_DECK_OK, _):
                LeaveAfterSave(notification.Type);
                break;
            case (ApplicationFacade.DECK_EDIT_OVER, _) when isActive:
                view.OnEditBack();
                DeckLessons.Tell(DeckLessons.PartyShown);
                break;
            case (ApplicationFacade.MENU_OPTION_EDIT_PARTY, _):
                view.RememberBuffs();
                MainContainer.MoveDownSidebar(_ => FPSDisplay.SetTimeout(1, OpenEditor));
                break;
            case (ApplicationFacade.MENU_OPTION_SELECT_PARTY, _):
                SelectParty();
                break;
            case (ApplicationFacade.COMMAND_LOAD_DECK_PROFILE, int profile):
                Decks.UseProfile(profile);
                view.SetContent();
                break;
            case (ApplicationFacade.COMMAND_SAVE_DECK_PROFILE, int profile):
                Decks.UpdateProfile(profile);
                break;
            case (ApplicationFacade.COMMAND_ADD_DECK_PROFILE, _):
                view.showAddPromote();
                break;
            case (ApplicationFacade.COMMAND_BUY_DECK_PROFILE, _):
                Decks.BuyDeckProfile();
                break;
            case (ApplicationFacade.COMMAND_BUY_DECK_PROFILE_OK, _):
                view.ShowSelector();
                break;
            case (ApplicationFacade.MENU_REFRESH_DECKS_VIEW, _):
                view.SetContent();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_tent");
        MainContainer.MoveUpSideBar(Menu);
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
        view.ResetTeamBuff();
        Decks.GoOnEditing();
        DeckButtons.ShowForManager(view.editMode);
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

    private void Open(DeckEditMode mode)
    {
        view.editMode = Decks.EditMode = mode;
        view.CloseProfiles();
        Push();
        view.SetContent();
        if (mode == DeckEditMode.Normal)
            DeckLessons.Tell(DeckLessons.PartyShown);
    }

    private void OpenEditor()
    {
        if (NewDeckEditPanelMediator.useOldDeckEdit)
            SendNotification(ApplicationFacade.SHOW_DECK_EDITOR, 0);
        else
            SendNotification(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO { editMode = view.editMode });
    }

    private void LeaveAfterSave(string? followUp)
    {
        if (TutorialState.IsOnScreen)
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        if (string.IsNullOrEmpty(followUp))
            Pop();
        else
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, followUp);
    }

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
