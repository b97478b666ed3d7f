using LocalServer.Login;
using LocalServer.World;

namespace LocalServer.Upgrades;

public static class EvolveActions
{
    private const int MostSold = 99;

    private static readonly Lazy<Dictionary<int, Goods[]>> SpeedPrices = new(() =>
        DataRow.Read(DataFiles.PathOf("Upgrades", "cardSpeedUp.map")).ToDictionary(
            row => row.Number("speed"),
            row => new[] { Goods.Item(row.Number("stone_id"), row.Number("stone_cost")), Goods.Gold(row.Number("gold_cost")) }));

    [Action("CardService.evolve")]
    public static void Evolve(Request request, JsonObject reply)
    {
        var player = request.Player;
        var father = request.Card("father");
        var mother = player.Spend([request.Int("mother")], father)[0];
        int price = Evolving.Price(father, mother);
        Evolving.Merge(father, mother);
        player.Section<SeasonMove>().PassOn([mother], father);
        player.Pay(Goods.Gold(price));
        player.Did(Deed.CardEvolved, subject: father.Data.EvolveLevel);
        reply["newCard"] = player.Describe(father);
    }

    [Action("CardService.sellCards")]
    public static void Sell(Request request, JsonObject reply)
    {
        var player = request.Player;
        var sold = player.Spend(request.Ints("cards", MostSold));
        player.Give(Goods.Gold(sold.Sum(card => card.Data.PriceAt(card.Level))));
        player.Did(Deed.CardSold, sold.Length);
    }

    [Action("CardService.speedUpCard")]
    public static void Embed(Request request, JsonObject reply)
    {
        var player = request.Player;
        var card = request.Card("tarCardGid");
        player.Pay(SpeedPrices.Value.GetValueOrDefault(card.SpeedLevel + 1) ?? throw new Refusal(UpgradeError.AtMaxSpeed));
        card.SpeedLevel++;
        player.Did(Deed.CardEmbedded);
        reply["newCard"] = player.Describe(card);
    }
}
