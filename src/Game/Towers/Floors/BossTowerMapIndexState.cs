namespace Game.Towers.Floors;

public sealed class BossTowerMapIndexState
{
    /// <summary>A cell of the map.</summary>
    public int index;

    /// <summary>1 when the cell's event is done.</summary>
    public int state;
}
