using LocalServer.Decks;

namespace LocalServer.Events.Forests;

/// <summary>The player's standing in the magic forest: the exploration under way and the raids that are spent.</summary>
public sealed class ForestCamp
{
    public const string Event = "forest";
    public const int Ticket = 10185, MostRaids = 5, RecoveryMinutes = 30;

    public const string RaidsBought = "forest.raids";

    private const int DailyTickets = 3, GemsPerRaidBought = 10;
    private const int RecoverySeconds = RecoveryMinutes * Calendar.Minute;

    public ForestTrip? Trip { get; set; }

    public int RaidsSpent { get; set; }

    /// <summary>The second from which the next raid recovers.</summary>
    public long RecoversFrom { get; set; }

    public int Wins { get; set; }

    public int Losses { get; set; }

    /// <summary>The camp as it is now, with the day's tickets handed out; or a refusal while the forest is closed.</summary>
    public static ForestCamp Of(Request request)
    {
        var player = request.Player;
        player.Require(Feature.Events);
        EventTime.Running(Event, player.Now);
        var camp = player.Section<ForestCamp>();
        camp.Recover(player.Now);
        if (player.IsFirstToday(Event))
            request.HandOut(Goods.Item(Ticket, DailyTickets), "enchanted_forest.hint.daily");
        return camp;
    }

    /// <summary>The second from which the client counts the next recovery. With no raid spent, that is over.</summary>
    public long CountsFrom => RaidsSpent == 0 ? RecoversFrom - RecoverySeconds : RecoversFrom;

    /// <summary>The party that is set. One that has lost its leader while it waited counts as none.</summary>
    public static Party? PartyOf(Player player) =>
        Parties.Kept(player, Event, Parties.OpenSquads(player)) is { Leader: not null } party ? party : null;

    /// <summary>Whether the party of this name was set for an exploration that hasn't begun.</summary>
    public static bool IsWaiting(Player player, string party) => party == Event && player.Section<ForestCamp>().Trip == null;

    public static int RaidPrice(Player player) => GemsPerRaidBought * (player.Section<Today>()[RaidsBought] + 1);

    [TakesOver("ForestCamp.RaidsBoughtToday")]
    public static void TakeOver(EarlierDay day)
    {
        day.CountGift<ForestCamp>(Event);
        day.Count(RaidsBought, day.Section<ForestCamp>(), "RaidsBoughtToday");
    }

    /// <summary>The exploration of the forest that a request names, or a refusal.</summary>
    public ForestTrip TripOf(Request request) =>
        Trip is { } trip && trip.Forest == request.Text("forestType") ? trip : throw new Refusal(ForestError.NotExploring);

    private void Recover(long now)
    {
        int recovered = (int)Math.Clamp((now - RecoversFrom) / RecoverySeconds, 0, RaidsSpent);
        RaidsSpent -= recovered;
        RecoversFrom = RaidsSpent == 0 ? now : RecoversFrom + recovered * RecoverySeconds;
    }
}
