using LocalServer.Battle;

namespace LocalServer.Towers.Climb;

/// <summary>What a player does inside a floor.</summary>
public static class FloorActions
{
    /// <summary>The steps since the last request and, with a "target", what the player touches at their end.</summary>
    [Action("TowerService.interact")]
    public static void Interact(Request request, JsonObject reply)
    {
        var visit = new FloorVisit(request);
        visit.Walk(request.Int("from"), request.Int("to"), request.Int("count"), request.Int("endurance"));
        if (request.Has("target"))
            visit.Touch(request.Int("target"), reply);
        visit.Describe(reply);
    }

    [Action("TowerService.getVSInfo")]
    public static void Meet(Request request, JsonObject reply)
    {
        int target = request.Int("target");
        var foe = new FloorVisit(request).FoeOn(target);
        VersusActions.OfferParties(request, reply);
        VersusActions.AddBoss(request, foe, reply);
        reply["bosstower"] = new JsonObject { ["floorId"] = request.Int("floorId"), ["target"] = target };
    }

    [Action("TowerService.battle")]
    public static void Fight(Request request, JsonObject reply) => new FloorVisit(request).Fight(request.Int("target"), reply);

    [Action("TowerService.exitFloor")]
    public static void Exit(Request request, JsonObject reply) => new FloorVisit(request).Leave(reply);
}
