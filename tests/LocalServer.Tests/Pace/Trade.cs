using LocalServer.Events.Alchemy;
using LocalServer.Inventory;
using LocalServer.Inventory.Equipment;
using LocalServer.MiniGames.PrizeWheels;
using LocalServer.MiniGames.Slots;
using LocalServer.Rewards;
using LocalServer.Upgrades;
using LocalServer.World;

namespace LocalServer.Tests.Pace;

/// <summary>Something that can be bought, sold, opened, exchanged or taken apart.</summary>
/// <param name="Takes">How many of each thing, by its kind.</param>
internal sealed record Trade(string Name, Dictionary<string, double> Takes, Dictionary<string, double> Gives)
{
    private const int SummonStone = 4, CardShard = 10064;

    /// <summary>Draws from a loot table, from which follows what it brings on average.</summary>
    private const int Draws = 4000;

    public Trade(string name, Goods[] takes, Goods[] gives, double share = 1)
        : this(name, Sum(takes, 1), Sum(gives, share))
    {
    }

    public Trade(string name, Goods[] takes, string loot, int times = 1, Goods[]? besides = null)
        : this(name, Sum(takes, 1), Sum(
            [.. Loot.Roll(loot, new Random(1), Draws * times), .. Enumerable.Repeat(besides ?? [], Draws).SelectMany(all => all)], 1.0 / Draws))
    {
    }

    public static IEnumerable<Trade> All()
    {
        var world = World.World.Load();
        foreach (var item in world.Items)
        {
            var one = Goods.Item(item.Id);
            if (item.IsForSale)
                yield return new Trade($"buy {item.Id}", [ItemShop.PriceOf(item.Price, 1)], [one]);
            if (item.Gold > 0)
                yield return new Trade($"sell {item.Id}", [one], [Goods.Gold(item.Gold)]);
            if (Loot.Has($"chest.{item.Id}"))
                yield return new Trade($"open {item.Id}", [one], $"chest.{item.Id}");
        }

        foreach (var card in world.Cards.Where(card => card is { EvolveLevel: 1, IsLesson: false }).DistinctBy(card => card.Star))
        {
            yield return new Trade($"sell {card.Star} stars", [Goods.Card(card.Id)], [Goods.Gold(card.PriceAt(1))]);
            var (stones, shards) = (Decomposing.StonesOf(card.Star), Decomposing.ShardsOf(card.Star));
            yield return new Trade(
                $"take apart {card.Star} stars", [Goods.Card(card.Id)],
                [Goods.Item(SummonStone, stones.Least + stones.Most), Goods.Item(CardShard, shards.Least + shards.Most)], share: 0.5);
        }

        foreach (var piece in world.AllEquipment.DistinctBy(piece => piece.Stars))
        {
            yield return new Trade(
                $"resolve {piece.Stars} stars", [Goods.Equipment(piece.Id)],
                [Goods.Item(Outfit.CommonMaterial, 2 * piece.MaterialFrom(level: 1)), Goods.Item(Outfit.RareMaterial, 1 + piece.Stars / 3)],
                share: 0.5);
        }

        foreach (var row in Rows("Upgrades", "fuseStone.map"))
            yield return new Trade(
                "fuse", [Goods.Item(row.Number("source_stone"), row.Number("source_cost"))], [Goods.Item(row.Number("target_stone"))]);
        foreach (var row in Rows("Shop", "exchanges.table"))
        {
            Goods[] price = [ItemShop.PriceOf(row["price"], 1)];
            yield return row["goods"][0] == '@'
                ? new Trade($"exchange {row["id"]}", price, row["goods"][1..])
                : new Trade($"exchange {row["id"]}", price, Goods.List(row["goods"]));
        }

        foreach (var row in Rows("Guild", "shop.table"))
            yield return new Trade($"guild shop {row["item"]}", [ItemShop.PriceOf(row["price"], 1)], [Goods.Item(row.Number("item"))]);
        foreach (var row in Rows("Shop", "gambling.table"))
            yield return new Trade(
                $"back room {row["id"]}", [Goods.Gold(row.Number("gold")), Goods.Gems(row.Number("gems"))],
                row["loot"], Math.Max(1, row.Number("count")));
        foreach (var row in Rows("Vip", "offers.table").Where(row => row["kind"] == "Plain"))
            yield return new Trade($"summon {row["key"]}", [ItemShop.PriceOf(row["cost"], 1)], $"summon.{row["key"]}");
        foreach (var row in Rows("Vip", "tiers.table"))
        {
            var price = ItemShop.PriceOf(row["cost"], row.Number("times"));
            yield return new Trade(
                $"summon tier {row["step"]}", [price], $"summon.tiers.{row["step"]}", row.Number("times"), Goods.List(row["rewards"]));
        }

        int percent =
            (int)Rows("MiniGames", "wheel.table").SelectMany(row => Enumerable.Repeat(row.Number("percent"), row.Number("weight"))).Average();
        int cost = WheelActions.CostAfter(spins: 0);
        yield return new Trade("spin the wheel", [Goods.Gems(cost)], [Goods.Gems(cost * percent / 100)]);

        foreach (var recipe in HutRecipe.All)
            yield return new Trade($"brew {recipe.Id}", recipe.Materials, recipe.Products);
    }

    private static IEnumerable<DataRow> Rows(string folder, string file) => DataRow.Read(DataFiles.PathOf(folder, file));

    /// <summary>A card stands for all with its stars, and realm gems are as good as gems.</summary>
    private static string KindOf(Goods goods) => goods switch
    {
        { Type: GoodsType.Card } => $"{World.World.Load().Card(goods.Id).Star} stars",
        { Type: GoodsType.Equipment } => $"equipment of {World.World.Load().AllEquipment.First(piece => piece.Id == goods.Id).Stars} stars",
        { Type: GoodsType.Value, Id: (int)PlayerValue.RealmGems } or { Type: GoodsType.Item, Id: SlotActions.Gem } => Goods.Gems(1).Kind,
        _ => goods.Kind,
    };

    private static Dictionary<string, double> Sum(IEnumerable<Goods> goods, double share) => goods
        .Where(one => one.Count > 0)
        .GroupBy(KindOf)
        .ToDictionary(same => same.Key, same => same.Sum(one => one.Count * share));
}
