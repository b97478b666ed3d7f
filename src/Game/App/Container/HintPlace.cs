namespace Game.App.Container;

/// <summary>
/// Where a short message covers no words of the screen and, if there is such a place, no frame's edge either: as near to the upper edge as
/// there is room.
/// </summary>
internal static class HintPlace
{
    private const float Step = 6, Lowest = 0.98f;

    /// <summary>What covers the screen and is less clear than this darkens all that lies behind it.</summary>
    private const float Dim = 0.2f;

    /// <summary>How far below the upper edge the message's ground may begin. It stays where it is for as long as that is free.</summary>
    public static float Find(HintStrip strip, Vector2 size, float present)
    {
        // In world space the screen is 2 units high.
        float unit = 2f / Screen.Height;
        List<Widget> widgets = World.Root.GetAll<Widget>();
        float curtain = widgets.Where(widget => widget is Sprite { On: true, Alpha: > Dim } && CoversScreen(widget))
            .Select(widget => widget.Position.Z).DefaultIfEmpty(float.MaxValue).Min();
        List<Box2> words = BoxesOf(widget => widget is Label { Alpha: > 0, Text.Length: > 0 });
        List<Box2> frames = BoxesOf(widget => widget is Sprite { Alpha: > Dim, Kind: SpriteKind.Sliced });

        foreach (bool mayCrossFrames in (ReadOnlySpan<bool>)[false, true])
        {
            if (IsFree(present, mayCrossFrames))
                return present;
            for (float top = 0; top + size.Y < Screen.Height * Lowest; top += Step)
            {
                if (IsFree(top, mayCrossFrames))
                    return top;
            }
        }

        return 0;

        List<Box2> BoxesOf(Func<Widget, bool> isMeant) =>
        [
            .. widgets.Where(widget => widget.On && isMeant(widget) && widget.Position.Z < curtain && widget.Object.Parent != strip.Object)
                .Select(widget => Bounds.InWorld(widget.Object)),
        ];

        bool IsFree(float top, bool mayCrossFrames)
        {
            var place = Box2.Around(new Vector2(0, 1 - (top + size.Y / 2) * unit), size * unit);
            return !words.Exists(place.Overlaps) && (mayCrossFrames || !frames.Exists(frame => place.Overlaps(frame) && !frame.Contains(place)));
        }
    }

    private static bool CoversScreen(Widget widget)
    {
        Box2 box = Bounds.InWorld(widget.Object);
        float side = (float)Screen.Width / Screen.Height * 0.99f;
        return box.Contains(new Vector2(-side, -0.99f)) && box.Contains(new Vector2(side, 0.99f));
    }
}
