using System.Globalization;

namespace Game.Guild.Hall;

/// <summary>The league's war for buildings: the guild's standing, the present period and the way in.</summary>
public sealed class GuildMainPageView : BaseMainPageView
{
    public Label mLabelLevel = null!;
    public Label mLabelPromote = null!;
    public Label mLabelDemote = null!;
    public Label mLabelState = null!;
    public Label mLabelEnter = null!;
    public PictureButton mButtonEnter = null!;
    public OTA_Texture mOTABackground = null!;

    /// <summary>From the middle to that of a half, where the ways up and down stand.</summary>
    private const float HalfWidth = 126;

    private GvGInfo war = new();

    public override void SetContent(GuildVO guild)
    {
        war = guild.gvgInfo ??= new GvGInfo();
        mLabelState.Text = DataStr.getString(StateKey(war), Label.Quote(war.rivalGuild), LocalTime(war.battleTime));
        mLabelEnter.Text = DataStr.getString(war.period == GvGPeriod.Battle ? "arena.battle" : "gvg.main.button.enter");
        mButtonEnter.isEnabled = war.period is GvGPeriod.Prepare or GvGPeriod.Battle
            || (war.period == GvGPeriod.Enroll && guild.guildInfo?.IsLeader == true);

        mLabelLevel.Text = DataStr.getString("gvg.main.league") + ":" + war.stageName;
        ShowWay(mLabelPromote, "gvg.main.promote.remain", war.currentRise, war.fullRise, -HalfWidth);
        ShowWay(mLabelDemote, "gvg.main.demote.remain", war.currentSink, war.fullSink, HalfWidth);
        mOTABackground.SetMiscRes("guild_war", poolID: AssetPoolId.GVG_OTHERS, callback: _ => mOTABackground.SetGray(war.period == GvGPeriod.None));
    }

    /// <summary>There is no way up from the highest league, and none down from the lowest. The other way has the middle then.</summary>
    private void ShowWay(Label label, string key, int done, int needed, float x)
    {
        label.SetActive(needed > 0);
        label.Text = DataStr.getString(key, GuildTexts.Fraction(done, needed));
        label.LocalPosition = label.LocalPosition with { X = war is { fullRise: > 0, fullSink: > 0 } ? x : 0 };
    }

    private static string StateKey(GvGInfo war) => war.period switch
    {
        GvGPeriod.Enroll => "gvg.main.status.desc.enroll",
        GvGPeriod.Match => "gvg.main.status.desc.match",
        GvGPeriod.Prepare => "gvg.main.status.desc.prepare",
        GvGPeriod.PreBattle => "gvg.main.status.desc.beforebattle",
        GvGPeriod.Battle => "gvg.main.status.desc.duringbattle",
        GvGPeriod.LateBattle => "gvg.main.status.desc.afterbattle",
        GvGPeriod.Reward => "gvg.main.status.desc.award",
        _ => "gvg.main.status.desc.notEnroll",
    };

    private static string LocalTime(long time) =>
        TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(time), Clock.Source.Zone)
            .ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);

    private void OnButtonEnterClick()
    {
        switch (war.period)
        {
            case GvGPeriod.Battle:
                NewGvGProxy.Instance?.RequestOppBuildingInfo();
                break;
            case GvGPeriod.Prepare:
                NewGvGProxy.Instance?.RequestOwnBuildingInfo();
                break;
            case GvGPeriod.Enroll:
                SideBarClickCommand.Open(ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY, new object?[] { war.timeID, war.battleTimeZone });
                break;
        }
    }

    private void OnRewardClick() => GuildProxy.Instance?.GetGuildWarReward();

    private void OnButtonHelpClick() =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.GVG_BATTLE);
}
