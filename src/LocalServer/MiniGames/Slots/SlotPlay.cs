namespace LocalServer.MiniGames.Slots;

/// <summary>A player's day at the slot machine, and the latest results.</summary>
public sealed class SlotPlay
{
    private const int FreeChipsADay = 500;

    public long Day { get; set; } = -1;

    /// <summary>The house's chips. They can only be bet, and last for the day.</summary>
    public int FreeChips { get; set; }

    public int ChipsBought { get; set; }

    public int GemsBought { get; set; }

    /// <summary>Chips that the machine has paid out and that haven't bought gems yet.</summary>
    public int ChipsWon { get; set; }

    /// <summary>Newest first.</summary>
    public List<bool> Wins { get; set; } = [];

    public static SlotPlay Of(Player player)
    {
        var play = player.Section<SlotPlay>();
        if (play.Day != player.Today)
            (play.Day, play.FreeChips, play.ChipsBought, play.GemsBought) = (player.Today, FreeChipsADay, 0, 0);
        return play;
    }

    public int GemsBoughtOn(long day) => Day == day ? GemsBought : 0;
}
