using LocalServer.Towers.Climb;

namespace LocalServer.Tests.Towers;

public sealed class TowerTests : IAsyncDisposable
{
    private readonly TestServer server = new();
    private TestPlayer player = null!;

    private TowerClimb Climb => player.Now.Section<TowerClimb>();

    public async ValueTask DisposeAsync() => await server.DisposeAsync();

    [Fact]
    public async Task FloorsDifferAndEachCanBeClearedWhole()
    {
        await Join();
        var floors = TowerFloor.All.Where(floor => floor.Plan != null).ToList();
        Assert.Equal(floors.Count, floors.DistinctBy(floor => string.Concat(floor.Plan!.Cells)).Count());
        foreach (var plan in floors.Select(floor => floor.Plan!))
        {
            var reached = plan.Distances(plan.Start, cell => plan.Cells[cell] is not (Cell.Stove or Cell.Entrance or Cell.Stairs));
            Assert.All(plan.Cells.Index()
                .Where(cell => cell.Item is Cell.Chest or Cell.Monster or Cell.Guards), cell => Assert.Contains(cell.Index, reached));
            Assert.Contains(plan.Beside(plan.Stairs), reached.ContainsKey);
        }
    }

    [Fact]
    public async Task AWholeFloorBringsThreeStarsAndItsPrizeOnlyOnce()
    {
        await Join();
        var first = await ClearFloor(1);
        Assert.Equal((3, 2, 102), ((int)first["star"]!, (int)first["maxEnduranceAdd"]!, Climb.Endurance.Limit));
        Assert.Equal("[2]", first["unlock"]!.ToJsonString());
        Assert.Equal(TowerError.NotInside, await player.Client.Code("TowerService.exitFloor", ("floorId", 1)));

        var second = await ClearFloor(1);
        Assert.Equal((0, 3), ((int)second["maxEnduranceAdd"]!, (int)second["starCount"]!));
        Assert.NotEqual(first["rewards"]!.ToJsonString(), second["rewards"]!.ToJsonString());
        Assert.Equal(first["nextRewards"]!.ToJsonString(), second["rewards"]!.ToJsonString());
        Assert.Equal(TowerError.Locked, await player.Client.Code("TowerService.claim", ("floorId", 3)));

        await ClearFloor(2);
        Assert.Equal(0, await player.Client.Code("TowerService.claim", ("floorId", 3)));
        Assert.Equal(ErrorCode.AlreadyClaimed, await player.Client.Code("TowerService.claim", ("floorId", 3)));
        Assert.Empty(server.Faults);
    }

    [Fact]
    public async Task AWalkNeedsAWayAndTheBreathForIt()
    {
        await Join();
        await player.Client.Post("TowerService.enter", ("floorId", 1));
        var plan = TowerFloor.Of(1).Plan!;
        var (here, behindWall) = plan.Walls.First(wall => plan.Cells[wall.One] == Cell.Free && plan.Cells[wall.Other] == Cell.Free);
        int beside = plan.Beside(here).First(cell => plan.Cells[cell] == Cell.Free);
        player.Change(p => (p.Section<TowerClimb>().Cell, p.Section<TowerClimb>().Endurance.Value) = (here, 2));

        Assert.Equal(TowerError.NoWay, await Walk(here, behindWall, 1));
        Assert.Equal(TowerError.NoWay, await Walk(beside, here, 1));
        Assert.Equal(TowerError.NoWay, await Walk(here, beside, 0));
        Assert.Equal(TowerError.OutOfBreath, await Walk(here, beside, 3));
        Assert.Equal(TowerError.NoWay, await player.Client.Code("TowerService.battle", ("floorId", 1), ("target", behindWall), ("deckId", -1)));
        Assert.Equal(TowerError.KeeperStands, await player.Client.Code("TowerService.exitFloor", ("floorId", 1)));
        Assert.Equal((here, 2), (Climb.Cell, Climb.Endurance.Value));

        // The client claims a full bar in vain.
        Assert.Equal(0, await Walk(here, beside, 1));
        Assert.Equal((beside, 1), (Climb.Cell, Climb.Endurance.Value));

        // Points that grew back and were spent between two requests count, though they are more than the bar holds.
        server.Game.Skip(150 * TowerClimb.SecondsPerEndurance);
        Assert.Equal(0, await Walk(beside, here, 141));
        Assert.Equal(10, Climb.Endurance.Value);

        Task<int> Walk(int from, int to, int steps) =>
            player.Client.Code("TowerService.interact", ("floorId", 1), ("from", from), ("to", to), ("count", steps), ("endurance", 100));
    }

    [Fact]
    public async Task ASideRoomTakesAKeyForEachNewEntryAndTwoADay()
    {
        await Join();
        int key = TowerFloor.Of(5).Key;
        player.Change(p =>
        {
            p.Section<TowerClimb>().Stars = new() { [1] = 1, [2] = 1, [4] = 1 };
            p.Pay(Goods.Item(key, p.Section<Backpack>()[key] - 2));
        });

        // Between two visits the player may be on another floor; the room waits as it was.
        Assert.Equal([0, 0], await Enter(5, 5));
        player.Change(p => p.Section<TowerClimb>().Done = [3]);
        Assert.Equal([0, 0], await Enter(1, 5));
        Assert.Equal((3, 1), (Assert.Single(Climb.Done), player.Now.Section<Backpack>()[key]));

        player.Change(p => p.Section<TowerClimb>().Leave());
        Assert.Equal([0], await Enter(5));
        player.Change(p => p.Section<TowerClimb>().Leave());
        Assert.Equal([TowerError.NoEntriesLeft], await Enter(5));
        server.Game.Skip(Calendar.Day);
        Assert.Equal([TowerError.NoKey], await Enter(5));

        async Task<List<int>> Enter(params int[] floors)
        {
            var codes = new List<int>();
            foreach (int floor in floors)
                codes.Add(await player.Client.Code("TowerService.enter", ("floorId", floor)));
            return codes;
        }
    }

    private async Task Join()
    {
        player = await TestPlayer.JoinRich(server);
        player.Change(p => (p.Section<TowerClimb>().Stars, p.Section<TowerClimb>().Claimed) = ([], []));
    }

    private async Task<JsonObject> ClearFloor(int id)
    {
        server.Game.Skip(Calendar.Day);
        await player.Client.Post("TowerService.enter", ("floorId", id));
        var plan = TowerFloor.Of(id).Plan!;
        while (true)
        {
            var climb = Climb;
            var ways = plan.Distances(climb.Cell, cell => plan.Cells[cell] == Cell.Free || climb.Done.Contains(cell) && cell != plan.Stairs);
            var (to, target) = ways.Keys.SelectMany(plan.Beside, (cell, other) => (cell, other))
                .Where(pair => pair.other == plan.Stairs || (TowerFloor.CostOf(plan.Cells[pair.other]) > 0 && !climb.Done.Contains(pair.other)))
                .MinBy(pair => pair.other == plan.Stairs);
            var reply = await player.Client.Post(
                "TowerService.interact",
                ("floorId", id), ("from", climb.Cell), ("to", to), ("target", target), ("count", ways[to]), ("endurance", 0));
            if ((int)reply["type"]! == 2)
                return await player.Client.Post("TowerService.exitFloor", ("floorId", id));
            if (plan.Cells[target] != Cell.Chest)
                await player.Client.Post("TowerService.battle", ("floorId", id), ("target", target), ("deckId", -1));
        }
    }
}
