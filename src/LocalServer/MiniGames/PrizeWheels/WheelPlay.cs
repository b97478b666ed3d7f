namespace LocalServer.MiniGames.PrizeWheels;

/// <summary>How often a player has spun the prize wheel today.</summary>
public sealed class WheelPlay : ExpiringSection
{
    public int Spins { get; set; }
}
