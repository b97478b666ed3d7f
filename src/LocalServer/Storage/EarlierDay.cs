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
/// that very day, so that nobody has it twice, and puts right what was paid out at a false date. This class, <see cref="Duel.IsCounted"/> and
/// <see cref="DuelHall.Resume"/> can go when nobody opens such a database any more.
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

    /// <summary>Once for each database, and before the agenda goes on, which could store some of these rows anew.</summary>
    public static void TakeOver(GameServer server)
    {
        var stored = server.Rows.Of(Owner.Server);
        if (stored.ContainsKey(nameof(EarlierDay)))
            return;
        try
        {
            var transaction = new Transaction(server, server.Now.ToUnixTimeSeconds());
            List<Turn> realms = [.. server.Realms.All.Select(realm => new Turn(transaction, realm.Id))];
            if (!stored.ContainsKey(nameof(StoredClock)))
            {
                for (int uid = Player.FirstUid; uid < transaction.Shared<AccountBook>().NextUid; uid++)
                {
                    if (transaction.FindPlayer(uid) is { } player)
                        new EarlierDay(player).TakeOver();
                }

                foreach (var duel in realms.SelectMany(DuelHall.Open))
                    duel.IsCounted = true;
            }

            realms.ForEach(ReopenPaidEarly);
            realms.ForEach(DuelHall.Resume);
            var rows = transaction.Seal();
            server.Rows.Write([.. rows, server.Clock.Store().ToRow(), new Row(Owner.Server, nameof(EarlierDay), Sheet.Write(new object()))]);
            server.Schedule.Follow(rows);
        }
        catch (Exception fault) when (fault is not StorageException)
        {
            // Better some gifts twice than a game that doesn't start.
            server.Report(nameof(EarlierDay), fault);
        }
    }

    /// <summary>
    /// A board or an auction that was paid out before its end was so at a false date. It begins anew, for it would refuse scores and keep bids.
    /// </summary>
    private static void ReopenPaidEarly(Turn turn)
    {
        foreach (string id in turn.Ids<BoardScores>())
        {
            string[] parts = id.Split('/');
            if (BoardRules.All.GetValueOrDefault(parts[0])?.Line is { } line && IsAhead(line, parts[1]) && turn.Find<BoardScores>(id)!.Final != null)
                turn.Delete<BoardScores>(id);
        }

        foreach (string id in turn.Ids<Auction>().Where(id => IsAhead(Calendar.Line(Auction.Key), id) && turn.Find<Auction>(id)!.IsPaidOut))
        {
            // Whoever has bid since then has planned its end again. Nobody can tell their bids from the others, so all count.
            if (turn.Agenda.When(Auction.Closing, id) == null)
                turn.Delete<Auction>(id);
            else
                turn.Find<Auction>(id)!.IsPaidOut = false;
        }

        bool IsAhead(CalendarLine line, string edition) => line.EndOf(long.Parse(edition, CultureInfo.InvariantCulture)) > turn.Now;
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
