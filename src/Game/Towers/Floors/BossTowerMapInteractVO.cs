namespace Game.Towers.Floors;

/// <summary>What the player's moves or an interaction led to.</summary>
public sealed class BossTowerMapInteractVO : BaseVO
{
    /// <summary>The cell where the player stands.</summary>
    public int playerIndex;

    public BossTowerMapInteractType type;
    public BossTowerMapStateVO? state;

    /// <summary>From an opened chest.</summary>
    public List<QuestRewardNewVO>? rewards;

    public List<BossTowerMapIndexState>? indexState;
}
