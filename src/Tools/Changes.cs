using System.Globalization;
using Artwork.Pictures;
using SkiaSharp;
using ContactSheet = Tour.ContactSheet;

namespace Tools;

/// <summary>Compares today's pictures with those that an earlier commit painted into a folder.</summary>
internal static class Changes
{
    private const int Columns = 5;
    private const int Rows = 4;
    private const int CellWidth = 364;

    /// <summary>A colour has changed when one of its parts, of 255, has by more than this.</summary>
    private const int Unseen = 12;

    /// <summary>So many changed pixels are overlooked.</summary>
    private const int Few = 12;

    private sealed record Change(string Name, SKImage? Old, SKImage? New, int Pixels, SKRectI Area)
    {
        public int Percent => (int)Math.Ceiling(100.0 * Pixels / ((New ?? Old)!.Width * (New ?? Old)!.Height));

        public string Title => $"{CardName}{Name[(Name.LastIndexOf('/') + 1)..]}, {(Old == null ? "new" : New == null ? "gone" : $"{Percent}%")}";

        private string CardName => Name.StartsWith("Cards/", StringComparison.Ordinal)
            && int.TryParse(Name[(Name.LastIndexOf('/') + 1)..], CultureInfo.InvariantCulture, out int id)
            && LocalServer.World.World.Load().FindCard(id) is { } card ? card.Name + " " : "";
    }

    public static int Show(string file, string earlier, string[] wanted)
    {
        var today = new GamePictures();
        string[] old = [.. Directory.EnumerateFiles(earlier, "*.png", SearchOption.AllDirectories)
            .Select(path => Path.ChangeExtension(Path.GetRelativePath(earlier, path), null))];
        string[] names = today.Find(wanted);
        var known = names.ToHashSet();
        string[] all = [.. names, .. GamePictures.Matching(wanted, old).Where(name => !known.Contains(name))];
        Change[] changes = [.. all.AsParallel()
            .Select(name => Compare(name, Path.Combine(earlier, name + ".png"), known.Contains(name) ? today.Maker : null))
            .OfType<Change>()
            .OrderByDescending(change => change.Pixels).ThenBy(change => change.Name, StringComparer.Ordinal)];
        Console.WriteLine($"{all.Length} compared, {changes.Length} differ{(changes.Length > 0 ? ", those that changed most first:" : "")}");
        foreach (var (index, page) in changes.Chunk(Columns * Rows).Index())
        {
            string name = index == 0 ? file : Path.ChangeExtension(file, $"{index + 1}.png");
            Console.WriteLine($"{name}: {string.Join("; ", page.Select(change => change.Title))}");
            Draw(page, name);
        }

        return 0;
    }

    private static Change? Compare(string name, string file, PictureMaker? maker)
    {
        var now = maker?.Make(name);
        var then = File.Exists(file) ? SKImage.FromEncodedData(file) : null;
        if (now == null || then == null || now.Info.Size != then.Info.Size)
            return now == null && then == null ? null : new Change(name, then, now, int.MaxValue, default);
        var (area, pixels) = Difference(then, now);
        if (pixels > Few)
            return new Change(name, then, now, pixels, area);
        now.Dispose();
        then.Dispose();
        return null;
    }

    private static (SKRectI Area, int Pixels) Difference(SKImage then, SKImage now)
    {
        using var before = new SKBitmap(now.Info);
        using var after = new SKBitmap(now.Info);
        then.ReadPixels(before.Info, before.GetPixels());
        now.ReadPixels(after.Info, after.GetPixels());
        ReadOnlySpan<byte> a = before.GetPixelSpan(), b = after.GetPixelSpan();
        var area = SKRectI.Empty;
        int pixels = 0;
        for (int i = 0; i < a.Length; i += 4)
        {
            if (Math.Abs(a[i] - b[i]) <= Unseen && Math.Abs(a[i + 1] - b[i + 1]) <= Unseen
                && Math.Abs(a[i + 2] - b[i + 2]) <= Unseen && Math.Abs(a[i + 3] - b[i + 3]) <= Unseen)
                continue;
            var pixel = SKRectI.Create(i / 4 % now.Width, i / 4 / now.Width, 1, 1);
            area = pixels++ == 0 ? pixel : SKRectI.Union(area, pixel);
        }

        return (area, pixels);
    }

    private static void Draw(Change[] page, string file)
    {
        using var sheet = new ContactSheet(Columns, CellWidth);
        int width = page.Max(change => (change.New ?? change.Old)!.Width), height = page.Max(change => (change.New ?? change.Old)!.Height);
        using var frame = new SKPaint { Color = SKColors.Yellow, Style = SKPaintStyle.Stroke, StrokeWidth = width / 90f, IsAntialias = true };
        foreach (var change in page)
        {
            using var pair = SKSurface.Create(new SKImageInfo(2 * width, height));
            if (change.Old != null)
                pair.Canvas.DrawImage(change.Old, 0, 0, SKSamplingOptions.Default);
            if (change.New != null)
                pair.Canvas.DrawImage(change.New, width, 0, SKSamplingOptions.Default);
            // A small change would be hard to find.
            if (change.Area.Width * change.Area.Height < width * height / 4)
                pair.Canvas.DrawRect(SKRect.Inflate(SKRect.Create(width + change.Area.Left, change.Area.Top, change.Area.Width, change.Area.Height), width / 40f, width / 40f), frame);
            sheet.Add(change.Title, pair.Snapshot());
        }

        sheet.Write(file);
    }
}
