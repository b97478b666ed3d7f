using System.Text;
using System.Text.Json;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>
/// The creatures, people, arms and spells of the game-icons set. Its file is large, so only the place of each outline is
/// kept, and an outline is read when it is first drawn.
/// </summary>
public static class Figures
{
    /// <summary>How deep the names of icons lie in the file: { "icons": { NAME: { "body": SVG } } }.</summary>
    private const int NameDepth = 2;

    private const string DataStart = " d=\\\"";

    private static readonly string FilePath = Path.Combine(AppContext.BaseDirectory, "Figures", "game-icons.json");
    private static readonly Lazy<Dictionary<string, (long Start, int Length)>> Places = new(ReadPlaces);

    public static IEnumerable<string> Names => Places.Value.Keys;

    /// <summary>Their names have no capitals, so asking for a sign such as "Owl" doesn't open the file.</summary>
    public static bool Has(string name) => !name.AsSpan().ContainsAnyInRange('A', 'Z') && Places.Value.ContainsKey(name);

    internal static SKPath? Find(string name)
    {
        if (!Has(name)) return null;

        var (start, length) = Places.Value[name];
        var bytes = new byte[length];
        using (var file = File.OpenHandle(FilePath)) RandomAccess.Read(file, bytes, start);
        var svg = Encoding.UTF8.GetString(bytes);
        var from = svg.IndexOf(DataStart, StringComparison.Ordinal) + DataStart.Length;
        var path = SKPath.ParseSvgPathData(svg[from..svg.IndexOf('\\', from)]);
        if (svg.Contains("evenodd", StringComparison.Ordinal)) path.FillType = SKPathFillType.EvenOdd;
        return path;
    }

    private static Dictionary<string, (long, int)> ReadPlaces()
    {
        var places = new Dictionary<string, (long, int)>();
        var reader = new Utf8JsonReader(File.ReadAllBytes(FilePath));
        var name = "";
        while (reader.Read())
        {
            if (reader.TokenType != JsonTokenType.PropertyName) continue;

            if (reader.CurrentDepth == NameDepth) name = reader.GetString()!;
            else if (reader.ValueTextEquals("body"u8) && reader.Read()) places[name] = (reader.TokenStartIndex + 1, reader.ValueSpan.Length);
        }
        return places;
    }
}
