using System.Collections.Concurrent;
using LocalServer.GuildWar.Classes;
using LocalServer.Players;
using Tour;

namespace Game.Tests.WildPlay.Prices;

/// <summary>
/// Somebody taps whatever a stop of the tour offers, and agrees to every question. How much leaves their purse or backpack stood beside
/// the button or in the question, and how much comes in stands on the screen before or soon after. VALMOOR_SEEDS=100-400 begins at other
/// stops, as in <see cref="WildPlayTests"/>.
/// </summary>
public sealed class FairPriceTests
{
    private const int Moves = 30;

    /// <summary>After this many moves on other screens the player returns.</summary>
    private const int Patience = 8;

    /// <summary>Rewards are presented one after the other.</summary>
    private const int MovesUntilTold = 8;

    private const float RevealSeconds = 3;

    /// <summary>With these seeds somebody buys, fights, sells, gives, summons, builds and collects.</summary>
    private static readonly (string Stop, int Seed)[] UsualGames =
        [("shop", 9), ("versus.boss", 3), ("vault.review", 2), ("donation.choose", 7), ("summon", 6), ("castle.build", 14), ("guild.gifts", 5)];

    private readonly ConcurrentQueue<Till.Change> changes = [];

    /// <summary>What the player has read since they last were on a screen without a question.</summary>
    private readonly List<ReadScreen> screens = [];

    private readonly List<(Till.Change Gain, ReadScreen Before)> untold = [];
    private readonly List<string> faults = [];

    /// <summary>What belongs to the button that was pressed last, or to the question that it answers. It has to name the price.</summary>
    private ReadScreen? pressed;

    private int quietMoves;

    public static IEnumerable<TheoryDataRow<string, int>> Games() => Plays.StopsOr(UsualGames);

    [Theory]
    [MemberData(nameof(Games))]
    public void WhatTheScreenNamesIsPaidAndArrives(string stop, int seed)
    {
        var start = Stop.Find(stop)!;
        bool hasPlayed = false;
        var interruptions = (start with { Way = Begin }).Walk(new TourOptions());
        Assert.True(hasPlayed, string.Join('\n', interruptions));
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Begin(Visit visit)
        {
            Play(start, visit, new Random(seed));
            hasPlayed = true;
        }
    }

    private void Play(Stop start, Visit visit, Random luck)
    {
        start.Way(visit);
        visit.Server.Trouble.Clear();
        if (string.IsNullOrEmpty(ApplicationVO.uid))
            return;
        Web.Transport = new Till(visit, Web.Transport, changes.Enqueue);
        visit.Game.Stepped += StrikeOffTold;
        var player = new WildPlayer(visit.Game, luck);
        // A question without a number asks about the button that led to it.
        player.Pressing += thing => pressed = ReadScreen.Around(thing) is { IsEmpty: false } read ? read : pressed;
        string place = Plays.Top;
        for (int i = 0, away = 0; i < Moves && faults.Count == 0; i++)
        {
            away = Plays.Top == place || untold.Count > 0 ? 0 : away + 1;
            if (away > Patience)
            {
                player.Note($"return to {start.Name}");
                Return(start, visit, player);
                (place, away) = (Plays.Top, 0);
            }

            if (World.FindComponent<ConfirmDialogView>() == null)
                screens.Clear();
            screens.Add(ReadScreen.Now());
            player.Agree();
            visit.Game.Step(0.5f);
            // Whoever taps a chest away while it opens doesn't see what it holds.
            if (World.FindComponent<GetNewCardView>() != null)
                visit.Game.Step(RevealSeconds);
            Check(player);
        }
    }

    /// <summary>Goes to the stop once more, or on from where the way there ends.</summary>
    private void Return(Stop start, Visit visit, WildPlayer player)
    {
        new WayHome(visit, player).Walk();
        Plays.ComesBackTo(start, visit);
        // Whoever looks for the way doesn't read what it costs.
        changes.Clear();
    }

    private void Check(WildPlayer player)
    {
        quietMoves = IsFighting() ? 0 : quietMoves + 1;
        while (changes.TryDequeue(out var change))
        {
            if (IsToldElsewhere(change) || (change.Count < 0 ? IsPriced(change) : screens.Exists(screen => screen.Tells(change))))
                continue;
            if (change.Count < 0)
            {
                Fail($"{change.Action} took {-change.Count} of {change.Kind}", player);
                return;
            }

            untold.Add((change, screens[^1]));
            quietMoves = 0;
        }

        StrikeOffTold();
        if (quietMoves == MovesUntilTold && untold is [var (gain, _), ..])
            Fail($"{gain.Action} brought {gain.Count} of {gain.Kind}", player);
    }

    private bool IsPriced(Till.Change change) => pressed?.Tells(change) == true || screens.Exists(screen => screen.ShowsAsMany(change));

    /// <summary>After a battle its rewards are shown, however long the player looks at something else meanwhile.</summary>
    private static bool IsFighting() =>
        ProxyManager.GetProxy<ModuleStackProxy>()?.moduleStack.Any(module => module is ModuleMediator { ViewComponent: BaseFighting }) == true;

    /// <summary>
    /// A picture tells of a single thing, the class screen that victories bring class coins, the guild's shop that wars bring feats, a flask or a
    /// tea that it fills the player up, the bars of what comes back by itself that there is more of it, and the list of attachments goes on below
    /// its window.
    /// </summary>
    private static bool IsToldElsewhere(Till.Change change) =>
        Math.Abs(change.Count) == 1 || change.Kind == Goods.Item(PlayerClasses.CoinItem).Kind
        || (change.Count > 0 && change.Kind == Goods.Of(PlayerValue.Feats, 0).Kind)
        || (change.Action == "ItemService.useItem" && change.Count > 0
            && (change.Kind == Goods.Of(PlayerValue.Mana, 0).Kind || change.Kind == Goods.Of(PlayerValue.Stamina, 0).Kind))
        || (change.Count > 0 && change.Kind is Till.NightmareStamina or Till.NightmareMana or Till.Endurance)
        || change.Action == "MailService.attachmentReceiveAll";

    private void StrikeOffTold()
    {
        if (untold.Count == 0)
            return;
        var screen = ReadScreen.Now();
        // A boss's boxes open one after the other.
        if (IsFighting())
            untold.ForEach(reward => reward.Before.Add(screen));
        // What lay in the snow flies to the player as pictures alone.
        bool areFlying = World.Root.GetAll<RewardEffect>().Count > 0;
        untold.RemoveAll(reward => areFlying || screen.Tells(reward.Gain, reward.Before));
    }

    private void Fail(string what, WildPlayer player) => faults.Add(
        $"{what}, and the player wasn't told.\n{player.Story}\n"
        + $"The last screens had:\n{string.Join('\n', screens)}\nand beside what was pressed:\n{pressed}");
}
