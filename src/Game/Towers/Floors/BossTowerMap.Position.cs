namespace Game.Towers.Floors;

public partial class BossTowerMap
{
    /// <summary>A cell: column from the left, row from the top.</summary>
    public new sealed record Position
    {
        public int x;
        public int y;

        /// <summary>Left, right, above and below, whether on the floor or not.</summary>
        public Position[] Neighbours() => [this with { x = x - 1 }, this with { x = x + 1 }, this with { y = y - 1 }, this with { y = y + 1 }];
    }
}
