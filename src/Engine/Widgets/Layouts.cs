namespace Engine.Widgets;

/// <summary>A grid, table or panel that arranges what is below it.</summary>
public interface ILayout
{
    void Reposition();
}

/// <summary>
/// Layouts that were asked for during the frame run once, before it is drawn: grids and tables first, then the panels
/// that scroll them.
/// </summary>
public static class Layouts
{
    // Two layouts that keep asking for each other go on in the next frame.
    private const int MostInAFrame = 2000;

    private static readonly List<ILayout> Requested = [];

    public static void Request(ILayout layout)
    {
        if (!Requested.Contains(layout))
            Requested.Add(layout);
    }

    internal static void Run()
    {
        for (int i = 0; i < MostInAFrame && Requested.Count > 0; i++)
        {
            int next = Math.Max(0, Requested.FindIndex(static layout => layout is not ScrollPanel));
            var layout = Requested[next];
            Requested.RemoveAt(next);
            if (layout is not Component component || (component.IsAlive() && component.On))
                Run(layout);
        }
    }

    internal static void Reset() => Requested.Clear();

    private static void Run(ILayout layout)
    {
        try
        {
            layout.Reposition();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The layout of {layout}");
        }
    }
}
