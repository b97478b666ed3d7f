namespace Game.Towers;

public partial class BossTowerMap
{
    /// <summary>A cell: column from the left, row from the top.</summary>
    public record Position
    {
        public int x;
        public int y;
    }
}
