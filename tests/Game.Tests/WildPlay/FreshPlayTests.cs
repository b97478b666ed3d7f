using LocalServer.Players;
using LocalServer.Shop.Payments;
using Tour;

namespace Game.Tests.WildPlay;

/// <summary>
/// Somebody taps around from a stop of the tour, buys something over its screen, comes back to it, leaves it and opens it again: it must
/// have said before what it says then.
/// </summary>
public class FreshPlayTests
{
    private const int Rounds = 3, MostTaps = 6;

    /// <summary>The longest way that the back key leads out of a screen and what lies over it.</summary>
    private const int MostBacks = 12;

    /// <summary>By then numbers have stopped counting up, and monsters have made their moves.</summary>
    private const float RestSeconds = 4;

    private const float AnswerSeconds = 0.5f;

    /// <summary>More than the limits, which a VIP's rise to; else a point could come back between two looks.</summary>
    private const int BoughtPoints = 500;

    /// <summary>Within this time somebody strikes a boss once more.</summary>
    private const int MomentSeconds = 180;

    private static readonly string[] usualPlaces = ["deck", "worldboss.rewards", "embed", "shop.boat", "daily.quests", "profile.points", "decompose.over"];

    public static IEnumerable<TheoryDataRow<string, int>> Games() => Plays.StopsOr(usualPlaces.Select((place, seed) => (place, seed)));

    [Theory]
    [MemberData(nameof(Games))]
    public void AScreenSaysWhatItSaysAfresh(string place, int seed)
    {
        Stop start = Stop.Find(place)!;
        Dictionary<string, string> stale = FindStale(start, seed, isIdle: false);
        // What is another one without them too, others have done, or it is by chance.
        if (stale.Count > 0)
            stale = stale.ExceptBy(FindStale(start, seed, isIdle: true).Keys, label => label.Key).ToDictionary();
        Assert.True(stale.Count == 0, string.Join('\n', stale.Select(label => $"{label.Key} {label.Value}")));
    }

    private static Dictionary<string, string> FindStale(Stop start, int seed, bool isIdle)
    {
        Dictionary<string, string> stale = [];
        Plays.Hold(start, visit => Play(start, visit, new Random(seed), isIdle, stale));
        return stale;
    }

    private static void Play(Stop start, Visit visit, Random luck, bool isIdle, Dictionary<string, string> stale)
    {
        start.Way(visit);
        string screen = Plays.Top;
        if (!start.Plan.GoesHome || screen is "" or ApplicationFacade.MODULE_HOME)
            return;
        var player = new WildPlayer(visit.Game, luck);
        visit.GivesNothing = true;
        PlayRounds(screen, start, visit, player, isIdle ? 0 : luck.Next(1, MostTaps), stale);
        visit.LeaveBy(new WayHome(visit, player).Walk);
    }

    private static void PlayRounds(string screen, Stop start, Visit visit, WildPlayer player, int taps, Dictionary<string, string> stale)
    {
        // What the first opening marks as seen is seen from the second on.
        Look? before = Leave(screen, visit) == null ? null : Open(start, visit);
        for (int round = 0; round < Rounds && before != null; round++)
        {
            int asked = visit.Requests.Count();
            // At first something is only bought.
            for (int i = 0; i < taps && round > 0; i++)
                player.TapSomething();
            if (taps > 0 && Plays.Top == screen)
                Buy(visit);
            Look? told = Leave(screen, visit);
            string[] requests = [.. visit.Requests.Skip(asked).OfType<string>()];
            Look? afresh = told == null ? null : Open(start, visit);
            if (told == null || afresh == null)
                return;
            IReadOnlyDictionary<string, string> found = told.StaleSince(before, afresh);
            // Where nobody has done anything, every change counts.
            if (found.Count > 0 && taps > 0)
            {
                visit.Wait(MomentSeconds);
                if (Leave(screen, visit) == null || Open(start, visit) is not { } later)
                    return;
                // What has changed again by then does so without the player.
                found = found.Where(label => later.Texts.SaysTheSame(label.Key, afresh.Texts)).ToDictionary();
                afresh = later;
            }

            foreach ((string label, string texts) in found)
                stale[label] = $"{texts}\n{player.Story}\nand sent: {string.Join(", ", requests)}";
            before = afresh;
        }
    }

    /// <summary>Pays in the gem shop, which lies over the screen, for gold, VIP time, stamina, mana and one more of each item.</summary>
    private static void Buy(Visit visit)
    {
        visit.Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_BUY_GEMS);
        visit.Server.Players.Change(visit.Uid, player =>
        {
            PaymentActions.Deliver(player, GemPackage.Of(PackageKind.Monthly), player.Now);
            player.Give([Goods.Gold(30_000), Goods.Of(PlayerValue.FriendPoints, 100), .. player.Section<Backpack>().All.Select(item => item with { Count = 1 })]);
            player.Give([Goods.Of(PlayerValue.Stamina, BoughtPoints), Goods.Of(PlayerValue.Mana, BoughtPoints)]);
        });
        Proxy.Ask<LoadInfoVO>("UserService.loadInfo", new() { ["checkList"] = "0", ["firstLoad"] = "0" });
        visit.Wait(AnswerSeconds);
        CommonProxyProvider.ItemProxy!.LoadAgain(timeLimit: AnswerSeconds);
        visit.Wait(AnswerSeconds);
    }

    /// <summary>Goes home by the back key, and tells what the screen said last on the way; null if it didn't come into sight or didn't let go.</summary>
    private static Look? Leave(string screen, Visit visit)
    {
        Look? told = null;
        for (int backs = 0; Plays.Top != ApplicationFacade.MODULE_HOME; backs++)
        {
            if (backs == MostBacks)
                return null;
            visit.Wait(RestSeconds).WaitFor(() => MainContainer.instance!.rootCamera.TakesTouches);
            if (Plays.Top == screen)
                told = Look.At(visit);
            visit.Back();
        }

        return told;
    }

    /// <summary>Null when there is no way any more.</summary>
    private static Look? Open(Stop start, Visit visit)
    {
        if (!Plays.ComesBackTo(start, visit))
            return null;
        visit.Wait(RestSeconds);
        return Look.At(visit);
    }

    /// <param name="Cards">The player's cards on the workbench, and their levels. The way there may feed one, or choose another.</param>
    private sealed record Look(ScreenTexts Texts, string Cards)
    {
        public static Look At(Visit visit)
        {
            List<OwnedCard> owned = visit.Ask(turn => turn.Other(visit.Uid).Section<CardCollection>().Cards);
            int[] shown = [.. World.Root.GetAll<Card>().Where(card => card.GetInParents<UICardPageItem>() == null).Select(card => card.mData?.gid ?? 0)];
            return new Look(ScreenTexts.Read(), string.Join(' ', owned.Where(card => shown.Contains(card.Gid)).Select(card => (card.Gid, card.Level))));
        }

        public Dictionary<string, string> StaleSince(Look before, Look afresh) => Cards == afresh.Cards ? Texts.StaleSince(before.Texts, afresh.Texts) : [];
    }
}
