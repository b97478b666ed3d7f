using LocalServer.Decks;
using LocalServer.Players;
using Tour;

namespace Game.Tests.WildPlay;

/// <summary>
/// Somebody plays from a stop of the tour with a will of their own, while others meddle with their guild, war and duels, and one
/// answer in twenty goes wrong. Whatever comes of it, nothing is logged as an error, a way leads home, and there the client has what
/// the server has, even after a new start. VALMOOR_SEEDS=100-400 plays others than the usual seeds.
/// </summary>
public sealed class WildPlayTests
{
    private const string UsualSeeds = "1-8";
    private const int Moves = 60, MovesForAMeddler = 8;
    private const int AnswersForATrouble = 20;

    /// <summary>The client waits a little before it asks what a lost answer would have said.</summary>
    private const float CatchUpSeconds = 4;

    public static IEnumerable<TheoryDataRow<int>> Seeds() => Plays.SeedsOr(UsualSeeds);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void TheGameHolds(int seed)
    {
        var luck = new Random(seed);
        var start = Plays.StopOf(seed);
        Plays.Hold(start, visit => Play(start, visit, luck));
    }

    private static void Play(Stop start, Visit visit, Random luck)
    {
        start.Way(visit);
        visit.LeaveBy(() => { });
        bool isSignedIn = !string.IsNullOrEmpty(ApplicationVO.uid);
        // Only a view, without the game.
        if (!isSignedIn && start.Plan.GoesHome)
            return;
        // No answer has told the client of the items that the stop gave.
        CommonProxyProvider.ItemProxy?.LoadAgain(timeLimit: 1);
        visit.Game.Step(0.2f);
        var player = new WildPlayer(visit.Game, luck);
        var meddler = new Meddler(visit, luck);
        try
        {
            visit.Server.Trouble.Happen(new Random(luck.Next()), AnswersForATrouble);
            for (int i = 0; i < Moves && visit.Faults.Count == 0; i++)
            {
                if (i % MovesForAMeddler == 0)
                    player.Note(meddler.Meddle());
                player.Move();
            }

            Assert.Empty(visit.Faults);
            Plays.Calm(visit);
            if (!isSignedIn)
                return;
            new WayHome(visit, player).Walk();
            Assert.Empty(visit.Faults);
            Compare(visit);
            Restart(visit.Game);
            Compare(visit);
        }
        catch (Exception fault)
        {
            throw new InvalidOperationException($"{fault.Message}\n{player.Story}", fault);
        }
    }

    private static void Restart(GameHost game)
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.RESTART_GAME);
        game.Step();
        game.WaitForHome();
    }

    private static void Compare(Visit visit)
    {
        // Screens ask for the cards when they need them. By this name none of them hears of it.
        CommonProxyProvider.DeckProxy!.GetDeck("wild_play");
        visit.Game.Step(CatchUpSeconds);
        Assert.Equal(OnServer(visit), OnClient(visit.Game));
    }

    private static string OnServer(Visit visit) => visit.Server.Do(turn =>
    {
        var player = turn.Other(visit.Uid);
        return Describe(
            player.Section<Purse>()[PlayerValue.Gems],
            player.Section<Purse>()[PlayerValue.Gold],
            player.Section<Backpack>().All.Select(item => (item.Id, item.Count)),
            player.Section<CardCollection>().Cards.Select(card => (card.Gid, card.Id, card.Level)),
            Parties.Current(player).Gids);
    });

    private static string OnClient(GameHost game)
    {
        var player = PlayerInfoProxy.GetPlayerInfo()!;
        return Describe(
            player.gems,
            player.gold,
            CommonProxyProvider.ItemProxy!.itemList!.Where(item => item.itemCount > 0).Select(item => (item.itemId, item.itemCount)),
            DeckProxy.cardMap.Values.Select(card => (card.gid, card.id, card.level)),
            DeckProxy.cardSlots.Select(card => card?.gid ?? DeckProxy.NoCard));
    }

    private static string Describe(int gems, int gold, IEnumerable<(int, int)> items, IEnumerable<(int, int, int)> cards, IEnumerable<int> party) =>
        FormattableString.Invariant(
            $"{gems} gems, {gold} gold\n{string.Join(' ', items.Order())}\n{string.Join(' ', cards.Order())}\n{string.Join(' ', party)}");
}
