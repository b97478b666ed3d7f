using System.Globalization;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>
/// Beasts and helmets of our own, seen from the front. Each is given by its right half on a 24 x 24 field: "distance from
/// the middle,height" from top to bottom; after a bar the openings, which appear on both sides.
/// </summary>
internal static class Heraldry
{
    private static readonly Dictionary<string, string> Halves = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Wolf"] = """
            0,6.4 2,5.6 6.6,0.4 7.9,7.4 10.8,12.2 8.6,12.4 9.4,16 6.6,15.4 4.2,18.6 2.4,22.4 0,23.6
            | 2.2,11.6 6.2,9.6 5.4,12.2 3.4,12.8 | 5.9,3.4 6.5,7 4.2,6.6 | 0,18.9 1.9,19.2 0.9,21 0,21.3
            """,
        ["Lion"] = """
            0,0.4 1.8,2.2 4,0.9 5,3 7.6,2.3 7.6,4.8 10.2,5.2 9.4,7.6 11.7,9.2 10,11.2 11.8,13.6 9.6,14.8 10.4,17.4 8,17.9 7.8,20.4 5.4,20 4.2,22.4 2.4,21.6 0,23.8
            | 1.7,11.2 4.8,9.9 4.4,11.7 2.8,12.3 | 0,14.4 2,14.6 0.9,16.4 0,16.7 | 0.8,18.4 3.2,17.4 2.6,18.9 1.2,19.4 | 3.4,5.4 6.4,7.2 7.2,11 6.4,15 4.6,18 6,14.6 6.3,11 5.6,8
            """,
        ["Dragon"] = """
            0,5.8 1.2,3.6 2.6,5.2 4.6,4.2 7.2,0.2 9.6,1.6 8,3.4 7,7 11.4,7.6 8,10 10.6,13 6.8,12.8 7.4,15.6 4.9,15 3.8,18 4.3,20.6 2.8,23 0,23.8
            | 2,11.4 5.8,9 5.2,11.3 3.4,12.1 | 1.3,20.6 2.9,19.6 2.4,21.4 | 0,7.2 0.9,8.8 0,10.6 | 0,12.2 0.8,13.8 0,15.6
            """,
        ["Demon"] = """
            0,7.8 2.4,6 5,6.4 7.2,4.6 7,0.4 10.2,3.2 10.4,7 7.8,10 10.4,11.2 7.4,13.2 6.4,16.6 4.2,19.6 1.6,22.6 0,23.8
            | 1.5,12.4 5.6,10 5.2,12.4 3.2,13.4 | 0,17.4 1.6,17 4,15.8 3.3,18.2 2.6,17.6 2,19.4 1.2,18.2 0,18.6 | 0,9 0.8,10.4 0,11.8
            """,
        ["Helm"] = """
            0,0.2 1.3,1 1.6,3 4.6,3.8 7.2,6.6 8.2,11 8,17 5,21 2,22.6 0,23.8
            | 0.8,11.4 6.6,9.6 6.7,11.4 0.8,13.4 | 1.8,15.6 2.8,15.2 2.8,19.4 1.8,20 | 3.8,14.9 4.8,14.5 4.8,18 3.8,18.7 | 5.8,14.1 6.6,13.8 6.6,16.2 5.8,17
            """,
        ["Phoenix"] = """
            0,2.4 1.5,3.8 1,5 1.6,7.6 3.2,8.8 5.2,7.4 7.6,3 11.9,0.4 11.2,4 12,4.6 10.5,7.4 11.2,8.2 9.3,10.6 9.8,11.6 7.4,13.2 7.4,14.4 4.8,14.9 2.4,14.6 2.9,17.2 5.4,21 2.8,19.8 2.6,23 1.2,20.6 0,23.9
            | 4,10.2 6.4,8.6 9.2,4.2 7.4,9 | 4.4,12 7,10.8 9,8.2 7.4,11.8 | 0.3,4.2 0.8,4 0.6,4.6
            """,
        ["Stag"] = """
            0,10.2 1.1,9.4 2.1,6.4 0.9,3.4 1.8,3.2 3.2,5.2 4.6,4 4,0.6 5.1,0.5 6,3 8.2,0.9 9,1.6 7,4.8 10.4,4.9 10.4,6 6,6.5 3.6,8 3,10.4 7.4,9.8 6,12.4 3.7,13 3.1,16.6 2.1,20 2,22.6 0,23.9
            | 1.4,14.6 2.7,13.2 2.5,14.9 | 0,20.6 1.2,20.7 0.6,22 0,22.2
            """,
        ["Golem"] = """
            0,1 3.6,0.4 4.6,2.4 8,2.2 9.4,6 8.4,8.2 10.6,9.6 10.2,14.6 8.2,15.6 8.6,19.4 5.6,22.8 2,22 0,23.2
            | 1.6,9.8 6.4,8.8 6,11.6 2.2,11.8 | 0,16.6 1.8,16.2 1.8,17.6 3.6,17.4 3.6,16 5.2,15.8 4.8,18.8 0,19.4 | 3.4,3.4 4.4,4.8 3.8,7 5.2,4.8
            """,
        ["Raven"] = """
            0,3 1.8,3.6 3,5.6 5.4,5 9.4,7.8 11.8,12.6 11.4,19 9.8,15.6 9.6,20.6 7.8,16.8 7,21.4 5.4,17.6 3.8,20.4 2.6,18.4 1.4,23.4 0,21.8
            | 0.7,6.4 1.9,5.8 1.6,7 | 0,8 0.9,8.2 0,11.4 | 4.4,9 7.6,9.6 9.6,13 7,11.2 | 3.8,12 6.2,12.6 7.6,15.4 5.4,13.8
            """,
    };

    public static bool Has(string name) => Halves.ContainsKey(name);

    public static SKPath? Find(string name)
    {
        if (!Halves.TryGetValue(name, out var half)) return null;

        using var builder = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        var shapes = half.Split('|');
        var outline = Points(shapes[0]);
        builder.AddPoly([.. outline, .. Mirror(outline)], true);
        foreach (var opening in shapes.Skip(1).Select(Points))
        {
            if (opening[0].X > 12)
            {
                builder.AddPoly(opening, true);
                builder.AddPoly(Mirror(opening), true);
            }
            else builder.AddPoly([.. opening, .. Mirror(opening)], true);
        }
        return builder.Detach();
    }

    private static SKPoint[] Mirror(SKPoint[] points) => [.. points.Reverse().Select(p => new SKPoint(24 - p.X, p.Y))];

    private static SKPoint[] Points(string text) =>
        [.. text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(pair =>
        {
            var comma = pair.IndexOf(',');
            return new SKPoint(12 + float.Parse(pair[..comma], CultureInfo.InvariantCulture), float.Parse(pair[(comma + 1)..], CultureInfo.InvariantCulture));
        })];
}
