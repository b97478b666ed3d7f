namespace LocalServer.Towers;

public static class TowerActions
{
    [Action("TowerService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var player = request.Player;
        int id = request.Int("floorId");
        player.Require(Feature.Tower);
        var climb = player.Section<TowerClimb>();
        Refusal.Unless(TowerFloor.All.TryGetValue(id, out var floor) && id <= climb.Highest, ErrorCode.NotThere);

        bool isBack = climb.Floor == id;
        if (!isBack)
        {
            (climb.Floor, climb.Cell) = (id, floor.Entrance);
            climb.Done.Clear();
        }

        reply["floorId"] = id;
        reply["playerIndex"] = climb.Cell;
        reply["inProgress"] = isBack;
        reply["limit"] = 0;
        reply["state"] = climb.Describe(player);
        reply["indexState"] = Wire.List(climb.Done.Select(cell => new JsonObject { ["index"] = cell, ["state"] = 1 }));
    }
}
