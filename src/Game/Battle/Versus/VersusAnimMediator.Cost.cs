namespace Game.Battle.Versus;

// The battle button, and the mana that a battle costs.
public partial class VersusAnimMediator
{
    private static int PartyCost => data_.newSelf?.Find(static party => party.deckId == currentDeckId)?.totalCost ?? 0;

    [Hears(ApplicationFacade.MENU_OPTION_ENTER_BATTLE)]
    private void OnBattleButton()
    {
        if (!isActive)
            return;
        view.EndTurn();
        if (!data_.DontUseBp && PartyCost < data_.leastCost)
        {
            ConfirmationExtension.Tell("error.10889", Utils.IntToString(data_.leastCost));
            return;
        }

        var mana = RecoveringPoints.ManaOf(PlayerInfoProxy.GetPlayerInfo()!, PlayerSettingsProxy.crtQuestMode);
        if (data_.DontUseBp || mana.Points >= data_.ManaFor(PartyCost))
            Leave();
        else if (mana.Most < PartyCost)
            CommonProxyProvider.DeckProxy?.HandleXbpExceed();
        else
            ABP.OfferFlask(data_.ManaFor(PartyCost), PlayerSettingsProxy.crtQuestMode, view.UsesPotionsAtOnce, OnPotionAnswer);

        if (data_.boss is { source: "quest", type: "raid" })
            SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.First_Battle);
    }

    private void OnPotionAnswer(bool isUsed)
    {
        if (isUsed && isActive)
            Leave();
    }

    private void Leave()
    {
        MainContainer.HideSideBar();
        view.BeginAnim();
    }
}
