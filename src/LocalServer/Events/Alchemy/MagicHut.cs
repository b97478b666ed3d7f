using LocalServer.Decks;
using LocalServer.Home;
using LocalServer.Upgrades;

namespace LocalServer.Events.Alchemy;

/// <summary>How often the player has used each recipe in this edition of the hut.</summary>
public sealed class MagicHut() : ExpiringSection(Event)
{
    public const string Event = "alchemy";

    private const int HomeIcon = 4;

    public Dictionary<int, int> Uses { get; set; } = [];

    [Action("MagicCabinService.magicCabinInfo")]
    public static void GetRecipes(Request request, JsonObject reply) => Visit(request.Player).Describe(request.Player, reply);

    [Action("MagicCabinService.magicCabinItem")]
    public static void Compose(Request request, JsonObject reply)
    {
        var (player, id) = (request.Player, request.Int("magicCabinId"));
        var hut = Visit(player);
        var recipe = HutRecipe.All.FirstOrDefault(recipe => recipe.Id == id) ?? throw new Refusal(ErrorCode.NotThere);
        var today = player.Section<HutDay>().Uses;
        Refusal.Unless(LeftToday(player, recipe) > 0 && hut.LeftInAll(recipe) > 0, EventError.RecipeUsedUp);

        foreach (var material in recipe.Materials)
            Consume(player, material);
        player.Give(recipe.Products);
        today[id] = today.GetValueOrDefault(id) + 1;
        hut.Uses[id] = hut.Uses.GetValueOrDefault(id) + 1;
        player.Did(Deed.GamePlayed, subject: HomeIcon);

        reply["reward"] = Goods.Text(recipe.Products);
        reply["config"] = hut.Describe(player, []);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.Events, Event, HomeIcon);

    private static MagicHut Visit(Player player)
    {
        player.Require(Feature.Events);
        EventTime.Running(Event, player.Now);
        return player.Section<MagicHut>();
    }

    private static void Consume(Player player, Goods material)
    {
        if (material.Type != GoodsType.Card)
        {
            player.Pay(material);
            return;
        }

        int[] gids = [.. SpareCards(player, material).Take(material.Count).Select(card => card.Gid)];
        Refusal.Unless(gids.Length == material.Count, EventError.MaterialsLacking);
        player.Spend(gids);
    }

    /// <summary>
    /// The player doesn't choose which copies go, so only those count into which nothing has been put, and which no party has a place for.
    /// </summary>
    private static IEnumerable<OwnedCard> SpareCards(Player player, Goods material)
    {
        int form = CardCollection.FormOf(player.World, material).Id;
        var inParties = Parties.CardsInAny(player);
        return player.Section<CardCollection>().Cards.Where(card =>
            card.Id == form && card.IsFresh && !card.IsLockedAt(player.Now) && !inParties.Contains(card.Gid));
    }

    /// <summary>The client disables a recipe with nothing left, so one without a limit always has a use.</summary>
    private static int Left(int limit, int used) => limit == 0 ? 1 : limit - used;

    private static int LeftToday(Player player, HutRecipe recipe) => Left(recipe.Daily, player.Section<HutDay>().Uses.GetValueOrDefault(recipe.Id));

    private int LeftInAll(HutRecipe recipe) => Left(recipe.Total, Uses.GetValueOrDefault(recipe.Id));

    private JsonObject Describe(Player player, JsonObject record)
    {
        record["config"] = Wire.Map(HutRecipe.All, recipe => recipe.Id, recipe => new JsonObject
        {
            ["synthetizeId"] = recipe.Id,
            ["sourceItem"] = Goods.Text(recipe.Materials),
            ["synthetizeItem"] = Goods.Text(recipe.Products),
            ["dailyTimes"] = recipe.Daily,
            ["totalNumber"] = recipe.Total,
            ["leftTimes"] = LeftToday(player, recipe),
            ["leftTotalTimes"] = LeftInAll(recipe),
        });

        JsonObject items = [], cards = [];
        foreach (var material in HutRecipe.All.SelectMany(recipe => recipe.Materials))
        {
            if (material.Type == GoodsType.Card)
                cards[FormattableString.Invariant($"{material.Id}_{Math.Max(1, material.Special)}")] = SpareCards(player, material).Count();
            else
                items[FormattableString.Invariant($"{material.Id}")] = player.Section<Backpack>()[material.Id];
        }

        record["allMagicCabinIdItemCard"] = new JsonObject { ["items"] = items, ["cards"] = cards };
        return record;
    }
}
