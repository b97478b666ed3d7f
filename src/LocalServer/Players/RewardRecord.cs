namespace LocalServer.Players;

/// <summary>The shapes in which replies name rewards.</summary>
public static class RewardRecord
{
    /// <summary>Cards and all else apart: { card: [...], extra: [...] }.</summary>
    public static JsonObject Set(World.World world, IReadOnlyCollection<Goods> goods) => new()
    {
        ["card"] = Wire.List(goods.Where(g => g.Type == GoodsType.Card).Select(g => Card(world, g))),
        ["extra"] = List(goods.Where(g => g.Type != GoodsType.Card)),
    };

    /// <summary>A flat list of { type, subtype, count }.</summary>
    public static JsonArray List(IEnumerable<Goods> goods) => Wire.List(goods.Select(g => g.ToJson()));

    /// <summary>One reward as reward cells show it: { count, card }, { count, equip } or { count, extra }.</summary>
    public static JsonObject Entry(World.World world, Goods goods) => goods.Type switch
    {
        GoodsType.Card => new JsonObject { ["count"] = goods.Count, ["card"] = Card(world, goods) },
        GoodsType.Equipment => new JsonObject { ["count"] = goods.Count, ["equip"] = new Inventory.OwnedEquipment { Id = goods.Id }.ToJson(world) },
        _ => new JsonObject { ["count"] = goods.Count, ["extra"] = goods.ToJson() },
    };

    public static JsonArray Entries(World.World world, IEnumerable<Goods> goods) => Wire.List(goods.Select(one => Entry(world, one)));

    /// <summary>
    /// Adds their gids to records of cards that the player has got in this action, so that they can be locked at once. A card that
    /// went to the vault has none.
    /// </summary>
    public static void Identify(Player player, IEnumerable<JsonNode?> cards)
    {
        List<OwnedCard> gained = [.. player.Section<CardCollection>().Gained];
        foreach (var record in cards.OfType<JsonObject>())
        {
            int place = gained.FindIndex(card => card.Id == (int)record["id"]!);
            if (place < 0)
                continue;
            record["gid"] = gained[place].Gid;
            gained.RemoveAt(place);
        }
    }

    private static JsonObject Card(World.World world, Goods goods)
    {
        var card = new OwnedCard { Id = CardCollection.FormOf(world, goods).Id }.ToJson(world);
        card["count"] = goods.Count;
        return card;
    }
}
