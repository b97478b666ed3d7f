namespace Game.Pvp.Teams;

[StartupMediator(62, ApplicationFacade.TOURNAMENT_3V3)]
public class Tournament3v3Mediator(Tournament3v3View view) : GameModuleMediator("Tournament3v3Mediator", view)
{
    private bool canEditParty;

    public override string GetModuleName() => ApplicationFacade.TOURNAMENT_3V3;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.TOURNAMENT_3V3_ENROLL, ApplicationFacade.TOURNAMENT_3V3_INVITE, ApplicationFacade.TOURNAMENT_3V3_PARTY,
        ApplicationFacade.TOURNAMENT_3V3_EDIT, ApplicationFacade.TOURNAMENT_3V3_REWARDS, ApplicationFacade.TOURNAMENT_3V3_REWARDS_SHOW,
        ApplicationFacade.TOURNAMENT_3V3_HELP, ApplicationFacade.RESULT_ERROR_POP_FINISHED, ApplicationFacade.PVP_CLOSE_REWARD_DIALOG,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.TOURNAMENT_3V3_ENROLL, Tournament3v3EnrollVO enrolment):
                Open(canEdit: false);
                view.ShowEnrolment(enrolment);
                break;

            case (ApplicationFacade.TOURNAMENT_3V3_INVITE, Tournament3v3InviteVO change):
                view.enrollView.UpdateItem(change.member);
                break;

            case (ApplicationFacade.TOURNAMENT_3V3_PARTY, Tournament3v3PartyVO party):
                Open(party.canEdit);
                view.ShowParty(party);
                break;

            case (ApplicationFacade.TOURNAMENT_3V3_EDIT, _):
                TournamentProxy.Instance?.Edit3v3Party();
                break;

            case (ApplicationFacade.TOURNAMENT_3V3_REWARDS, _):
                TournamentProxy.Instance?.Get3v3Reward();
                break;

            case (ApplicationFacade.TOURNAMENT_3V3_REWARDS_SHOW, Tournament3v3RewardsVO rewards) when isActive:
                view.rewardDlg.ShowTournament3v3Rewards(rewards);
                break;

            case (ApplicationFacade.PVP_CLOSE_REWARD_DIALOG, _):
                view.rewardDlg.show(false);
                break;

            case (ApplicationFacade.TOURNAMENT_3V3_HELP, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.ARENA_3V3);
                break;

            case (ApplicationFacade.RESULT_ERROR_POP_FINISHED, BaseVO { action: "PvpFightingService.saveParty" }):
                SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_pvp");
        UpdateSideBar();
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_NEW_DECK_EDITOR)
            TournamentProxy.Instance?.Get3v3Party();
    }

    private void Open(bool canEdit)
    {
        canEditParty = canEdit;
        if (isActive)
            UpdateSideBar();
        else
            Push();
    }

    private void UpdateSideBar()
    {
        if (!canEditParty)
            SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, "3v3.party");
    }
}
