namespace LocalServer.Login;

public static class SeasonMoveActions
{
    [Action("MigrationService.getInfo")]
    public static void GetInfo(Request request, JsonObject reply)
    {
        var player = request.Player;
        reply["targets"] = player.Section<SeasonMove>().Describe(player);

        // The client refuses cards that are locked or in a party, and those are the ones worth keeping.
        reply["cards"] = Wire.List(player.Section<CardCollection>().Cards.Select(card =>
        {
            var record = card.ToJson(player.World);
            record["lock_state"] = 0;
            return record;
        }));
    }

    [Action("MigrationService.apply")]
    public static void Apply(Request request, JsonObject reply)
    {
        int[]? cards = request.Has("saveList") ? request.Json<int[]>("saveList") : null;
        request.Player.Section<SeasonMove>().Apply(request.Player, request.Int("target"), cards);
    }

    [Action("MigrationService.delete")]
    public static void Withdraw(Request request, JsonObject reply) =>
        request.Player.Section<SeasonMove>().Withdraw(request.Player, request.Int("target"));
}
