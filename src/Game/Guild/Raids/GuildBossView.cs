namespace Game.Guild.Raids;

/// <summary>A raid: the leader's briefing, two levels to choose from, the player's standing after a victory, and the way deeper in.</summary>
[StartupView(73, ApplicationFacade.MODULE_GUILD_BOSS)]
public sealed class GuildBossView : BossLairView
{
    public Landscape landscape = null!;
    public ViewObject stageStat = null!;
    public Card playerIcon = null!;
    public Label myPerformanceSum = null!;
    public Label myPerformance = null!;
    public Label myCombatRank = null!;
    public Label myRewardGroup = null!;
    public ViewObject dialogRoot = null!;
    public Label leaderName = null!;
    public EXT_PrintWriter leaderMsg = null!;
    public OTA_Texture leaderIcon = null!;

    /// <summary>The highest open level and the next one, or the two highest.</summary>
    public static List<ChildBossVO> Offered(List<ChildBossVO>? levels)
    {
        if (levels is not { Count: >= 2 })
            return [];
        int locked = levels.FindIndex(1, level => level.locked);
        return levels.GetRange((locked < 0 ? levels.Count - 1 : locked) - 1, 2);
    }

    public void SetContent(ViewBossVO vo, bool loadOTABg)
    {
        if (loadOTABg)
            landscape.FadeIn(vo.bossScene);
        ShowBoss(vo.battle!, Offered(vo.childs));
        stageStat.Active = false;
        dialogRoot.Active = vo is { isLeader: false, openDialog: true };
        if (!dialogRoot.Active)
        {
            BeginOptionAnim();
            return;
        }

        leaderName.Text = vo.leaderName ?? "";
        leaderIcon.SetLatestCardRes(Utils.IntToString(vo.leaderCard), Card.CardSizeT.SIZE_126_126);
        leaderMsg.SetText(DataStr.getString("guild.boss.brief", Label.Quote(PlayerInfoProxy.GetPlayerInfo()?.name), Label.Quote(vo.guildName)));
    }

    protected override void OnBoxesCollected()
    {
        var my = battleData!.my ?? new();
        stageStat.Active = true;
        if (PlayerInfoProxy.GetPlayerInfo()?.leaderCard is { } leader)
            playerIcon.SetDecorator(leader);
        myPerformanceSum.Text = Utils.IntToString(my.performance);
        myPerformance.Text = Utils.IntToString(my.curPerformance);
        myCombatRank.Text = Utils.IntToString(my.rank);
        myRewardGroup.Text = GuildBossResultGroup.TitleOf(my.group);
    }

    private void CloseStageStat()
    {
        stageStat.Active = false;
        SoundHelper.PlaySFX(SoundName.ON_GUILDRAID_ADVANCE);
        landscape.WalkOnce(() => Tell(LairActions.ReEnterBoss));
    }

    private void OnCloseDialog()
    {
        dialogRoot.Active = false;
        BeginOptionAnim();
    }

    // Another screen above a running fight would end its playback.
    private void OnRaidStatus()
    {
        if (!isLeaving)
            Tell(LairActions.ViewStatus);
    }

    private void OnClickParty()
    {
        if (!isLeaving)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_DECK_MANAGER);
    }
}
