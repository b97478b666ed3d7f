namespace Game.Pvp.Leagues;

/// <summary>The screen of one league of any kind: standing and party above, rivals or the enrolment below.</summary>
[StartupView(104, ApplicationFacade.ENTER_TOURNAMENT)]
public sealed partial class TournamentArenaView : Component
{
    private const int TypeBeforeEnrolment = 2;
    private const float BackgroundAlpha = 173 / 255f;

    public Label leagueName = null!;
    public Label leagueEndLabel = null!;
    public Sprite leagueBackground = null!;
    public Sprite leagueFrame = null!;
    public Sprite emblem = null!;
    public DownCounting leagueEndCountdown = null!;
    public DownCounting refreshTournamentCountDown = null!;
    public int tournamentRefreshTime = 120;

    public ViewObject ticketNode = null!;
    public ItemIcon ticketIcon = null!;
    public Label ticketCount = null!;

    public ViewObject rivalNode = null!;
    public Table rivalGrid = null!;
    public TournamentRivalItem rivalPrefab = null!;
    public TournamentLeagueRequirementView requirementView = null!;
    public ViewObject enrollButton = null!;
    public ViewObject gradeEnrollNode = null!;
    public Label gradeGemCost = null!;

    public PVPRewardDialog rewardDlg = null!;
    public PVPRankingDialog rankingDlg = null!;
    public RefreshPrompt refreshPrompt = null!;
    public CommonDialog legendDlg = null!;
    public CommonDialog gradeLegendDlg = null!;
    public Tournament3v3Dialog legend3v3Dlg = null!;

    private readonly List<TournamentRivalItem> rivalList = [];
    private TournamentArenaVO data = new();
    private bool refreshesByItself;

    /// <summary>The offer of new rivals was accepted.</summary>
    public event Action<bool>? OnRefreshEvent;

    /// <summary>The rivals have stood there for long enough.</summary>
    public event Action? RefreshDue;

    private static TournamentProxy Leagues => TournamentProxy.Instance!;

    private static GradeArenaProxy Graded => ProxyManager.GetProxy<GradeArenaProxy>()!;

    private bool IsGraded => data.id == TournamentType.Grade_ARENA;

    public void SetContent(TournamentArenaVO league)
    {
        data = league;
        leagueName.Text = league.name ?? "";
        leagueFrame.Color = leagueBackground.Color =
            TournamentLeagueItemVO.GetLeagueTypeColor(league.isInLeague ? league.leagueType : TypeBeforeEnrolment, league.Is3V3);
        leagueBackground.Alpha = BackgroundAlpha;
        emblem.SpriteName = TournamentLeagueListItem.EmblemOf(league.id, league.leagueType);
        leagueEndCountdown.timeSecs = (int)league.remainTime;

        SetPlayerStatus();
        SwitchEnrollOrRival();
        refreshesByItself = !league.Is3V3;
        refreshTournamentCountDown.timeSecs = tournamentRefreshTime;
        ShowLeagueEnd();
        UpdateBattleTimeCount();
        ticketNode.Active = league.ticketId > 0;
        ticketIcon.ShowItem(league.ticketId);
    }

    public void CloseDialogs()
    {
        foreach (var dialog in (Component[])[rankingDlg, legendDlg, gradeLegendDlg, legend3v3Dlg])
            dialog.SetActive(false);
    }

    public void RefreshTournament(bool getNewRivals)
    {
        refreshTournamentCountDown.timeSecs = tournamentRefreshTime;
        Leagues.RefreshTournament(getNewRivals);
    }

    protected override void Created()
    {
        ticketCount.Counts(() => data.ticketId);
        resetCostLabel.Follow(() => IsGemEnough, isEnough => resetCostLabel.Color = isEnough ? Color.White : TooDear);
        leagueEndCountdown.updateHandler += (_, _) => ShowLeagueEnd();
        battleCountdown.updateHandler += (_, _) => UpdateBattleTimeCount();
        refreshPrompt.OnRefreshClickEvent += isConfirmed => OnRefreshEvent?.Invoke(isConfirmed);
        refreshTournamentCountDown.updateHandler += (_, _) =>
        {
            if (refreshesByItself && refreshTournamentCountDown.timeSecs < 1)
                RefreshDue?.Invoke();
        };
    }

    protected override void Disabled()
    {
        refreshesByItself = false;
        rankingDlg.SetActive(false);
    }

    private static void Tap(Action action)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        action();
    }

    private void ShowLeagueEnd() => leagueEndLabel.Text = Utils.FormatDowncount(leagueEndCountdown.timeSecs);

    private void SwitchEnrollOrRival()
    {
        rivalNode.Active = data.isInLeague;
        if (data.isInLeague)
        {
            requirementView.SetActive(false);
            Utils.SetListContent(rivalPrefab, rivalGrid.Object, rivalList, data.rivals, (_, row, rival) => row.SetContent(rival, isglobal: true));
            rivalGrid.Reposition();
            return;
        }

        requirementView.ShowDialog(data.requires, DataStr.getString("ga.league.desc", data.name));
        enrollButton.Active = !IsGraded;
        gradeEnrollNode.Active = IsGraded;
        if (IsGraded)
            gradeGemCost.Text = Graded.GetVO()?.entranceCost?.costCount ?? "";
    }

    private void OnClickEnroll() => Tap(() => Leagues.EnrollTournamentArena(data.id));

    private void OnClickEnrollGradeByUseItem() => Tap(() => Graded.Enroll(GradeArenaProxy.ByItem));

    private void OnClickEnrollGradeByUseGem() => Tap(() => Graded.Enroll(GradeArenaProxy.ByGems));

    private void OnClickEdit() => Tap(IsGraded ? Leagues.GetGradeArenaParty : () => Leagues.GetWheelWarParty(data.id ?? ""));

    private void OnShowLegend()
    {
        if (data.ticketId > 0)
        {
            legend3v3Dlg.SetActive(true);
            legend3v3Dlg.SetContent(data.ticketId);
        }
        else if (IsGraded)
        {
            gradeLegendDlg.ShowDialogGradeArena();
        }
        else
        {
            legendDlg.ShowDialog();
        }
    }

    private void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
