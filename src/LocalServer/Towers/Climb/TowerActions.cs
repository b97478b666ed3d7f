using LocalServer.Quests;

namespace LocalServer.Towers.Climb;

/// <summary>The tower from outside: its floors, its chests and its doors.</summary>
public static class TowerActions
{
    private static int StarTotal => TowerFloor.MostStars * TowerFloor.All.Count(floor => floor.Plan != null);

    [Action("TowerService.getTower")]
    public static void GetTower(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Tower);
        var climb = player.Section<TowerClimb>();
        reply["currentFloorId"] = climb.Floor == 0 ? -1 : climb.Floor;
        reply["floors"] = Wire.List(TowerFloor.All.Select(floor => Describe(player, climb, floor)));
        reply["towerKeys"] = Wire.List(TowerFloor.All.Select(floor => floor.Key).Where(key => key != 0).Distinct());
        reply["state"] = climb.Describe(player);
        reply["showHelp"] = !climb.HasSeenHelp;
        reply["starCount"] = climb.StarCount;
        reply["starTotal"] = StarTotal;
        climb.HasSeenHelp = true;
    }

    [Action("TowerService.claim")]
    public static void Claim(Request request, JsonObject reply)
    {
        var floor = OpenFloor(request);
        var climb = request.Player.Section<TowerClimb>();
        Refusal.Unless(floor.Kind == FloorKind.Chest, ErrorCode.NothingToClaim);
        Refusal.Unless(!climb.Claimed.Contains(floor.Id), ErrorCode.AlreadyClaimed);
        climb.Claimed.Add(floor.Id);
        request.Player.Give([.. floor.Prize]);
        request.Player.Did(Deed.TowerFloorReached, floor.Id);
        reply["floorId"] = floor.Id;
    }

    [Action("TowerService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var floor = OpenFloor(request);
        Refusal.Unless(floor.Plan != null, ErrorCode.NotThere);
        var player = request.Player;
        var climb = player.Section<TowerClimb>();
        bool isBack = climb.IsUnderWay(floor);
        if (!isBack)
        {
            if (floor.Kind == FloorKind.Side)
                Unlock(player, floor);
            player.Did(Deed.TowerFloorReached, floor.Id);
        }

        climb.MoveTo(floor);

        // A walk may use what grows back from now on, not what a full bar has missed before.
        climb.Endurance.Change(player.Now, TowerClimb.SecondsPerEndurance, 0);
        reply["floorId"] = floor.Id;
        reply["inProgress"] = isBack;
        reply["limit"] = TowerClimb.EntriesLeft(request.Player, floor);
        new FloorVisit(request).Describe(reply);
    }

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddToMap(Player player, JsonObject worldMap)
    {
        if (!player.HasUnlocked(Feature.Tower))
            return;
        var details = MapSite.Add(worldMap, "bossTower", id: "1", name: "bossTower.rules.title")["extraMapInfo"]!;
        (details["starCount"], details["starTotal"]) = (player.Section<TowerClimb>().StarCount, StarTotal);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home)
    {
        var climb = player.Section<TowerClimb>();
        int missing = climb.Endurance.Limit - climb.EnduranceAt(player.Now);
        home["sec2TowerEndurance"] = missing <= 0
            ? 0
            : climb.Endurance.SecondsToNext(player.Now, TowerClimb.SecondsPerEndurance) + (missing - 1) * TowerClimb.SecondsPerEndurance;
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddToPlayer(Player player, JsonObject info) => info["towerToken"] = player.Section<Backpack>()[TowerFloor.Token];

    private static TowerFloor OpenFloor(Request request)
    {
        request.Player.Require(Feature.Tower);
        var floor = TowerFloor.Of(request.Int("floorId"));
        Refusal.Unless(request.Player.Section<TowerClimb>().IsOpen(floor), TowerError.Locked);
        return floor;
    }

    private static void Unlock(Player player, TowerFloor floor)
    {
        Refusal.Unless(TowerClimb.EntriesLeft(player, floor) > 0, TowerError.NoEntriesLeft);
        Refusal.Unless(player.Section<Backpack>()[floor.Key] > 0, TowerError.NoKey);
        player.Pay(Goods.Item(floor.Key));
        player.Section<Today>().Count(floor.Mode);
    }

    private static JsonObject Describe(Player player, TowerClimb climb, TowerFloor floor) => new()
    {
        ["floorId"] = floor.Id,
        ["orderId"] = floor.Id,
        ["towerId"] = 1,
        ["floorType"] = (int)floor.Kind,
        ["bossId"] = floor.Keeper,
        ["locked"] = climb.IsOpen(floor) ? 0 : 1,
        ["star"] = climb.Stars.GetValueOrDefault(floor.Id),
        ["claimed"] = climb.Claimed.Contains(floor.Id) ? 1 : 0,
        ["rewards"] = RewardRecord.Entries(player.World, floor.RewardFor(isFirstTime: !climb.Stars.ContainsKey(floor.Id))),
        ["keys"] = RewardRecord.Entries(player.World, floor.Key == 0 ? [] : [Goods.Item(floor.Key)]),
        ["limit"] = TowerClimb.EntriesLeft(player, floor),
        ["limitTotal"] = floor.Kind == FloorKind.Side ? TowerFloor.SideEntriesADay : 0,
    };
}
