using LocalServer.Cards;

namespace LocalServer.Players;

/// <summary>The level, money, items and cards of the starting states. Other subsystems build on them.</summary>
public static class StartingGoods
{
    private const int RichCards = 1000;
    private const int RichPages = 7;

    /// <summary>A squire to lead, four helpers, and some tea and tonic for the road.</summary>
    private const string Luggage = "2_15:1,2_1:1,2_2:1,2_3:1,2_7:1,1_1:1,1_2:1";

    private static readonly int CardsInLuggage = Goods.List(Luggage).Count(goods => goods.Type == GoodsType.Card);

    /// <summary>Cards of Zidar with the stars and the build of those in the luggage, which are Valmoor's.</summary>
    private static readonly Dictionary<int, int> ZidarTwins = new() { [15] = 52, [1] = 41, [2] = 40, [3] = 39, [7] = 45 };

    [StartsWith(StartingState.New, Order = -1)]
    public static void Pack(Player player) => player.Give(Goods.List(Luggage));

    /// <summary>
    /// The first cards come before the choice of a clan. They change places, so that the party stays as it is. What a player has brought along from
    /// an earlier season stays, too.
    /// </summary>
    internal static void SuitClan(Player player)
    {
        if (player.Section<Profile>().Clan != (int)Clan.Zidar)
            return;
        var handbook = player.Section<Handbook>();
        foreach (var card in player.Section<CardCollection>().Cards.Where(card => card.Gid <= CardsInLuggage))
        {
            if (!ZidarTwins.TryGetValue(card.Id, out int twin))
                continue;
            if (!handbook.EarlierCards.Contains(card.Id) && !handbook.PaidCards.Contains(card.Id))
                handbook.Cards.Remove(card.Id);
            handbook.Discover(twin);
            card.Id = twin;
        }
    }

    [StartsWith(StartingState.Rich, Order = -1)]
    public static void Enrich(Player player)
    {
        player.Give(
            Goods.Of(PlayerValue.Level, 59), Goods.Gold(50_000_000), Goods.Gems(100_000),
            Goods.Of(PlayerValue.FriendPoints, 100_000), Goods.Of(PlayerValue.Feats, 100_000),
            Goods.Of(PlayerValue.Wood, 100_000), Goods.Of(PlayerValue.Stone, 100_000));
        player.Section<Inventory.BackpackPages>().Count = RichPages;
        foreach (var item in player.World.Items)
            player.Give(Goods.Item(item.Id, item.Stack));

        var cards = player.World.Cards.Where(c => c.EvolveLevel == 1).ToList();
        var collection = player.Section<CardCollection>();
        collection.Limit = RichCards;
        while (collection.Cards.Count < RichCards)
        {
            var card = cards[collection.Cards.Count % cards.Count];
            player.Give(Goods.Card(card.Id));
            collection.Cards[^1].Level = player.Random.Next(card.MaxLevel) + 1;
        }

        player.Did(Deed.CardLevelReached, collection.Cards.Max(card => card.Level));
    }
}
