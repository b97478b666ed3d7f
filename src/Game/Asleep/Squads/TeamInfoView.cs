namespace Game.Asleep.Squads;

/// <summary>The totals of a team.</summary>
public sealed class TeamInfoView : Component
{
    public Label lb_hp = null!;
    public Label lb_atk = null!;
    public Label lb_speed = null!;

    public void SetContent(int health, int attack, int speed)
    {
        lb_hp.Text = Utils.IntToString(health);
        lb_atk.Text = Utils.IntToString(attack);
        lb_speed.Text = Utils.IntToString(speed);
    }
}
