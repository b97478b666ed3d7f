namespace Game.MiniGames.Harvest;

/// <summary>The mini-game that is on.</summary>
public sealed class MiniGameInfo
{
    public int id;

    /// <summary>Seconds left when the record arrived.</summary>
    public int countdown;
}
