namespace Game.Towers.Climb;

/// <summary>A storey of the tower: two floors side by side.</summary>
public sealed class TowerUnit : Component
{
    public TowerFloor floor1 = null!;
    public TowerFloor floor2 = null!;

    public void setContent(FloorNode? left, FloorNode? right)
    {
        floor1.setContent(left);
        floor2.setContent(right);
    }

    public void Redraw() => setContent(floor1.d, floor2.d);
}
