using Artwork.Pictures;
using SkiaSharp;
using ContactSheet = Tour.ContactSheet;

namespace Tools;

/// <summary>Compares today's pictures with those that an earlier commit painted into a folder.</summary>
internal static class Changes
{
    private const int Columns = 5;
    private const int Rows = 4;
    private const int SheetWidth = 1820;

    /// <summary>Pictures are compared by the mean colours of squares of this size: single pixels along edges change with every breath.</summary>
    private const int Square = 4;

    /// <summary>What a part of a colour, of 255, may change without being seen.</summary>
    private const int Unseen = 12;

    private sealed record Change(string Name, SKImage? Old, SKImage New, int Squares, SKRectI Area)
    {
        public string Title => $"{Subject}, {Extent}";

        private string Subject => GamePictures.IsOfCard(Name)
            ? $"{LocalServer.World.World.Load().FindText($"card.name.{Id}", "en")} {Id}"
            : Name;

        private string Id => Name[(Name.LastIndexOfAny(['/', '_']) + 1)..];

        private string Extent => Old == null ? "new" : Area.IsEmpty ? "another size"
            : $"{Math.Max(1, Squares * Square * Square * 100 / (New.Width * New.Height))}%";
    }

    public static int Show(string file, string earlier, string[] wanted)
    {
        var today = new GamePictures();
        string[] names = today.Find(wanted);
        Change[] changes = [.. names.AsParallel()
            .Select(name => Compare(name, today.Maker.Make(name), Path.Combine(earlier, name + ".png")))
            .OfType<Change>()
            .OrderByDescending(change => change.Squares).ThenBy(change => change.Name, StringComparer.Ordinal)];
        Console.WriteLine($"{names.Length} compared, {(changes.Length == 0 ? "none differs" : $"{changes.Length} differ, the most changed first:")}");
        foreach (var (index, page) in changes.Chunk(Columns * Rows).Index())
        {
            string name = index == 0 ? file : Path.ChangeExtension(file, $"{index + 1}.png");
            Console.WriteLine($"{name}: {string.Join("; ", page.Select(change => change.Title))}");
            Draw(page, name);
        }

        return 0;
    }

    private static Change? Compare(string name, SKImage? now, string file)
    {
        if (now == null)
            return null;
        var then = File.Exists(file) ? SKImage.FromEncodedData(file) : null;
        if (then == null || now.Info.Size != then.Info.Size)
            return new Change(name, then, now, int.MaxValue, default);
        var (area, squares) = Difference(then, now);
        if (squares > 0)
            return new Change(name, then, now, squares, area);
        now.Dispose();
        then.Dispose();
        return null;
    }

    private static (SKRectI Area, int Squares) Difference(SKImage then, SKImage now)
    {
        using var before = Coarse(then);
        using var after = Coarse(now);
        ReadOnlySpan<byte> a = before.GetPixelSpan(), b = after.GetPixelSpan();
        var area = SKRectI.Empty;
        int squares = 0;
        for (int i = 0; i < a.Length; i += 4)
        {
            if (Math.Abs(a[i] - b[i]) <= Unseen && Math.Abs(a[i + 1] - b[i + 1]) <= Unseen
                && Math.Abs(a[i + 2] - b[i + 2]) <= Unseen && Math.Abs(a[i + 3] - b[i + 3]) <= Unseen)
                continue;
            var square = SKRectI.Create(i / 4 % before.Width * Square, i / 4 / before.Width * Square, Square, Square);
            area = squares++ == 0 ? square : SKRectI.Union(area, square);
        }

        return (area, squares);
    }

    private static SKBitmap Coarse(SKImage picture)
    {
        var coarse = new SKBitmap(new SKImageInfo(
            (picture.Width + Square - 1) / Square, (picture.Height + Square - 1) / Square, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var pixels = coarse.PeekPixels();
        picture.ScalePixels(pixels, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        return coarse;
    }

    private static void Draw(Change[] page, string file)
    {
        int width = page.Max(change => change.New.Width), height = page.Max(change => change.New.Height);
        int columns = Math.Min(Columns, page.Length), gap = width / 30, right = width + gap;
        using var sheet = new ContactSheet(columns, Math.Min(right + width, SheetWidth / columns));
        using var frame = new SKPaint { Color = SKColors.Yellow, IsStroke = true, StrokeWidth = gap / 3f };
        foreach (var change in page)
        {
            using var pair = SKSurface.Create(new SKImageInfo(right + width, height));
            pair.Canvas.Clear(SKColors.DarkSlateGray);
            if (change.Old != null)
                pair.Canvas.DrawImage(change.Old, 0, 0, SKSamplingOptions.Default);
            pair.Canvas.DrawImage(change.New, right, 0, SKSamplingOptions.Default);
            // A small change would be hard to find.
            var area = SKRectI.Inflate(change.Area, gap, gap);
            area.Offset(right, 0);
            if (!change.Area.IsEmpty && area.Width * area.Height < width * height / 4)
                pair.Canvas.DrawRect(area, frame);
            sheet.Add(change.Title, pair.Snapshot());
        }

        sheet.Write(file);
    }
}
