namespace LocalServer.MiniGames.PrizeWheels;

/// <summary>How often a player has spun the prize wheel today.</summary>
public sealed class WheelPlay : Passing
{
    public int Spins { get; set; }
}
