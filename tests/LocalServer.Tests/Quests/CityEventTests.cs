using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Quests;
using LocalServer.Quests.CityEvents;
using LocalServer.Rankings;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Quests;

public sealed class CityEventTests : VentureTest
{
    private const int Tea = 2;

    [Theory]
    [InlineData(0, 50)]
    [InlineData(50, 150)]
    [InlineData(4000, 5000)]
    [InlineData(6999, 7000)]
    public void GradesNeverRunOut(int score, int next) => Assert.Equal(next, Grade.Above(score).Score);

    /// <summary>Else everybody would walk past the bosses of the dearest area, and lead the ranking after a few steps.</summary>
    [Fact]
    public void ADearerAreaPaysOnlyForThoseWhoBeatItsBossAndInhabitantsEarnAsMuch()
    {
        const int staminaOfADay = 200;
        foreach (var (easy, dear) in CityEventArea.All.Zip(CityEventArea.All.Skip(1)))
        {
            Assert.True(Walking(dear) < Walking(easy) + Fighting(easy));
            Assert.True(Walking(dear) + Fighting(dear) > Walking(easy) + Fighting(easy));
        }

        var dearest = CityEventArea.All[^1];
        Assert.Equal(staminaOfADay * (Walking(dearest) + Fighting(dearest)), BoardRules.All["cityevent.players"].Daily, tolerance: 200);

        // The score for a point of stamina.
        static double Walking(CityEventArea area) =>
            (CityEventActions.LeastScorePerStamina + CityEventActions.MostScorePerStamina) / 2.0 * (100 + area.Bonus) / 100;
        static double Fighting(CityEventArea area) => CityEventActions.BossChancePerStamina * area.Bounty;
    }

    [Theory]
    [InlineData("en", "The Lantern Fair")]
    [InlineData("de", "Das Laternenfest")]
    public async Task TheMapNamesItInThePlayersLanguage(string language, string name)
    {
        Reach();
        Assert.Contains(name, (await Ask("QuestService.getMaps", ("id", 0), ("appLang", language))).ToJsonString(), StringComparison.Ordinal);
    }

    [Fact]
    public async Task StepsScoreForPlayerAndGuildUntilTheEventIsOver()
    {
        string id = Reach();
        Hold(Tea, 0);
        int earned = 0, steps = 0;
        for (; earned < 50; steps++)
            earned += (int)(await Ask("CityEventService.move", ("id", id + "_1")))["drop"]!["itemList"]![$"{CityEvent.ScoreItem}"]!;
        Assert.Equal(steps, Player.Now.Tally(Deed.QuestStepTaken));

        var details = (await Ask("CityEventService.getAreas", ("eventId", id)))["extraCityDetails"]!;
        Assert.Equal((earned, 150, 1), ((int)details["score"]!, (int)details["nextRewardScore"]!, Held(Tea)));
        Assert.True((int)details["guildScore"]! >= earned);
        Assert.Equal(ErrorCode.NotThere, await Player.Client.Code("CityEventService.move", ("id", id + "_9")));

        Server.Game.Skip(4 * Calendar.Day);
        Assert.Equal(CityEvent.Gone, (int)(await Ask("CityEventService.move", ("id", id + "_1")))["logicCode"]!);
    }

    [Fact]
    public async Task AStoppedSweepKeepsItsShareAndGivesTheRestOfThePriceBack()
    {
        (string, object) id = ("eventId", Reach());
        Hold(Tea, 8);
        await Ask("CityEventService.startSweeping", id, ("plan", 4));
        Assert.Equal(QuestError.AlreadySweeping, await Player.Client.Code("CityEventService.startSweeping", id, ("plan", 1)));
        Assert.Equal(ErrorCode.NothingToClaim, await Player.Client.Code("CityEventService.getSweepingRewards", id));

        Server.Game.Skip(Calendar.Hour);
        int score = (int)(await Ask("CityEventService.stopSweeping", id))["rewards"]!["score"]!;
        await Ask("CityEventService.stopSweeping", id);
        Server.Game.Skip(4 * Calendar.Hour);

        Assert.InRange(score, (1600 + 240) / 4, (2240 + 240) / 4);
        Assert.Equal(score, (int)(await Ask("CityEventService.getAreas", id))["extraCityDetails"]!["score"]!);

        // Three quarters of eight. No screen tells of the grades, so what they pay comes by mail.
        Assert.Equal(6, Held(Tea));
        var mail = Assert.Single(Player.Now.Section<Mailbox>().Attachments, letter => letter.Source == "cityevent");
        Assert.Equal("1_2:1,3_6:5,1_10301:2,1_1002:1", mail.Goods);
    }

    [Fact]
    public void OfTwoGradesThatABossBringsOneIsShownAndTheOtherComesByMail()
    {
        Reach();
        Hold(Tea, 0);
        Player.Change(player => Assert.Equal(150, CityEvent.Running(player)!.Earn(160)!.Score));
        Assert.Equal(0, Held(Tea));
        Assert.Equal(
            ["1_2:1"], Player.Now.Section<Mailbox>().Attachments.Where(letter => letter.Source == "cityevent").Select(letter => letter.Goods));
    }

    [Fact]
    public async Task ASweepEndsWithinItsEventAndCanBeCollectedAfterIt()
    {
        (string, object) id = ("eventId", Reach());
        Server.Game.Skip(2 * Calendar.Day - Calendar.Hour);
        Assert.Equal(QuestError.SweepTooLong, await Player.Client.Code("CityEventService.startSweeping", id, ("plan", 3)));
        await Ask("CityEventService.startSweeping", id, ("plan", 1));
        Player.Change(player =>
        {
            var inUse = Parties.CardsInUse(player);
            player.Section<CardCollection>().Cards.RemoveAll(card => !inUse.Contains(card.Gid));
        });
        int cards = Player.Now.Section<CardCollection>().Cards.Count;
        Server.Game.Skip(Calendar.Day);

        var haul = (await Ask("CityEventService.enterSweepingInfo", id))["rewards"]!;
        Assert.Equal(CityEvent.Gone, (int)(await Ask("CityEventService.getSweepingRewards", id))["logicCode"]!);
        Assert.Equal(ErrorCode.NothingToClaim, await Player.Client.Code("CityEventService.getSweepingRewards", id));

        Assert.Equal(cards + (int)haul["bosscard"]! + (int)haul["normalcard"]!, Player.Now.Section<CardCollection>().Cards.Count);
        Assert.Equal((int)haul["score"]!, Server.Game.Do(turn => Board.Of(turn, "cityevent.players").ScoreOf(Player.Uid)));
        Assert.Null((await Ask("QuestService.getMaps", ("id", 0)))["sweep"]);
    }

    [Fact]
    public async Task OnlySweepsThatEndWithTheEventAreOfferedAndARunningOneIsStillShown()
    {
        (string, object) id = ("eventId", Reach());
        Assert.Equal([1, 2, 3, 4], await Plans());
        Server.Game.Skip(2 * Calendar.Day - Calendar.Hour);
        Assert.Equal([1], await Plans());
        await Ask("CityEventService.startSweeping", id, ("plan", 1));
        Server.Game.Skip(Calendar.Hour / 2);
        Assert.Contains(1, await Plans());

        await Ask("CityEventService.getSweepingRewards", id);
        Assert.Equal(QuestError.SweepTooLong, await Player.Client.Code("CityEventService.enterSweepingInfo", id));

        async Task<IEnumerable<int>> Plans() =>
            (await Ask("CityEventService.enterSweepingInfo", id))["config"]!.AsArray().Select(plan => (int)plan!["plan"]!);
    }

    private string Reach()
    {
        Server.Game.Reach(CityEvent.Key, Player.Uid);
        return Server.Game.Do(turn => CityEvent.Running(turn.Other(Player.Uid))!.Id);
    }
}
