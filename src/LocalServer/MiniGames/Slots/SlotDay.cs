namespace LocalServer.MiniGames.Slots;

/// <summary>What the slot machine's counter has for a player today.</summary>
public sealed class SlotDay : ExpiringSection
{
    /// <summary>The house's chips. They can only be bet.</summary>
    public int FreeChips { get; set; } = 500;

    public int ChipsBought { get; set; }

    public int GemsBought { get; set; }

    [TakesOver("SlotPlay.FreeChips")]
    public static void TakeOver(EarlierDay day)
    {
        if (day.OfToday(day.Section<SlotPlay>()) is not { } slots)
            return;
        var today = day.Player.Section<SlotDay>();
        today.FreeChips = EarlierDay.Number(slots, "FreeChips");
        today.ChipsBought = EarlierDay.Number(slots, "ChipsBought");
        today.GemsBought = EarlierDay.Number(slots, "GemsBought");
    }
}
