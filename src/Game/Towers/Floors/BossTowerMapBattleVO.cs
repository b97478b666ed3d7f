namespace Game.Towers.Floors;

/// <summary>How a floor stands after a fight.</summary>
public sealed class BossTowerMapBattleVO
{
    public int floorId;

    /// <summary>The cell where the player stands.</summary>
    public int playerIndex;

    /// <summary>From the static data.</summary>
    [NotOnWire] public string? battleBg;

    public BossTowerMapStateVO? state;
    public List<BossTowerMapIndexState>? indexState;
    public List<QuestRewardNewVO>? rewards;
}
