using SkiaSharp;
using Tour;

namespace Tools;

/// <summary>Pictures of the tour's stops.</summary>
internal static class TourShots
{
    private const int SheetColumns = 2;
    private const int SheetCells = 6;
    private const int CellWidth = 960;

    /// <summary>Writes the picture, also of a stop that went wrong, and says what did.</summary>
    public static bool Take(Stop stop, TourOptions options)
    {
        var faults = stop.Walk(options);
        foreach (string fault in faults)
            Console.Error.WriteLine($"{stop.Name}: {fault}");
        return faults.Count == 0;
    }

    /// <summary>Writes the stops that have one of the words in their names, or all, and contact sheets of them.</summary>
    public static bool TakeAll(string folder, TourOptions options, IReadOnlyList<string> words)
    {
        Stop[] stops =
            [.. Stop.All.Where(stop => words.Count == 0 || words.Any(word => stop.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))];
        if (stops.Length == 0)
        {
            Console.Error.WriteLine($"No stop has \"{string.Join("\" or \"", words)}\" in its name.");
            return false;
        }

        int failed = stops.Count(stop => !Take(stop, options with { Picture = FileOf(stop) }));
        foreach ((int index, var some) in stops.Chunk(SheetCells).Index())
        {
            using var sheet = new ContactSheet(SheetColumns, CellWidth);
            foreach (var stop in some)
                sheet.Add(stop.Name, SKImage.FromEncodedData(FileOf(stop)));
            string file = Path.Combine(folder, $"sheet-{index + 1:00}.png");
            sheet.Write(file);
            Console.WriteLine($"{file}: {string.Join(' ', some.Select(stop => stop.Name))}");
        }

        return failed == 0;

        string FileOf(Stop stop) => Path.Combine(folder, stop.Name + ".png");
    }
}
