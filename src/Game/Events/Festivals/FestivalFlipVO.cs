namespace Game.Events.Festivals;

/// <summary>How a round has ended. Tiles count from 1.</summary>
public sealed class FestivalFlipVO : BaseVO
{
    public const int Tiles = 3;

    public int select;

    /// <summary>The step that this round played for.</summary>
    public int step;

    public int eggPos;

    /// <summary>Null after a miss.</summary>
    public DeckItemVO? card;

    public bool burnState;
    public int burnScore;
    public int itemLeft;

    /// <summary>The faces of the track, when burn mode begins.</summary>
    public FestivalRewardVO?[]? cardsInfo;

    public int[]? states;

    /// <summary>The tiles of a round whose egg lay here. Without an egg there are as many as were sent, all empty.</summary>
    public static int[]? StatesOf(int egg, int[]? sent) => (egg >= 1 ? Tiles : sent?.Length) is { } count
        ? [.. Enumerable.Range(1, count).Select(tile => (int)(tile == egg ? FestivalItemState.Get : FestivalItemState.Miss))]
        : null;

    public void Fix() => states = StatesOf(eggPos, states);
}
