namespace Game.Ui.Countdowns;

/// <summary>Shows hours, minutes and seconds in places of their own.</summary>
public sealed class CountDownLabel : Component
{
    public Label? l_h;
    public Label? l_m;
    public Label? l_s;

    /// <summary>Takes the three parts with commas between them: "1H,5M,3S".</summary>
    public void setTime(string? str)
    {
        if (str?.Split(',') is not [var hours, var minutes, var seconds, ..])
            return;
        Utils.SetLabel(l_h, hours);
        Utils.SetLabel(l_m, minutes);
        Utils.SetLabel(l_s, seconds);
    }
}
