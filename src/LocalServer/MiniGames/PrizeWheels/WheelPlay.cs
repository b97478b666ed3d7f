namespace LocalServer.MiniGames.PrizeWheels;

/// <summary>How often a player has spun the prize wheel on a day.</summary>
public sealed class WheelPlay
{
    public long Day { get; set; }

    public int Spins { get; set; }

    public static WheelPlay Of(Player player)
    {
        var play = player.Section<WheelPlay>();
        if (play.Day != player.Today)
            (play.Day, play.Spins) = (player.Today, 0);
        return play;
    }
}
