namespace Game.Pvp.Teams;

/// <summary>Three against three before its battles: the enrolment, or the team's party.</summary>
[StartupView(105, ApplicationFacade.TOURNAMENT_3V3)]
public sealed class Tournament3v3View : Component
{
    public Tournament3v3Enroll enrollView = null!;
    public Tournament3v3Party partyView = null!;
    public PVPRewardDialog rewardDlg = null!;

    public void ShowEnrolment(Tournament3v3EnrollVO enrolment)
    {
        partyView.SetActive(false);
        enrollView.SetActive(true);
        enrollView.SetContent(enrolment);
    }

    public void ShowParty(Tournament3v3PartyVO party)
    {
        enrollView.SetActive(false);
        partyView.SetActive(true);
        partyView.SetContent(party);
    }

    private void OnClickHome() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
