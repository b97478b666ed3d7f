using System.Text.Json;

namespace LocalServer.Events.Alchemy;

/// <summary>How often the player has used each recipe today.</summary>
public sealed class HutDay : ExpiringSection
{
    public Dictionary<int, int> Uses { get; set; } = [];

    [TakesOver("MagicHut.UsesToday")]
    public static void TakeOver(EarlierDay day)
    {
        if (day.OfToday(day.Section<MagicHut>())?["UsesToday"] is { } uses)
            day.Player.Section<HutDay>().Uses = uses.Deserialize<Dictionary<int, int>>()!;
    }
}
