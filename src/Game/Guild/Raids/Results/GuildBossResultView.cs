namespace Game.Guild.Raids.Results;

/// <summary>
/// A raid's outcome, the player's standing, everybody's by their groups, and the die. Its count-downs fetch the page again at
/// their end, but only after a time that really ran.
/// </summary>
[StartupView(73, ApplicationFacade.MODULE_GUILD_BOSS_RESULT)]
public sealed class GuildBossResultView : Component
{
    public const string Close = "close";
    public const string Roll = "roll";
    public const string ReEnter = "reEnter";

    public ScrollPanel panel = null!;
    public ViewObject groupList = null!;
    public GuildBossResultGroupView groupTemplate = null!;
    public ViewObject emptyHint = null!;
    public ViewObject rollPanel = null!;
    public Label rollNum = null!;
    public ViewObject rollNumObj = null!;
    public Label buttonTxt = null!;
    public CountDown countdown = null!;
    public GuildCrest crestObject = null!;
    public OTA_Texture bossIcon = null!;
    public Label battleResult = null!;
    public OTA_Texture playerIcon = null!;
    public Label myPerformance = null!;
    public Label myCombatRank = null!;
    public Label myRewardGroup = null!;
    public CountDown bossCountDown = null!;
    public Label vipTips = null!;
    public ClipPlayer dice = null!;

    /// <summary>On the two dice; a hundred is two zeros.</summary>
    public Label tens = null!, ones = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private readonly List<GuildBossResultGroupView> groups = [];
    private GuildBossResult data = new();

    public void SetContent(GuildBossResult vo)
    {
        data = vo;
        if (vo.crest is { } crest)
            crestObject.SetContent(crest.crestBaseColor, crest.crestPrimaryColor, crest.crestEmblem, crest.crestStyleId);
        bossIcon.SetLatestCardRes(Utils.IntToString(vo.imgID), Card.CardSizeT.SIZE_126_126);
        battleResult.Text = DataStr.getString("guild.boss.result_" + Utils.IntToString(vo.bossResult));
        bossCountDown.SetActive(vo.leftDieTime >= 1);
        bossCountDown.CountDownSecond = vo.leftDieTime;
        ShowGroups(vo.groups ?? []);
        ShowRoll(vo);
        ShowOwnStanding(vo);

        vipTips.SetActive(ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP));
        if (vipTips.Object.Active)
            vipTips.Text = DataStr.getString("vip.guildBoss.text.tips", GDSProxy.Instance.getGuildBossDoubleExpLowLevel());
    }

    private void ShowGroups(List<GuildBossResultGroup> all)
    {
        float top = 0;
        Utils.SetListContent(groupTemplate, groupList, groups, all, (_, group, entry) =>
        {
            group.LocalPosition = new Vector3(0, -top, 0);
            group.SetContent(entry, actionHandler);
            top += group.Height;
        });
        emptyHint.Active = all.Count == 0;
        panel.InvalidateBounds();
        panel.ResetPosition();
    }

    private void ShowRoll(GuildBossResult vo)
    {
        bool hasRolled = vo.rollNum != 0;
        rollPanel.Active = vo.HasTakenPart && (vo.isRoll || (!hasRolled && vo.leftRollTime > 0));
        rollNum.Text = Utils.IntToString(vo.rollNum);
        (tens.Text, ones.Text) = (Utils.IntToString(vo.rollNum / 10 % 10), Utils.IntToString(vo.rollNum % 10));
        rollNumObj.Active = hasRolled;
        buttonTxt.Text = DataStr.getString(hasRolled ? "guild.boss.list_viewAll" : "guild.boss.list_roll");
        countdown.SetActive(!hasRolled);
        countdown.CountDownSecond = vo.leftRollTime;
        if (vo.isRoll)
            dice.Play();
    }

    private void ShowOwnStanding(GuildBossResult vo)
    {
        if (PlayerInfoProxy.GetPlayerInfo()?.leaderCard is { } leader)
            playerIcon.SetLatestCardRes(Utils.IntToString(leader.imgID), Card.CardSizeT.SIZE_126_126);
        myPerformance.Text = vo.HasTakenPart ? Utils.IntToString(vo.my!.performance) : "-";
        myCombatRank.Text = vo.HasTakenPart ? Utils.IntToString(vo.my!.rank) : "-";
        myRewardGroup.Text = vo.HasTakenPart ? GuildBossResultGroup.TitleOf(vo.group) : "-";
    }

    private void OnRoll()
    {
        if (data.rollNum != 0)
        {
            OnCountdownOver();
            return;
        }

        actionHandler?.handleAction(Roll, sender: this);
        SoundHelper.PlaySFX(SoundName.ON_GUILDRAID_ROLLDICE);
    }

    private void OnCountdownOver() => actionHandler?.handleAction(ReEnter, sender: this);

    private void OnClose() => actionHandler?.handleAction(Close, sender: this);
}
