namespace Game.Battle.Replays;

/// <summary>A slot for a replay, with a summary of the party that fought.</summary>
public sealed class BattleReplayItemVO
{
    /// <summary>Null while the slot is empty.</summary>
    public string? id;

    public int index;

    /// <summary>What the player has called it.</summary>
    public string? name;

    // The leader.
    public int heroImg;
    public bool isFoil;

    public string deckRank = "e";
    public int totalHP;
    public int totalATK;
    public int totalCost;
    public bool isWin;

    public bool IsFilled => id != null;
}
