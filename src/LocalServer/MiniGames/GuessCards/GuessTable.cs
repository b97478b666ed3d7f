using LocalServer.Events;
using LocalServer.Home;

namespace LocalServer.MiniGames.GuessCards;

/// <summary>Six cards a day, shuffled. The first guess costs a stone, which comes with the cards; each further one costs more gems.</summary>
public sealed class GuessTable
{
    private const string Line = "guess";
    private const int IconType = 8;
    private const int Places = 6;
    private const int Stone = 4;
    private const int GemsPerGuess = 10;

    public long Day { get; set; }

    /// <summary>The goods of each card as text, in the order in which they are shown before the shuffle.</summary>
    public List<string> Shown { get; set; } = [];

    /// <summary>The same, as they lie face down.</summary>
    public List<string> Hidden { get; set; } = [];

    public SortedSet<int> Turned { get; set; } = [];

    [Action("GuessCardsService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var player = request.Player;
        var table = Open(player);
        if (table.Day != player.Today)
        {
            table.Deal(player);
            request.HandOut(Goods.Item(Stone), "logingame.hint.daily");
        }

        reply["costItem"] = Stone;
        reply["nextDay"] = Calendar.UntilTomorrow(player.Now);
        reply["cost"] = table.DescribePrice(player);
        reply["map"] = table.Describe(player, table.Turned);
        if (table.Turned.Count == 0)
            reply["preview"] = Wire.List(table.Shown.Select(goods => RewardRecord.Entry(player.World, Goods.Parse(goods))));
    }

    /// <summary>A game that is open at midnight goes on until the player enters again.</summary>
    [Action("GuessCardsService.claim")]
    public static void Guess(Request request, JsonObject reply)
    {
        var player = request.Player;
        var table = Open(player);
        int place = request.Int("target");
        Refusal.Unless(place < table.Hidden.Count, ErrorCode.NotThere);
        Refusal.Unless(!table.Turned.Contains(place), ErrorCode.AlreadyClaimed);

        player.Pay(table.Price(player));
        table.Turned.Add(place);
        player.Give(Goods.Parse(table.Hidden[place]));
        player.Did(Deed.GamePlayed, subject: IconType);
        reply["cost"] = table.DescribePrice(player);
        reply["map"] = table.Describe(player, [place]);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.MiniGames, Line, IconType);

    private static GuessTable Open(Player player)
    {
        player.Require(Feature.MiniGames);
        EventTime.Running(Line, player.Now);
        return player.Section<GuessTable>();
    }

    private void Deal(Player player)
    {
        string[] cards = [.. Enumerable.Range(1, Places)
            .Select(place => Goods.Text(Loot.Roll(FormattableString.Invariant($"guess.{place}"), player.Random)))];
        Shown = [.. cards];
        player.Random.Shuffle(cards);
        (Day, Hidden, Turned) = (player.Today, [.. cards], []);
    }

    private bool PaysWithStone(Player player) => Turned.Count == 0 && player.Has(Goods.Item(Stone));

    private Goods Price(Player player) => PaysWithStone(player)
        ? Goods.Item(Stone)
        : Goods.Gems(GemsPerGuess * (Turned.Count + 1));

    /// <summary>Only ever one price: with two, the client would show the one and check the other.</summary>
    private JsonObject DescribePrice(Player player)
    {
        var price = Price(player);
        int count = Turned.Count < Hidden.Count ? price.Count : 0;
        bool isStone = price.Type == GoodsType.Item;
        return new JsonObject { ["gems"] = isStone ? 0 : count, ["stones"] = isStone ? count : 0 };
    }

    private JsonObject Describe(Player player, IEnumerable<int> places) =>
        Wire.Map(places, place => place, place => RewardRecord.Entry(player.World, Goods.Parse(Hidden[place])));
}
