namespace Engine.Content;

/// <summary>
/// All pictures in memory, those used last in front. What exceeds the limit is freed from the end; whoever draws such a
/// picture again makes it again.
/// </summary>
internal static class PictureCopies
{
    private static PictureCopy? newest;
    private static PictureCopy? oldest;
    private static long size;

    /// <summary>How many bytes they may take together: as many as a few screens take. What takes long to paint is kept in the data folder.</summary>
    public static long Limit { get; set; } = 96L << 20;

    public static void Add(PictureCopy copy)
    {
        Link(copy);
        size += copy.Size;
        // What this drawing has used it may need again before it ends.
        while (size > Limit && oldest is { } last && last.LastDrawing != Display.DrawingNumber)
            Remove(last);
    }

    public static void Touch(PictureCopy copy)
    {
        copy.LastDrawing = Display.DrawingNumber;
        if (copy == newest)
            return;
        Unlink(copy);
        Link(copy);
    }

    public static void Remove(PictureCopy copy)
    {
        Unlink(copy);
        size -= copy.Size;
        copy.Owner.Forget(copy);
        copy.Image.Dispose();
    }

    private static void Link(PictureCopy copy)
    {
        copy.LastDrawing = Display.DrawingNumber;
        copy.Older = newest;
        copy.Newer = null;
        if (newest != null)
            newest.Newer = copy;
        newest = copy;
        oldest ??= copy;
    }

    private static void Unlink(PictureCopy copy)
    {
        if (copy.Newer != null)
            copy.Newer.Older = copy.Older;
        else
            newest = copy.Older;
        if (copy.Older != null)
            copy.Older.Newer = copy.Newer;
        else
            oldest = copy.Newer;
    }
}
