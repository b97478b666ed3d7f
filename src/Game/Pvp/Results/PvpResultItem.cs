namespace Game.Pvp.Results;

/// <summary>A line of a battle's result: what the points are for, and how many.</summary>
public sealed class PvpResultItem : Component
{
    private const string StreakRow = "bonus";

    public Label lb_title = null!;
    public Label lb_desc = null!;

    /// <summary>The points.</summary>
    public Label lb_might = null!;

    public Label lb_streakBonus = null!;
    public Label lb_ItemType = null!;
    public Sprite sp_ItemType = null!;

    public void SetContent(ResultRowVO row, bool win, PVPMode mode)
    {
        string? reason = row.type switch
        {
            "basePoint" => win ? "victory" : "defeat",
            "dominationPoints" => "survive",
            StreakRow => "streak",
            "mightPool" => "bonusmight",
            _ => null,
        };
        lb_title.Text = reason == null ? "" : DataStr.getString("pvp.result.title." + reason);
        lb_desc.Text = reason == null ? "" : DataStr.getString("pvp.result.desc." + reason);
        lb_might.Text = Numerals.Write(row.point);

        switch (mode)
        {
            case PVPMode.PVP_CASTLE_MARCHING_ENCOUNTER or PVPMode.PVP_CASTLE_NPC_ENCOUNTER or PVPMode.PVP_CASTLE_GARRISON_ENCOUNTER:
                sp_ItemType.SpriteName = "castle_pvp_point";
                lb_ItemType.SetActive(false);
                lb_streakBonus.SetActive(false);
                break;
            case PVPMode.PVP_ARENA:
                sp_ItemType.SpriteName = "common_might";
                lb_ItemType.SetActive(true);
                lb_ItemType.Text = DataStr.getString("pvp.rewards.tab.might");
                lb_streakBonus.SetActive(row.type == StreakRow);
                lb_streakBonus.Text = $"(+{Utils.IntToString(row.streakBonus)}%)";
                break;
        }
    }
}
