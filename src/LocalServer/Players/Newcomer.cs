using System.Globalization;
using LocalServer.Decks;
using LocalServer.Home;
using LocalServer.Inventory;
using LocalServer.Login;
using LocalServer.Quests;

namespace LocalServer.Players;

/// <summary>Puts a player into one of the known states.</summary>
internal static class Newcomer
{
    private const int AllStages = int.MaxValue;
    private const int RichCards = 1000;
    private const int FirstBoss = 107;

    /// <summary>A squire to lead, four helpers, and some tea and tonic for the road.</summary>
    private const string Luggage = "2_15:1,2_1:1,2_2:1,2_3:1,2_7:1,1_1:2,1_2:2";

    private const string WelcomeGifts = "3_4:3000,1_1001:1,3_5:100";

    public static void Start(Player player, int realm)
    {
        var profile = player.Section<Profile>();
        profile.Name = string.Create(CultureInfo.InvariantCulture, $"Wanderer {player.Uid % 10_000}");
        profile.Realm = realm;
        profile.Joined = player.Now;
        player.Give(Goods.List(Luggage));
        Parties.Arrange(player);
        foreach (var gift in Goods.List(WelcomeGifts))
            player.Section<GiftBox>().Park(player, gift, "giftbox.from.welcome");
    }

    public static void Become(Player player, StartingState state)
    {
        int realm = player.Section<Profile>().Realm;
        player.StartOver();
        Start(player, realm);
        if (state == StartingState.New)
            return;

        var profile = player.Section<Profile>();
        profile.Tutorial = AllStages;
        profile.LaterTutorial = new string('1', 100);
        player.Section<BossList>().Meet(player, FirstBoss, level: 3, quest: "0_0_1");
        if (state == StartingState.Rich)
            Enrich(player);
        if (state == StartingState.Suspected)
            player.Section<HumanCheck>().Demand();
        player.Section<Standing>().Banned = state == StartingState.Banned;
        if (state == StartingState.Suspended)
            player.Section<Standing>().SuspendedUntil = player.Now + 3600;
    }

    private static void Enrich(Player player)
    {
        player.Give(
            Goods.Of(PlayerValue.Level, 59), Goods.Gold(50_000_000), Goods.Gems(100_000),
            Goods.Of(PlayerValue.FriendPoints, 100_000), Goods.Of(PlayerValue.Wood, 100_000), Goods.Of(PlayerValue.Stone, 100_000));
        foreach (var item in player.World.Items)
            player.Give(Goods.Item(item.Id, item.Stack));
        player.Section<CardVault>().Store(Goods.List("2_90:1,2_102:1,1_1003:5,1_10211:200"));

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

        Parties.Arrange(player);
        player.Section<SubscriptionPack>().Buy(player);
        var news = player.Section<HomeNews>();
        (news.HasQuestReward, news.HasDuelReport, news.Prayers, news.Sacrifices) = (true, true, 12, 3);
    }
}
