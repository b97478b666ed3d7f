namespace Game.App.Container;

/// <summary>Where a short message covers no words of the screen: as near to the upper edge as there is room.</summary>
internal static class HintPlace
{
    private const float Step = 6, Lowest = 0.85f;

    /// <summary>How far below the upper edge the message's ground may begin. It stays where it is for as long as that is free.</summary>
    public static float Find(HintStrip strip, Vector2 size, float present)
    {
        // In world space the screen is 2 units high.
        float unit = 2f / Screen.Height;
        List<Box2> taken = [.. World.Root.GetAll<Label>().Where(label => IsRead(label, strip)).Select(label => Bounds.InWorld(label.Object))];
        bool IsFree(float top) => !taken.Exists(Box2.Around(new Vector2(0, 1 - (top + size.Y / 2) * unit), size * unit).Overlaps);

        if (IsFree(present))
            return present;
        for (float top = 0; top + size.Y < Screen.Height * Lowest; top += Step)
        {
            if (IsFree(top))
                return top;
        }

        return 0;
    }

    private static bool IsRead(Label label, HintStrip strip) =>
        label is { On: true, Alpha: > 0, Text.Length: > 0 } && label.Object.Parent != strip.Object;
}
