namespace LocalServer.Battle;

/// <summary>Rewards in the shape of the result screen and of a quest's steps.</summary>
public static class Spoils
{
    /// <summary>Gives the goods and returns what a boss battle's reply has under "rewards".</summary>
    public static JsonObject Give(Player player, IReadOnlyCollection<Goods> goods)
    {
        int experience = player.Section<Progress>().Experience;
        player.GiveFinds([.. goods]);
        return new JsonObject
        {
            ["expFrom"] = experience,
            ["expTo"] = player.Section<Progress>().Experience,
            ["gold"] = Sum(goods, PlayerValue.Gold),
            ["fp"] = Sum(goods, PlayerValue.FriendPoints),
            ["drop"] = Drop(player, goods),
        };
    }

    /// <summary>The cards, items and points among these goods, which the player has just got.</summary>
    public static JsonObject Drop(Player player, IReadOnlyCollection<Goods> goods)
    {
        var cards = RewardRecord.Set(player.World, goods)["card"]!.DeepClone().AsArray();
        RewardRecord.Identify(player, cards);
        return new JsonObject
        {
            ["cardList"] = cards,
            ["itemList"] = Wire.Map(Goods.Sum(goods.Where(g => g.Type == GoodsType.Item)), item => item.Id, item => item.Count),
            ["AP"] = Sum(goods, PlayerValue.Stamina),
            ["BP"] = Sum(goods, PlayerValue.Mana),
            ["friendPoint"] = Sum(goods, PlayerValue.FriendPoints),
        };
    }

    public static int Sum(IEnumerable<Goods> goods, PlayerValue value) =>
        goods.Where(g => g.Type == GoodsType.Value && g.Id == (int)value).Sum(g => g.Count);
}
