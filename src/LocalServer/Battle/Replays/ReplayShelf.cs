namespace LocalServer.Battle.Replays;

/// <summary>The player's saved battles by slot. Their rounds lie apart, each in a <see cref="KeptBattle"/>.</summary>
public sealed class ReplayShelf
{
    public const int Slots = 10;

    public SortedDictionary<int, Replay> Replays { get; set; } = [];
}
