namespace Game.Player.FirstDays;

/// <summary>How far a new player has come with the daily rewards.</summary>
public sealed class DailyReward
{
    /// <summary>Days drawn so far, today included once drawn.</summary>
    public int gotDays = -1;

    /// <summary>Not 0 when today's card has been drawn.</summary>
    public int isGotToday = -1;
}
