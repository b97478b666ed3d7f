using System.Text;
using Artwork.Pictures.Beasts;
using Artwork.Pictures.People;
using SkiaSharp;

namespace Artwork.Pictures.Figures;

/// <summary>
/// The creatures, people, arms and spells of the game-icons set. Its file is large, so only the place of each outline is
/// kept, and an outline is read when it is first drawn.
/// </summary>
public static class Outlines
{
    private const string DataStart = " d=\\\"";

    private static readonly string FilePath = Path.Combine(AppContext.BaseDirectory, "Figures", "game-icons.json");
    private static readonly Lazy<Dictionary<string, (int Start, int Length)>> Places = new(ReadPlaces);

    public static IEnumerable<string> Names => Places.Value.Keys;

    /// <summary>Starts to look through the file on another thread, so that the first question needn't wait for it.</summary>
    public static void ReadAhead() => Task.Run(() => Places.Value);

    /// <summary>Their names have no capitals, so asking for a sign such as "Owl" doesn't open the file.</summary>
    public static bool Has(string name) => !name.AsSpan().ContainsAnyInRange('A', 'Z') && Places.Value.ContainsKey(name);

    /// <summary>Whether it is known what the figure is made of, or who it is. Others have a single colour.</summary>
    public static bool IsColoured(string name) => ColourBook.Has(name) || Cast.Lines.ContainsKey(name) || Bestiary.Lines.ContainsKey(name);

    internal static SKPath? Find(string name)
    {
        if (!Has(name))
            return null;

        var (start, length) = Places.Value[name];
        byte[] bytes = new byte[length];
        using (var file = File.OpenHandle(FilePath))
            RandomAccess.Read(file, bytes, start);
        string svg = Encoding.UTF8.GetString(bytes);
        int from = svg.IndexOf(DataStart, StringComparison.Ordinal) + DataStart.Length;
        var path = SKPath.ParseSvgPathData(svg[from..svg.IndexOf('\\', from)]);
        if (svg.Contains("evenodd", StringComparison.Ordinal))
            path.FillType = SKPathFillType.EvenOdd;
        return path;
    }

    /// <summary>Searches for the entries, "NAME": { "body": "SVG" }: many times faster than a JSON reader, which checks every byte.</summary>
    private static Dictionary<string, (int, int)> ReadPlaces()
    {
        ReadOnlySpan<byte> file = File.ReadAllBytes(FilePath);
        var places = new Dictionary<string, (int, int)>();
        for (int at = 0; file[at..].IndexOf("\"body\""u8) is >= 0 and var ahead;)
        {
            int start = at + ahead;
            int nameEnd = file[..start].LastIndexOf((byte)'"');
            int nameStart = file[..nameEnd].LastIndexOf((byte)'"') + 1;
            int length = file[start..].IndexOf((byte)'}');
            places[Encoding.UTF8.GetString(file[nameStart..nameEnd])] = (start, length);
            at = start + length;
        }

        return places;
    }
}
