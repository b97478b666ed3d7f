namespace Game.Login.Realms;

/// <summary>Answers the outcome of a choice of realm, wherever the list was open: the game starts anew there, or says why not.</summary>
[InitView]
public sealed class RealmSwitchMediator() : Mediator(NAME)
{
    public const string NAME = "RealmSwitchMediator";

    [Hears(ApplicationFacade.MODULE_CHANGE_REALMS)]
    private void TakeOutcome(RealmSwitchVO reply)
    {
        if (!reply.success)
            return;
        if (reply.Result != 0)
        {
            // Each realm has quests of its own.
            Preferences.Delete(PlayerSettingsProxy.QUEST_MODE);
            Preferences.Save();
            SendNotification(ApplicationFacade.RESTART_GAME);
            return;
        }

        RealmSelectionManager.Current?.RefreshRealmStatus(reply.world, reply.WorldStatus);
        RealmSelectionManager.ShowRealmSelectionConfirmation(
            reply.WorldStatus == RealmInfo.EWorldStatus.EWS_Suspend
                ? RealmSelectionManager.ERealmSelectionConfirmationType.ERSCT_Full
                : RealmSelectionManager.ERealmSelectionConfirmationType.ERSCT_Maintenance,
            reply.world);
    }
}
