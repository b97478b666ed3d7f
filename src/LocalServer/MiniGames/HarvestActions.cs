using LocalServer.World;

namespace LocalServer.MiniGames;

/// <summary>Three closed things, one pick. Each edition has its own art and prices.</summary>
public static class HarvestActions
{
    private static readonly Lazy<Dictionary<int, DataRow>> Editions = new(() =>
        DataRow.Read(DataFiles.PathOf("MiniGames", "harvest.table")).ToDictionary(row => row.Number("id")));

    [Action("MiniGameService.getMiniGame")]
    public static void Open(Request request, JsonObject reply)
    {
        Refusal.Unless(Editions.Value.TryGetValue(request.Int("gameId"), out var edition), ErrorCode.NotThere);
        reply["status"] = 0;
        reply["gems"] = edition.Number("gems");
        reply["token"] = edition.Number("tickets");
        reply["type"] = edition.Number("type");
        reply["banner"] = new OwnedCard { Id = edition.Number("banner") }.ToJson(request.World);
        reply["batch"] = new JsonObject { ["cost"] = edition.Number("batchGems"), ["times"] = edition.Number("batch") };
    }
}
