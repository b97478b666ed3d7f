namespace Game.Pvp.Leagues;

public sealed class TournamentLeagueListItem : Component
{
    public Label nameLabel = null!;
    public Label label3v3 = null!;
    public Label seasonRemain = null!;
    public DownCounting seasonRemainTimer = null!;
    public OTA_Texture backGround = null!;
    public Sprite leagueBorder = null!;
    public Sprite emblem = null!;
    public Picture boxIcon = null!;
    public PictureButton btnEnter = null!;
    public ViewObject buttonReqire = null!;
    [SetByCode] public TournamentLeagueRequirementView? requirementDialog;
    [SetByCode] public TournamentLeagueItemVO? data;

    /// <summary>The sprite that stands for a league.</summary>
    public static string EmblemOf(string? id, int leagueType) => "league_emblem_" + id switch
    {
        TournamentType.RANDOM_ARENA or TournamentType.Grade_ARENA or TournamentType.TEAMS => id.ToLowerInvariant(),
        _ => Utils.IntToString(Math.Clamp(leagueType, 1, TournamentHistory.Types)),
    };

    /// <param name="isRefresh">The count-down runs on.</param>
    public void SetContent(TournamentLeagueItemVO? league, bool isRefresh)
    {
        if (league == null)
            return;
        data = league;
        nameLabel.Text = league.name ?? "";
        if (!isRefresh)
            seasonRemainTimer.timeSecs = (int)league.remainTime;
        ShowRemainTime();
        leagueBorder.Color = TournamentLeagueItemVO.GetLeagueTypeColor(league.leagueType, league.isArena3v3);
        backGround.SetMiscRes(league.pic ?? "");
        boxIcon.SetActive(league.roundsAtk == 1);
        emblem.SetActive(league.roundsAtk != 1);
        emblem.SpriteName = EmblemOf(league.id, league.leagueType);
        label3v3.Text = league.isArena3v3 ? $"{league.season}: {league.arena3v3Period}" : league.season ?? "";
        buttonReqire.Active = league.requires != null;
    }

    public void OnClickEnter()
    {
        if (data == null || TournamentProxy.Instance is not { } leagues)
            return;
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (data.arena3v3 == Tournament3v3Period.Enroll)
            leagues.Enter3v3();
        else if (data.arena3v3 is Tournament3v3Period.Deploy or Tournament3v3Period.PreBattle)
            leagues.Get3v3Party();
        else
            leagues.enterTournamentArena(data.id);
    }

    public void OnClickShowRequirement()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        requirementDialog?.SetTitle(data?.name);
        requirementDialog?.ShowDialog(data?.requires, null);
    }

    protected override void Created() => seasonRemainTimer.updateHandler += (_, _) => UpdateRemainTime();

    protected override void Enabled() => SetContent(data, isRefresh: true);

    private void UpdateRemainTime()
    {
        ShowRemainTime();
        bool isNextPeriod = seasonRemainTimer.timeSecs < 1 && data is { isArena3v3: true, remainTime: >= 1 };
        if (isNextPeriod && ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() == ApplicationFacade.GET_TOURNAMENT_LIST)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.GET_TOURNAMENT_LIST);
    }

    private void ShowRemainTime()
    {
        int left = seasonRemainTimer.timeSecs;
        btnEnter.isEnabled = left > 0;
        seasonRemain.Text = DataStr.getString("dummyitem.timeremaining") + Utils.FormatDowncount(left);
    }
}
