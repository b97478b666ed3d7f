namespace Engine.Widgets;

/// <summary>A grid, table or panel that arranges what is below it.</summary>
public interface ILayout
{
    void Reposition();
}

/// <summary>Layouts that were asked for during the frame run once, before it is drawn.</summary>
public static class Layouts
{
    private static readonly List<ILayout> requested = [];

    public static void Request(ILayout layout)
    {
        if (!requested.Contains(layout))
            requested.Add(layout);
    }

    internal static void Run()
    {
        // Laying out may ask for another layout, which then comes this frame too.
        for (int i = 0; i < requested.Count; i++)
        {
            if (requested[i] is not Component component || component.IsAlive())
                requested[i].Reposition();
        }

        requested.Clear();
    }

    internal static void Reset() => requested.Clear();
}
