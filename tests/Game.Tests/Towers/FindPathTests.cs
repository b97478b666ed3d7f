namespace Game.Tests.Towers;

public sealed class FindPathTests
{
    // Rows are parted by "/": T a chest, S a stove, P a cell of the player's type. Cells are named by their index.
    [Theory]
    [InlineData("../..", 0, 3, false, "", "1 3")]
    [InlineData("../..", 3, 3, false, "", null)]
    [InlineData("..T", 1, 2, true, "", "2")]
    [InlineData("..T", 1, 2, false, "", null)]
    [InlineData(".T.", 0, 2, true, "", null)]
    [InlineData(".S.", 0, 2, false, "", null)]
    [InlineData(".P.", 0, 2, false, "", "1 2")]
    [InlineData("../..", 0, 1, false, "0 1", "2 3 1")]
    [InlineData("../..", 0, 1, false, "1 0", "2 3 1")]
    public void TheWayLeadsAroundWallsAndThings(string rows, int from, int to, bool toThing, string wall, string? way)
    {
        int[] ends = [.. wall.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        var map = new BossTowerMapVO
        {
            row = rows.Split('/').Length,
            column = rows.Split('/')[0].Length,
            map = [.. rows.Replace("/", "").Select(cell => new BossTowerMapVO.CellInfo { type = (BossTowerMapVO.CellType)".?T???PS".IndexOf(cell) })],
            barriers = ends is [var one, var other] ? [new() { cell1 = one, cell2 = other }] : [],
        };

        var path = BossTowerMapFindPath.FindPath(map, map.PositionOf(from), map.PositionOf(to), toThing);

        Assert.Equal(way, path == null ? null : string.Join(' ', path.Select(map.IndexOf)));
    }
}
