namespace Game.Pvp.Teams;

[StartupMediator(113, ApplicationFacade.TOURNAMENT_3V3)]
public sealed class Tournament3v3Mediator(Tournament3v3View view) : GameModuleMediator("Tournament3v3Mediator", view)
{
    private bool canEditParty;

    public override string GetModuleName() => ApplicationFacade.TOURNAMENT_3V3;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        UpdateSideBar();
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_NEW_DECK_EDITOR)
            TournamentProxy.Instance?.Get3v3Party();
    }

    /// <summary>Others invite and join meanwhile.</summary>
    protected override Change LoadsAgainAfter => Change.Time | Change.Offer;

    protected override void LoadAgain() => TournamentProxy.Instance?.LoadTeamAgain(nothing: () => Pop());

    [Hears(ApplicationFacade.GAME_TICK)]
    private void TurnToNextPeriod()
    {
        if (isPeek && TournamentProxy.Instance is { TeamPeriodLeft: <= 0 } && MainContainer.instance is { IsWaitingForServer: false })
            Miss(Change.Time);
    }

    private void Open(bool canEdit)
    {
        canEditParty = canEdit;
        if (isActive)
            UpdateSideBar();
        else
            Push();
    }

    private void UpdateSideBar() => ToolBarPanelHelper.ShowButton("3v3.party", canEditParty);

    [Hears(ApplicationFacade.TOURNAMENT_3V3_ENROLL)]
    private void ShowEnrolment(Tournament3v3EnrollVO enrolment)
    {
        Open(canEdit: false);
        view.ShowEnrolment(enrolment);
    }

    [Hears(ApplicationFacade.TOURNAMENT_3V3_INVITE)]
    private void ShowInvitation(Tournament3v3InviteVO change) => view.enrollView.UpdateItem(change.member);

    [Hears(ApplicationFacade.TOURNAMENT_3V3_PARTY)]
    private void ShowParty(Tournament3v3PartyVO party)
    {
        Open(party.canEdit);
        view.ShowParty(party);
    }

    [Hears(ApplicationFacade.TOURNAMENT_3V3_EDIT)]
    private void EditParty() => TournamentProxy.Instance?.Edit3v3Party();

    [Hears(ApplicationFacade.TOURNAMENT_3V3_REWARDS)]
    private void AskForRewards() => TournamentProxy.Instance?.Get3v3Reward();

    [Hears(ApplicationFacade.TOURNAMENT_3V3_REWARDS_SHOW)]
    private void ShowRewards(Tournament3v3RewardsVO rewards)
    {
        if (isActive)
            view.rewardDlg.ShowTournament3v3Rewards(rewards);
    }

    [Hears(ApplicationFacade.PVP_CLOSE_REWARD_DIALOG)]
    private void HideRewards() => view.rewardDlg.show(false);

    [Hears(ApplicationFacade.TOURNAMENT_3V3_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.ARENA_3V3);

    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void OnRefusalRead(BaseVO refused)
    {
        if (refused.action == "PvpFightingService.saveParty")
            SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK);
    }
}
