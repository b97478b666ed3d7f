using System.Collections.Concurrent;
using System.Globalization;
using SkiaSharp;

namespace Artwork.Pictures.Figures;

/// <summary>What figures are made of, as the files in Colours say. What isn't named there has the colour of its card or tone.</summary>
internal static class ColourBook
{
    private static readonly Lazy<Dictionary<string, string>> Loaded = new(() => FigureFiles.Read("Colours"));
    private static readonly ConcurrentDictionary<(string, bool), ColourPlan> Plans = new();

    /// <summary>By figure or material.</summary>
    public static IReadOnlyDictionary<string, string> Lines => Loaded.Value;

    public static bool Has(string glyph) => Lines.ContainsKey(glyph);

    /// <param name="isPlain">Of one colour, whatever it is made of.</param>
    public static ColourPlan Of(string glyph, bool isPlain) => Plans.GetOrAdd((glyph, isPlain), _ =>
    {
        var plan = new ColourPlan(Anatomy.Of(glyph));
        if (!isPlain && Lines.TryGetValue(glyph, out string? line))
        {
            foreach (string part in line.Split(';'))
            {
                string[] words = part.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                foreach (string place in words.Skip(1))
                    Put(plan, words[0], place, glyph);
            }
        }

        plan.Finish();
        return plan;
    });

    private static void Put(ColourPlan plan, string material, string place, string glyph)
    {
        try
        {
            Put(plan, material, place);
        }
        catch (Exception e) when (e is ArgumentException or FormatException or IndexOutOfRangeException)
        {
            throw new FormatException($"{glyph} can't have \"{material} {place}\": {e.Message}", e);
        }
    }

    private static void Put(ColourPlan plan, string material, string place)
    {
        switch (place[0])
        {
            case '*':
                plan.PutOnAll(material);
                break;
            case '@' or '~':
                float[] sides = [.. place[1..].Split(',').Select(number => float.Parse(number, CultureInfo.InvariantCulture))];
                plan.PutOnArea(material, new SKRect(sides[0], sides[1], sides[2], sides[3]), isRound: place[0] == '~');
                break;
            case >= 'a' and <= 'z':
                plan.PutIntoOpening(material, place[0] - 'a', isWide: false);
                break;
            case >= 'A' and <= 'Z':
                plan.PutIntoOpening(material, place[0] - 'A', isWide: true);
                break;
            default:
                plan.PutOnPiece(material, int.Parse(place, CultureInfo.InvariantCulture));
                break;
        }
    }
}
