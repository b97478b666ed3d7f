namespace Game.GuildWar.Bases;

/// <summary>The guild, its record, and the time until its battle or the way into it.</summary>
public sealed class GvGBaseTopBar : Component
{
    private const string Soon = "[FF0000]", Later = "[4C2916]";

    public GuildCrest crest = null!;
    public Label lb_level = null!;
    public Label lb_name = null!;
    public Label lb_vicNum = null!;
    public Label lb_failNum = null!;
    public Label lb_time = null!;
    public ViewObject leftTimePanel = null!;
    public ViewObject battleBtnPanel = null!;
    public ViewObject costPanel = null!;
    public Label lb_cost = null!;

    private long endTime;

    public void SetContent(GvGEnterBaseVO data)
    {
        crest.ShowPole(false);
        if (data.guildInfo is { } guild)
        {
            crest.SetContent(guild.crestBaseColor, guild.crestPrimaryColor, guild.crestEmblem, guild.crestStyleId);
            lb_level.Text = Utils.IntToString(guild.level);
            lb_name.Text = guild.name ?? "";
        }

        lb_vicNum.Text = Utils.IntToString(data.victoryNum);
        lb_failNum.Text = Utils.IntToString(data.failNum);
        costPanel.Active = data.mpCost > 0;
        lb_cost.Text = DataStr.getString("gvg.guildMainPageBattleground.text.battleCost", data.mpCost);
        endTime = Utils.getUnixTime_UTC_NOW() + (data.isWarStart ? 0 : data.leftTimeSec);
        updateLeftTimeLabel();
    }

    public void handleLeftTimeTick()
    {
        if (leftTimePanel.Active)
            updateLeftTimeLabel();
    }

    private void OnBattleClick() => GvGProxy.Instance?.GetBattleGroundData(1);

    private void updateLeftTimeLabel()
    {
        long leftSec = Math.Max(0, endTime - Utils.getUnixTime_UTC_NOW());
        leftTimePanel.Active = leftSec > 0;
        battleBtnPanel.Active = leftSec <= 0;
        lb_time.Text =
            DataStr.getString("gvg.guildBaseTopBar.text.noBattle", (leftSec <= Utils.secondsPerDay ? Soon : Later) + Utils.ts2DHM(leftSec));
    }
}
