using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Events;

/// <summary>The stars that the player has opened. A star waits for its cards first, then for a fight.</summary>
public sealed class Zodiac
{
    private static readonly Lazy<ILookup<int, (int Star, int[] Cards)>> Signs = new(() =>
        DataRow.Read(DataFiles.PathOf("Events", "zodiac.table"))
            .ToLookup(row => row.Number("sign"), row => (row.Number("star"), Array.ConvertAll(row["cards"].Split(' '), int.Parse))));

    /// <summary>"SIGN_STAR" each.</summary>
    public SortedSet<string> Opened { get; set; } = new(StringComparer.Ordinal);

    [Action("CardService.getZodiac")]
    public static void GetSigns(Request request, JsonObject reply)
    {
        var opened = request.Player.Section<Zodiac>().Opened;
        var discovered = request.Player.Section<Handbook>().Cards;
        reply["zod"] = Wire.List(Signs.Value.Select(sign => new JsonObject
        {
            ["id"] = sign.Key,
            ["star"] = Wire.List(sign.Select(s => new JsonObject
            {
                ["id"] = s.Star,
                ["status"] = (int)(opened.Contains($"{sign.Key}_{s.Star}") ? ZodiacStatus.Done
                    : s.Cards.All(discovered.Contains) ? ZodiacStatus.Ready
                    : ZodiacStatus.Sealed),
            })),
        }));
    }

    private enum ZodiacStatus
    {
        Sealed = 0,
        Ready = 1,
        Done = 2,
    }
}
