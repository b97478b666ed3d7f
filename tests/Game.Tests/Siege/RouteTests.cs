namespace Game.Tests.Siege;

public sealed class RouteTests
{
    // 1 and 2 are joined by a long road and by a short way over 3; 4 lies behind 2, and no road leads to 5.
    private static readonly CastleGDS Roads = Map((1, 2, 10), (1, 3, 2), (3, 2, 3), (2, 4, 1));

    [Theory]
    [InlineData("1", "0", 0, 0, "4", "1>3 3>2 2>4", 6)]
    [InlineData("1", "1", 0, 0, "2", "1>2", 10)]
    [InlineData("1", "2", 4, 10, "2", "1>2", 6)]
    [InlineData("1", "2", 4, 10, "3", "2>1 1>3", 6)]
    [InlineData("1", "2", 9, 10, "3", "1>2 2>3", 4)]
    [InlineData("1", "3", 2, 2, "4", "3>2 2>4", 4)]
    [InlineData("1", "3", 2, 2, "3", "", 0)]
    [InlineData("1", "1", 0, 0, "5", "", 0)]
    public void TheWayLeadsFromWhereThePlayerStands(string from, string to, int step, int totalSteps, string destination, string roads, int steps)
    {
        var route = new CastleRoute(Roads, new UserCastle { from = from, to = to, step = step, totalSteps = totalSteps, destination = destination });
        Assert.Equal(roads, string.Join(' ', route.pathList.Select(path => $"{path.Origin}>{path.Terminal}")));
        Assert.Equal(steps, route.GetRouteTotalSteps());
    }

    [Fact]
    public void OfEqualWaysTheOneOverTheEarlierCastleIsTaken()
    {
        var route = new CastleRoute(Map((1, 3, 2), (1, 2, 2), (3, 4, 2), (2, 4, 2)), new UserCastle { from = "1", destination = "4" });
        Assert.Equal("2", route.GetCurPath()!.Terminal);
    }

    private static CastleGDS Map(params (int One, int Other, int Steps)[] roads) => new()
    {
        castleList = [.. Enumerable.Range(1, 5).Select(id => new GDS_CastleInfo { id = id })],
        castleWayPoints = [new GDS_CastleWayPoint { id = "point" }],
        castleRoute = [.. roads.Select(road => new GDS_CastleRoute
        {
            castleId_1 = road.One, castleId_2 = road.Other, step = road.Steps,
            wayPoints = string.Join(',', Enumerable.Repeat("point", road.Steps + 1)),
        })],
    };
}
