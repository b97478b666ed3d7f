namespace Game.Pvp.Teams;

/// <summary>Founding a team, and the guild's members who may join it.</summary>
public sealed class Tournament3v3Enroll : Component, ISetByPlayer
{
    public PictureButton enrollButton = null!;
    public Label enrollLabel = null!;
    public Label teamName = null!;
    public Label description = null!;
    public CommonDialog enrollSubview = null!;
    public TextField inputName = null!;
    public Table grid = null!;
    public ScrollPanel dragPanel = null!;
    public Tournament3v3Invite itemPrefab = null!;
    public ViewObject emptyHint = null!;

    private readonly List<Tournament3v3Invite> itemsList = [];

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    public void SetContent(Tournament3v3EnrollVO enrolment)
    {
        bool isEnrolled = enrolment.enroll == Tournament3v3EnrollVO.Enrolled;
        // Whoever is just naming their team may go on, as long as it can be founded.
        if (!IsHeld || enrolment.enroll != Tournament3v3EnrollVO.MayEnroll)
        {
            enrollSubview.SetActive(false);
            inputName.Text = enrolment.name ?? "";
        }

        teamName.Text = isEnrolled ? enrolment.name ?? "" : DataStr.getString("teamLeague.status.enroll");
        enrollButton.isEnabled = enrolment.enroll == Tournament3v3EnrollVO.MayEnroll;
        enrollLabel.Text = DataStr.getString(isEnrolled ? "teamLeague.button.enrolled" : "ga.league.enroll");
        description.Text = DataStr.getString(isEnrolled ? "teamLeague.description.enrolled" : "teamLeague.description.enroll");

        Utils.SetListContent(itemPrefab, grid.Object, itemsList, enrolment.members, (_, row, member) => row.SetContent(member));
        emptyHint.Active = !isEnrolled && !enrollButton.isEnabled;
        grid.Reposition();
        dragPanel.ResetPosition();
    }

    public void UpdateItem(Tournament3v3MemberVO? member)
    {
        if (member == null || itemsList.Find(row => row.Object.Active && row.data.uid == member.uid) is not { } shown)
            return;
        member.rank = shown.data.rank;
        shown.SetContent(member);
    }

    private void OnClickEnroll() => enrollSubview.ShowDialog();

    private void OnClickSubEnroll() => TournamentProxy.Instance?.Enroll3v3(inputName.Text);
}
