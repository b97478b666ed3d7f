using System.Numerics;
using Host;

namespace Desktop;

/// <summary>
/// Tells what can be read and touched in the window, who locks touch and why a press didn't count, whenever that changes, for programs
/// that play with a real mouse.
/// </summary>
internal sealed class ScreenTeller(GameWindow window)
{
    private const int FramesBetweenLooks = 10;

    // Where a hand would try: the middle first, and near the edges when something lies on it.
    private static readonly Vector2[] Tries = [new(0.5f, 0.5f), new(0.5f, 0.05f), new(0.05f, 0.5f), new(0.95f, 0.5f), new(0.5f, 0.95f)];

    private string last = "";

    public void Look()
    {
        if (Clock.FrameCount % FramesBetweenLooks != 0 || Display.ShowsOldScene)
            return;
        string told = Json.Write(new Dictionary<string, object>
        {
            ["texts"] = Sight.Texts,
            ["lockedBy"] = MainContainer.instance?.TouchHolders.ToList() ?? [],
            ["ignoredPress"] = Pointer.IgnoredPress,
            ["places"] = World.Root.GetAll<TouchBox>().Select(Describe).OfType<Dictionary<string, object>>().ToList(),
        });
        if (told == last)
            return;
        last = told;
        Console.WriteLine(told);
    }

    private Dictionary<string, object>? Describe(TouchBox box)
    {
        if (!box.IsRunning || FreePointOf(box) is not { } free)
            return null;
        var point = window.FromScreen(free);
        return new Dictionary<string, object>
        {
            ["name"] = box.Object.Name,
            ["text"] = box.GetInChildren<Label>()?.Text ?? "",
            ["x"] = (int)point.X,
            ["y"] = (int)point.Y,
        };
    }

    private static Vector2? FreePointOf(TouchBox box)
    {
        var area = box.ScreenBox;
        foreach (var part in Tries)
        {
            var point = new Vector2(area.Left + part.X * area.Width, area.Bottom + part.Y * area.Height);
            if (point.X >= 0 && point.X < Screen.Width && point.Y >= 0 && point.Y < Screen.Height && Pointer.HitTest(point) == box.Object)
                return point;
        }

        return null;
    }
}
