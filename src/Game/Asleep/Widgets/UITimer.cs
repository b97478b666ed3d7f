namespace Game.Asleep.Widgets;

/// <summary>Writes a number of seconds as "1d1h1m1s".</summary>
public sealed class UITimer : Panel
{
    private static readonly UnitSettings[] Units = [new("s", 1, 60), new("m", 60, 60), new("h", 3600, 24), new("d", 86400)];

    public Label? Label;

    [Copied] private int time;

    public int Time
    {
        get => time;
        set
        {
            time = value;
            Utils.SetLabel(Label, Format(value));
        }
    }

    protected override void Created() => Utils.SetLabel(Label, Format(time));

    private static string Format(int seconds)
    {
        string text = "";
        foreach (var unit in Units)
        {
            int number = seconds / unit.NumSeconds;
            text = Utils.IntToString(unit.Modulo > 0 ? number % unit.Modulo : number) + unit.Unit + text;
        }

        return text;
    }

    /// <summary>A part of a time; its number restarts at the modulo, -1 for never.</summary>
    public sealed record UnitSettings(string Unit, int NumSeconds, int Modulo = -1);
}
