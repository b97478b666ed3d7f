namespace Game.App.Container;

/// <summary>
/// Where a short message covers no words of the screen and, if there is such a place, no frame's edge and nothing that can be touched either: as
/// near to the upper edge as there is room, and rather in the middle than beside it.
/// </summary>
internal static class HintPlace
{
    private const float Step = 3, Lowest = 0.98f;

    /// <summary>How far it stays from the edge of a frame in which it lies.</summary>
    private const float Inset = 8;

    /// <summary>A frame lower than this belongs to the words in it, and a touch box higher than this to the whole screen.</summary>
    private const float Roomy = 200, Vast = 400;

    /// <summary>What covers the screen and is less clear than this darkens all that lies behind it.</summary>
    private const float Dim = 0.2f;

    /// <summary>
    /// How far the message's ground may lie beside the middle and below the upper edge. It stays where it is for as long as that is free.
    /// </summary>
    public static Vector2 Find(HintStrip strip, Vector2 size, Vector2 present)
    {
        // In world space the screen is 2 units high.
        float unit = 2f / Screen.Height;
        var widgets = World.Root.GetAll<Widget>();
        float curtain = widgets.Where(widget => widget is Sprite { On: true, Alpha: > Dim } && CoversScreen(widget))
            .Select(widget => widget.Position.Z).DefaultIfEmpty(float.MaxValue).Min();
        var words = BoxesOf(widget => widget is Label { Alpha: > 0, Text.Length: > 0 });
        var frames = BoxesOf(widget => widget is Sprite { Alpha: > Dim, Kind: SpriteKind.Sliced });
        List<Box2> things =
        [
            .. frames.Where(frame => frame.Size.Y < Roomy * unit),
            .. World.Root.GetAll<TouchBox>().Where(touch => touch.On && touch.Position.Z < curtain && Bounds.IsInWindow(touch))
                .Select(touch => touch.WorldBox).Where(box => box.Size.Y < Vast * unit),
        ];

        // Beside the middle it still reaches there, unless that leaves no room. Then large gaps have to do: a finer search would hold up the frame.
        float margin = MathF.Max(0, Screen.Width - size.X) / 2, aside = MathF.Min(size.X / 2, margin);
        // It may have grown.
        bool hasRoom = MathF.Abs(present.X) <= margin && present.Y + size.Y < Screen.Height * Lowest;
        foreach ((float reach, bool mayCrossFrames) in (ReadOnlySpan<(float, bool)>)[(0, false), (aside, false), (margin, false), (0, true)])
        {
            if (hasRoom && IsFree(At(present), mayCrossFrames))
                return present;

            for (float top = 0; top + size.Y < Screen.Height * Lowest; top += reach > aside ? Step * 8 : Step)
            {
                // What lies in the middle is in the way everywhere.
                if (reach <= aside && !IsFree(At(new Vector2(0, top)) with { Left = 0, Right = 0 }, mayCrossFrames))
                    continue;
                for (float way = 0; way <= reach; way += Step * 8)
                {
                    foreach (float x in (ReadOnlySpan<float>)[-way, way])
                    {
                        if (IsFree(At(new Vector2(x, top)), mayCrossFrames))
                            return new Vector2(x, top);
                    }
                }
            }
        }

        return Vector2.Zero;

        Box2 At(Vector2 place) => Box2.Around(new Vector2(place.X, Screen.Height / 2f - place.Y - size.Y / 2) * unit, size * unit);

        List<Box2> BoxesOf(Func<Widget, bool> isMeant) =>
        [
            .. widgets.Where(widget => widget.On && isMeant(widget) && widget.Position.Z < curtain)
                .Where(widget => widget.Object.Parent != strip.Object && Bounds.IsInWindow(widget))
                .Select(widget => Bounds.InWorld(widget.Object)),
        ];

        bool IsFree(Box2 box, bool mayCrossFrames)
        {
            if (words.Exists(box.Overlaps))
                return false;
            var inside = Box2.Around(box.Center, box.Size + new Vector2(2 * Inset * unit));
            return mayCrossFrames || !(things.Exists(box.Overlaps) || frames.Exists(frame => box.Overlaps(frame) && !frame.Contains(inside)));
        }
    }

    private static bool CoversScreen(Widget widget)
    {
        var box = Bounds.InWorld(widget.Object);
        float side = (float)Screen.Width / Screen.Height * 0.99f;
        return box.Contains(new Vector2(-side, -0.99f)) && box.Contains(new Vector2(side, 0.99f));
    }
}
