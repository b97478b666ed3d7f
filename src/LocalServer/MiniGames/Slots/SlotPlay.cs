namespace LocalServer.MiniGames.Slots;

/// <summary>What the slot machine has brought a player.</summary>
public sealed class SlotPlay
{
    /// <summary>Chips that the machine has paid out and that haven't bought gems yet.</summary>
    public int ChipsWon { get; set; }

    /// <summary>Newest first.</summary>
    public List<bool> Wins { get; set; } = [];
}
