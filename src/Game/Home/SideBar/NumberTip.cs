namespace Game.Home.SideBar;

/// <summary>The badge on a button: how much waits there, or that something is new.</summary>
public sealed class NumberTip : Component
{
    public const int New = -1;

    private const int MostCounted = 9;
    private const float Margin = 14;

    public Label number = null!;

    /// <summary>Grows with a long text.</summary>
    public Widget? ground;

    /// <summary>Nobody counts more than nine of anything that waits.</summary>
    public static string Count(int waiting) =>
        waiting > MostCounted ? Utils.IntToString(MostCounted) + "+" : Utils.IntToString(waiting);

    /// <summary>Shows how much waits, if anything does.</summary>
    public void SetWaiting(int waiting)
    {
        if (waiting > 0)
            SetContent(Count(waiting));
        else
            SetActive(false);
    }

    /// <summary>Shows a number above 0 or <see cref="New"/>; else hides the badge.</summary>
    public void SetContent(int points)
    {
        if (points == New)
            SetContent(DataStr.getLocalString("common.new"));
        else if (points > 0)
            SetContent(Utils.IntToString(points));
        else
            SetActive(false);
    }

    public void SetContent(string text)
    {
        SetActive(true);
        number.Text = text;
        if (ground.IsAlive())
            ground.LocalScale = ground.LocalScale with { X = Math.Max(ground.LocalScale.Y, number.PixelSize.X + Margin) };
    }
}
