namespace Game.Pvp.Runs;

/// <summary>How a run stands; the league screen shows it in place of the rank.</summary>
public abstract class RunInfo : Component
{
    public Label lab_win = null!;
    public Label lab_lose = null!;
    public Sprite spr_level = null!;

    public static string BadgeOf(int level) => "level_" + Utils.IntToString(level);

    protected void Show(RunFieldVO? field, int level)
    {
        SetActive(field != null);
        if (field == null)
            return;
        lab_win.Text = FormattableString.Invariant($"{field.win} / {field.winLimit}");
        lab_lose.Text = FormattableString.Invariant($"{field.lose} / {field.loseLimit}");
        spr_level.SpriteName = BadgeOf(level);
    }
}
