namespace Game.Events.Forests;

/// <summary>The entrance, where the player sets a party and chooses a forest.</summary>
[InitView]
public sealed class MagicForestMediator() : ForestModuleMediator<MagicForestEntranceView>("bg_forest_entrance", "module_magicForest")
{
    private const int RequestDelayMs = 100, RevealDelayMs = 1000;
    private const string CardsLoaded = "magicforest_get_deck_ok";

    public override string ViewPrefabPath => "Prefabs/MagicForest/MagicForestEntrance";

    protected override void LoadAgain() => Forest.ReqEnter();

    [Hears(ApplicationConstants.MAGICFOREST_ENTER)]
    private void Enter(object? answer)
    {
        if (answer is not MagicForestEntranceVO entrance)
        {
            // A forest that is open under other screens doesn't open anew, and nothing would lift it.
            if (!IsOpen)
                MainContainer.ShowTransition(true);
            FPSDisplay.SetTimeout(RequestDelayMs, Forest.ReqEnter);
            return;
        }

        ComeToTop();
        EntranceDataHandler(entrance);
    }

    [Hears(ApplicationConstants.MAGICFOREST_ENTER_FOREST)]
    private void EnterForest()
    {
        if (ForestView is not { } view)
            return;
        view.selector.EndTurn();
        Forest.ReqEnterTheForest(view.CurrentSelectForestType);
    }

    /// <summary>The player's own party comes first, for changes to the saved ones are sent together with it.</summary>
    [Hears(ApplicationConstants.MAGCIFOREST_EDIT_PARTY)]
    private void EditParty() => CommonProxyProvider.DeckProxy?.GetDeck(CardsLoaded);

    [Hears(CardsLoaded)]
    private void ShowParty() => Forest.ReqGetDeck();

    /// <summary>
    /// Another window has set out, or the party can't be stored. Each way out of its screen would try again, so the refusal closes it. Where
    /// only a card is gone the player goes on without it.
    /// </summary>
    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void OnRefusalRead(BaseVO refused)
    {
        if (refused.action != "ForestCollectService.editParty" || ServerErrorCode.TellsOfOtherWindow(refused.code))
            return;
        ProxyManager.GetProxy<ModuleStackProxy>()?.Close(ApplicationFacade.MODULE_DECK_MANAGER);
        Forest.ReqEnter();
    }

    private void ComeToTop()
    {
        if (IsLoadedAgain)
            return;
        if (!IsOpen)
        {
            MainContainer.ShowTransition(false, RevealDelayMs);
            SafePush();
        }

        while (IsOpen && !isPeek)
            PopTop();
    }

    private void EntranceDataHandler(MagicForestEntranceVO entrance)
    {
        ForestView?.SetContent(entrance);
        if (entrance.IsInExploring)
            SendNotification(ApplicationConstants.MAGICFOREST_EXPLORE_ENTER, entrance.CurrentForestPlayerInfo);
    }
}
