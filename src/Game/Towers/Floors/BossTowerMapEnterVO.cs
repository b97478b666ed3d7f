namespace Game.Towers.Floors;

/// <summary>A floor as the player enters it.</summary>
public sealed class BossTowerMapEnterVO : BaseVO
{
    public int floorId;

    /// <summary>The cell where the player stands.</summary>
    public int playerIndex;

    /// <summary>The floor was entered before and not left.</summary>
    public bool inProgress;

    public bool specialBackgroundMusic;
    public int limit;
    public BossTowerMapStateVO? state;
    public List<BossTowerMapIndexState>? indexState;
}
