namespace Game.Guild.Hall;

/// <summary>The slide with the guild's running or last war.</summary>
public sealed class PResult : Component
{
    private const int Running = 0;
    private const int Victory = 1;

    public GSliderPage sliderPage = null!;
    public PGuildItem item1 = null!;
    public PGuildItem item2 = null!;
    public Label vs1 = null!;
    public Label vs2 = null!;
    public ViewObject go_remain = null!;
    public Label l_time = null!;
    public ViewObject go_result = null!;
    public Sprite sp_res = null!;
    public Label l_result = null!;
    public ViewObject ContentRoot = null!;
    public ViewObject NoResultTips = null!;

    private GuildWarResultVO? vo;

    public void UpdateResult(GuildWarResultVO? result)
    {
        vo = result;
        sliderPage.inSlide = ContentRoot.Active = result != null;
        NoResultTips.Active = result == null;
        if (result == null)
            return;

        sliderPage.titleKey = result.status == Running ? "guild.slide.war" : "guild.slide.result";
        item1.SetInfo(result.myGuild);
        item2.SetInfo(result.otherGuild);
        vs1.Text = Utils.IntToString(result.score1);
        vs2.Text = Utils.IntToString(result.score2);
        go_remain.Active = result.status == Running;
        go_result.Active = result.status != Running;
        bool won = result.status == Victory;
        sp_res.SpriteName = won ? "arena_battle_victory" : "arena_battle_lost";
        l_result.Text = DataStr.getString(won ? "gvg.guildMainPageNewsResult.text.victory" : "gvg.guildMainPageNewsResult.text.defeated");
        ShowTimeLeft();
    }

    protected override void Enabled() => CallLater(ShowTimeLeft, after: 0.1f, every: 1);

    protected override void Disabled() => CancelCalls();

    private void ShowTimeLeft()
    {
        if (vo is { status: Running })
            l_time.Text = GuildNewMain.TimeUntil("gvg.guildMainPageBattleground.text.battleStarted", vo.warEndTime);
    }
}
