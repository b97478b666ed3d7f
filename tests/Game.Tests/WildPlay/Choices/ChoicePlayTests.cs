using System.Globalization;
using Tour;

namespace Game.Tests.WildPlay.Choices;

/// <summary>
/// Somebody picks cards, items, people and amounts on the screens that let them choose, and confirms. What a request names is what the
/// screen has shown as chosen, in the same roles.
/// </summary>
public sealed class ChoicePlayTests
{
    private const string UsualSeeds = "0-2";
    private const string UsualMoves = "60";

    /// <summary>After this many moves on other screens the player returns.</summary>
    private const int Patience = 12;

    private const int AnswersForATrouble = 15;

    private static readonly int Moves =
        int.Parse(Environment.GetEnvironmentVariable("VALMOOR_MOVES") ?? UsualMoves, CultureInfo.InvariantCulture);

    /// <summary>The stops where the seeds begin, in turn.</summary>
    private static readonly string[] Places =
    [
        "deck.editor", "enhance.feeders", "equipment.resolve", "sell.chosen", "evolve.pair", "foil.bars", "embed", "decompose", "equipment",
        "equipment.upgrade.piece", "enhance.chain.filled", "deck", "deck.profiles", "deck.editor.finder", "leaguewar.post", "league.teams.party",
        "league.graded.edited", "league.random.field", "league.wheel.enrol", "forest", "duel.knights", "duel.bet", "duel.mine", "guild.members",
        "guild.search", "base.appoint", "class", "profile.points", "mail.compose", "shop", "shop.exchange", "shop.guild", "auction.bid",
        "backpack.ticket", "vault", "prayer.cards", "prayer.members", "donation.choose", "bingo.capture", "hut", "versus.party", "explore.plans",
        "castle.guards", "siege.march", "magicboat.pick", "summon.target.marked",
        "vip.summon", "summon.target", "move.cards", "base.donation", "sweep",
        "slots", "dragons", "worldboss", "secret", "foil.recast", "decompose.extract", "embed.fuse", "zodiac.sealed", "castle.declared",
        "league.teams.editor", "battleground.enemy", "raid.briefing", "replays", "mail.letters", "bingo", "guild.crest.noble",
        "vault.marks", "backpack.sell", "mail.sent", "class.switch", "avatars",
        "snow.weapons", "harvest.ten", "scratch", "guess", "giftbox", "profile",
        "league.random.cards", "league.wheel.archive", "league.teams.invite", "leaguewar.enrol", "leaguewar.defenders", "donation.repair",
    ];

    public static IEnumerable<TheoryDataRow<int>> Seeds() => Plays.SeedsOr(UsualSeeds);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void WhatIsShownIsAskedFor(int seed)
    {
        var start = Stop.Find(Places[seed % Places.Length])!;
        var luck = new Random(seed);
        for (int left = Moves; left > 0;)
        {
            using var visit = Visit.Begin(new TourOptions(), start);
            start.Way(visit);
            var player = new WildPlayer(visit.Game, luck);
            try
            {
                left = Play(start, visit, player, luck, left);
            }
            catch (Exception fault)
            {
                throw new InvalidOperationException($"From {start.Name}:\n{fault.Message}\n{player.Story}", fault);
            }
        }
    }

    /// <summary>Plays until no move is left, or no way leads back to the stop. Then another game goes on with the moves that are returned.</summary>
    private static int Play(Stop start, Visit visit, WildPlayer player, Random luck, int left)
    {
        using var touches = new Touches(visit);
        using var witness = new ChoiceWitness(player, touches);
        var chooser = new Chooser(visit.Game, luck, player);
        string screen = Plays.Top;
        if (luck.Next(2) == 0)
            visit.Server.Trouble.Happen(new Random(luck.Next()), AnswersForATrouble);
        for (int away = 0; left > 0; left--)
        {
            chooser.Move();
            if (TrayCheck.Contradictions(visit).Any())
            {
                Calm(visit);
                witness.Findings.AddRange(TrayCheck.Contradictions(visit));
            }

            CheckFaults();
            away = Plays.Top == screen ? 0 : away + 1;
            if (away <= Patience)
                continue;
            player.Note($"return to {start.Name}");
            new WayHome(visit, player).Walk();
            bool isBack = Plays.ComesBackTo(start, visit);
            CheckFaults();
            if (!isBack)
                return left - 1;
            away = 0;
        }

        return 0;

        void CheckFaults()
        {
            string[] faults = [.. witness.Findings, .. visit.Faults];
            Assert.True(faults.Length == 0, string.Join('\n', faults));
        }
    }

    /// <summary>Grids fill a few tiles a frame, and what got no answer is tried again.</summary>
    private static void Calm(Visit visit)
    {
        Plays.Calm(visit);
        while (visit.Game.Texts.Contains(DataStr.getLocalString("common.network.retry")))
        {
            visit.Game.Tap("ConfirmDialogView/layer/Ok");
            visit.Game.Step(1);
        }
    }
}
