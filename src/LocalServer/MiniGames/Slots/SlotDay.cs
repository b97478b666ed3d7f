namespace LocalServer.MiniGames.Slots;

/// <summary>What the slot machine's counter has for a player today.</summary>
public sealed class SlotDay : ExpiringSection
{
    /// <summary>The house's chips. They can only be bet.</summary>
    public int FreeChips { get; set; } = 500;

    public int ChipsBought { get; set; }

    public int GemsBought { get; set; }
}
