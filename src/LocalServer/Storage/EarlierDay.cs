using System.Globalization;
using System.Text.Json;
using LocalServer.Events.Alchemy;
using LocalServer.Events.Festivals;
using LocalServer.Events.Forests;
using LocalServer.Events.Pumpkin;
using LocalServer.Login;
using LocalServer.MiniGames.Slots;
using LocalServer.Pvp.Duels;
using LocalServer.Quests.Dragons;
using LocalServer.Quests.Mazes;
using LocalServer.Rankings;
using LocalServer.Shop.Auctions;
using LocalServer.Upgrades;

namespace LocalServer.Storage;

/// <summary>
/// Earlier versions counted what there is so often a day beside all else of a mode. The first start of a later one takes over what was had on
/// that very day, so that nobody has it twice. This class and <see cref="Duel.IsCounted"/> can go when nobody opens such a database any more.
/// </summary>
internal sealed class EarlierDay(Player player)
{
    /// <summary>What there is once a day, the section that told of it, and where that had the day.</summary>
    private static readonly (string What, string Section, string Day)[] gifts =
    [
        .. Festival.All.Select(festival => (festival.Key, "FestivalBoard", "GiftDay")), ("forest", "ForestCamp", "Day"),
        ("bingo", "BingoBoard", "LastFreeDay"), ("harvest", "HarvestBasket", "LastFreeDay"), ("scratch", "ScratchSeries", "TicketDay"),
        ("snowball", "SnowFight", "LastFreeDay"), ("league.seal", "LeagueCareer", "SealDay"), ("world", "HunterLog", "Day"),
        ("promotion", "Shopper", "PromotedOn"),
    ];

    private readonly SortedDictionary<string, int> counts = player.Section<Today>().Counts;

    /// <summary>Before the agenda goes on, which could store some of these rows anew.</summary>
    public static void TakeOver(GameServer server)
    {
        if (server.Rows.Of(Owner.Server).ContainsKey(nameof(StoredClock)))
            return;
        try
        {
            var transaction = new Transaction(server, server.Now.ToUnixTimeSeconds());
            for (int uid = Player.FirstUid; uid < transaction.Shared<AccountBook>().NextUid; uid++)
            {
                if (transaction.FindPlayer(uid) is { } player)
                    new EarlierDay(player).TakeOver();
            }

            foreach (var turn in server.Realms.All.Select(realm => new Turn(transaction, realm.Id)))
            {
                foreach (var duel in DuelHall.Open(turn))
                    duel.IsCounted = true;
                ForgetPaidEarly(turn);
            }

            server.Rows.Write([.. transaction.Seal(), server.Clock.Store().ToRow()]);
        }
        catch (Exception fault) when (fault is not StorageException)
        {
            // Better some gifts twice than a game that doesn't start.
            server.Report(nameof(EarlierDay), fault);
        }
    }

    /// <summary>What was paid out before its end was so at a false date, and begins anew: it would refuse scores and keep bids.</summary>
    private static void ForgetPaidEarly(Turn turn)
    {
        foreach (string id in turn.Ids<BoardScores>())
        {
            string[] parts = id.Split('/');
            if (turn.Find<BoardScores>(id)!.Final != null && BoardRules.All.GetValueOrDefault(parts[0])?.Line is { } line && EndOf(line, parts[1]) > turn.Now)
                turn.Delete<BoardScores>(id);
        }

        foreach (string id in turn.Ids<Auction>())
        {
            if (turn.Find<Auction>(id)!.IsPaidOut && EndOf(Calendar.Line(Auction.Key), id) > turn.Now)
                turn.Delete<Auction>(id);
        }

        static long EndOf(CalendarLine line, string edition) =>
            line.Of(long.Parse(edition, CultureInfo.InvariantCulture)).Start + line.Phases.Sum(phase => phase.Lasts);
    }

    private void TakeOver()
    {
        foreach (var (what, section, day) in gifts)
        {
            if (OfToday(Read(section), day) != null)
                counts[what] = 1;
        }

        Count(ForestCamp.RaidsBought, Read("ForestCamp"), "RaidsBoughtToday");
        Count("secretArea", Read("SecretArea")?["Runs"]);
        foreach (var dragon in Dragon.All)
            Count(dragon.Mode, Read("DragonNest")?["Lairs"]?[$"{dragon.Kind}"]?["Runs"]);
        foreach (var maze in MazeKind.All)
            Count(maze.Mode, Read("Maze")?["Entries"]?[$"{maze.Type}"]);
        Count(DuelHall.Challenges, Read($"{player.Uid}", Owner.OfRecords<Knight>(player.Turn.Realm)), "ChallengesOfDay");
        foreach (int floor in OfToday(Read("TowerClimb"))?["Entries"].Deserialize<int[]>() ?? [])
            player.Section<Today>().Count($"tower {floor}");
        foreach (int uid in OfToday(Read("CardPrayer"), "InvitationDay")?["Invited"].Deserialize<int[]>() ?? [])
            CardPrayer.CountInvitation(player, uid);
        if (OfToday(Read("PumpkinVisits"))?["Taken"] is { } taken)
        {
            foreach (var offer in PumpkinOffer.All.Where(offer => offer.IsPerDay))
                counts[offer.Key] = Number(taken, $"{offer.Id}");
        }

        if (OfToday(Read("MagicHut"))?["UsesToday"] is { } uses)
            player.Section<HutDay>().Uses = uses.Deserialize<Dictionary<int, int>>()!;
        if (OfToday(Read("SlotPlay")) is { } slots)
        {
            var day = player.Section<SlotDay>();
            (day.FreeChips, day.ChipsBought, day.GemsBought) = (Number(slots, "FreeChips"), Number(slots, "ChipsBought"), Number(slots, "GemsBought"));
        }

        player.Section<Extracting>().Next = (long?)Read("Decomposing")?["NextExtraction"] ?? 0;
    }

    private void Count(string what, JsonNode? tries, string count = "Count")
    {
        if (OfToday(tries) is { } today)
            counts[what] = Number(today, count);
    }

    private static int Number(JsonNode state, string name) => (int?)state[name] ?? 0;

    private JsonNode? OfToday(JsonNode? state, string day = "Day") => (long?)state?[day] == player.Today ? state : null;

    private JsonNode? Read(string name, string? owner = null) =>
        player.Server.Rows.Of(owner ?? Owner.OfPlayer(player.Uid)).TryGetValue(name, out byte[]? json) ? JsonNode.Parse(json) : null;
}
