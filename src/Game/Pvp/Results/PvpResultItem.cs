namespace Game.Pvp.Results;

/// <summary>One part of the points of a battle.</summary>
public class PvpResultItem : Component
{
    public Label lb_title = null!;
    public Label lb_desc = null!;
    public Label lb_point = null!;

    /// <summary>The name of the points, in an arena.</summary>
    public Label lb_type = null!;

    public Label lb_streak = null!;
    public Sprite sp_icon = null!;
    public RowEntrance entrance = null!;

    /// <param name="place">Rows come in one after another.</param>
    public void SetContent(ResultRowVO row, bool win, PVPMode mode, int place)
    {
        string? reason = row.type switch
        {
            "basePoint" => win ? "victory" : "defeat",
            "dominationPoints" => "survive",
            "bonus" => "streak",
            "mightPool" => "bonusmight",
            _ => null,
        };
        lb_title.Text = reason == null ? "" : DataStr.getString("pvp.result.title." + reason);
        lb_desc.Text = reason == null ? "" : DataStr.getString("pvp.result.desc." + reason);
        Utils.SetLabel(lb_point, row.point);

        bool isArena = mode == PVPMode.PVP_ARENA;
        sp_icon.SpriteName = isArena ? "common_might" : "castle_pvp_point";
        lb_type.Text = isArena ? DataStr.getString("pvp.rewards.tab.might") : "";
        lb_streak.Text = isArena && row.type == "bonus" ? $"(+{Utils.IntToString(row.streakBonus)}%)" : "";
        entrance.Play(place);
    }
}
