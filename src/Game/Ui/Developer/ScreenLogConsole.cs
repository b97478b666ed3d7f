namespace Game.Ui.Developer;

/// <summary>The last errors on the screen, for developers. Messages may come from any thread.</summary>
public static class ScreenLogConsole
{
    private const int MostLines = 21;
    private const float Depth = -680;

    private static List<string> mLines = [];
    private static Label? window;

    public static IReadOnlyList<string> Lines
    {
        get
        {
            lock (mLines)
                return [.. mLines];
        }
    }

    /// <summary>Keeps a message in development builds.</summary>
    public static void Log(string message)
    {
        if (!Versions.isDevelop)
            return;
        lock (mLines)
        {
            if (mLines.Count >= MostLines)
                mLines.RemoveAt(0);
            mLines.Add(message);
        }
    }

    /// <summary>Shows what there is; a tap beside it clears it.</summary>
    public static void DisplayDebugMessage()
    {
        var lines = Lines;
        if (lines.Count == 0 || MainContainer.instance is not { } container)
            return;
        window = window.OrNone() ?? MakeLabel(container.RootPanel.Object);
        window.Text = string.Join("\n", lines);
        MainContainer.ShowScreenMaskWithCounter(mLines, true, _tapAction: ClearLog);
    }

    public static void ClearLog()
    {
        lock (mLines)
            mLines.Clear();
        window.OrNone()?.Object.Destroy();
        MainContainer.ShowScreenMaskWithCounter(mLines, false);
    }

    private static Label MakeLabel(ViewObject parent)
    {
        var label = new ViewObject("Console", parent) { Layer = parent.Layer }.Add<Label>();
        label.Pivot = Pivot.TopLeft;
        label.Markup = false;
        label.LineWidth = Screen.Width - 40;
        label.LocalPosition = new Vector3(20, -20, Depth);
        label.LocalScale = new Vector3(14, 14, 1);
        return label;
    }
}
