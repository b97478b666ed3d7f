using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Pvp.Leagues;
using LocalServer.Pvp.Runs;

namespace LocalServer.Tests.Pvp;

public sealed class RunTests : LeagueTest
{
    [Fact]
    public async Task ADraftTakesOnlyWhatIsOnOfferAndItsRunPaysOnce()
    {
        var player = await Rich();
        int cards = player.Now.Section<CardCollection>().Cards.Count;
        var step = await Ask(player, "RandomArenaService.enroll", ("useGems", 0));
        Assert.Equal(LeagueError.AlreadyEnrolled, await player.Client.Code("RandomArenaService.enroll", ("useGems", 1)));
        Assert.Equal(LeagueError.WrongStep, await player.Client.Code("RandomArenaService.editParty", ("deck", 1)));
        while (step["cards"] == null)
        {
            int status = (int)step["status"]!;
            var id = step["candidates"]?[2] ?? step["options"]![2]!["id"]!;
            Assert.Equal(LeagueError.WrongStep, await player.Client.Code("RandomArenaService.choose", ("type", status), ("targetId", 9999)));
            Assert.Equal(LeagueError.WrongStep, await player.Client.Code("RandomArenaService.choose", ("type", status - 1), ("targetId", id)));
            step = await Ask(player, "RandomArenaService.choose", ("type", status), ("targetId", id));
        }

        Assert.Equal(ErrorCode.NotThere, await player.Client.Code("RandomArenaService.editParty", ("deck", "1,99")));
        var field = (await Ask(player, "RandomArenaService.editParty", ("deck", string.Join(',', step["deck"]!.AsArray()))))["battlefield"]!;
        int gold = Purse(player, "gold");
        while ((int)field["lose"]! < RunMode.LoseLimit && (int)field["win"]! < RunMode.Random.WinLimit)
        {
            await Ask(player, "RandomArenaService.battle", Rival(field, 2));
            var entered = await Ask(player, "RandomArenaService.enter");
            Assert.Null(entered["tip"]);
            field = entered["battlefield"]!;
        }

        Assert.Equal(0, (int)(await Ask(player, "RandomArenaService.enter"))["status"]!);
        Assert.Equal(LeagueError.NotEnrolled, await player.Client.Code("RandomArenaService.quit"));
        Assert.Equal(gold + (int)field["quit"]!["rewards"]![0]!["count"]!, Purse(player, "gold"));
        Assert.Equal(cards, player.Now.Section<CardCollection>().Cards.Count);
    }

    [Fact]
    public async Task EachOfferHasACardOfTheChosenClanAndOneOfTheStyle()
    {
        const int Shield = 12;
        var player = await Rich();
        player.Change(own =>
        {
            for (int run = 0; run < 30; run++)
            {
                var draft = new Draft();
                draft.Choose(own.Turn, DraftStep.Clan, (int)Clan.Zidar);
                draft.Choose(own.Turn, DraftStep.Style, Shield);
                for (; draft.Step != DraftStep.Party; draft.Choose(own.Turn, draft.Step, draft.Offer[run % draft.Offer.Count]))
                {
                    if (draft.Step != DraftStep.Cards)
                        continue;
                    var cards = draft.Offer.ConvertAll(own.World.Card);
                    Assert.Contains(cards, card => card.Clan == (int)Clan.Zidar);
                    Assert.Contains(cards, card => card.Build == CardBuild.Guard);
                }
            }
        });
    }

    [Fact]
    public async Task GivingUpPaysForTheVictoriesAndAFinishedRunFightsNoMore()
    {
        var player = await Rich();
        int gems = Purse(player, "gems");
        var field = (await Ask(player, "GradeArenaService.enroll", ("useGems", 1)))["battlefield"]!;
        player.Change(p => (RunMode.Graded.RequireRun(p).Wins, RunMode.Graded.RequireRun(p).Losses) = (9, RunMode.LoseLimit));
        Assert.Equal(LeagueError.NoBattlesLeft, await player.Client.Code("GradeArenaService.battle", Rival(field)));

        await Ask(player, "GradeArenaService.quit");
        Assert.Equal(LeagueError.NotEnrolled, await player.Client.Code("GradeArenaService.quit"));
        Assert.Equal(gems - RunMode.FeeInGems + 2, Purse(player, "gems"));
    }

    [Fact]
    public async Task APartySavedForTheNextRunKeepsItsCardsOnlyOnceThatBegins()
    {
        var player = await Rich();
        var inUse = Parties.CardsInUse(player.Now);
        int card = player.Now.Section<CardCollection>().Cards.Find(card => !inUse.Contains(card.Gid) && !card.Data.IsLesson)!.Gid;
        await Ask(player, "GradeArenaService.editParty", ("party", card));
        Assert.DoesNotContain(card, Parties.CardsInUse(player.Now));

        await Ask(player, "GradeArenaService.enroll", ("useGems", 1));
        Assert.Contains(card, Parties.CardsInUse(player.Now));

        await Ask(player, "GradeArenaService.quit");
        await Ask(player, "GradeArenaService.editParty", ("party", card));
        player.Change(p => p.Section<CardCollection>().Cards.RemoveAll(owned => owned.Gid == card));
        await Ask(player, "GradeArenaService.enter");
        await Ask(player, "GradeArenaService.enroll", ("useGems", 1));
        Assert.NotNull(GradedActions.PartyOf(player.Now).Leader);
    }

    [Fact]
    public async Task ARunThatMovesToAnotherRealmGoesOnAgainstThePeopleThere()
    {
        var player = await Rich();
        await Ask(player, "GradeArenaService.enroll", ("useGems", 1));
        player.Change(p => RunMode.Graded.RequireRun(p).Wins = 3);
        await Ask(player, "MigrationService.apply", ("target", 2));
        Wait(TimeSpan.FromDays(28));
        Assert.Equal(2, (int)(await player.Client.SignIn())["world"]!);

        var field = (await Ask(player, "GradeArenaService.enter"))["battlefield"]!;
        Assert.Equal((3, 3), ((int)field["win"]!, field["rivals"]!.AsArray().Count));
        await Ask(player, "GradeArenaService.battle", Rival(field));
    }

    [Fact]
    public async Task OneRunADayIsFree()
    {
        var player = await TestPlayer.Join(Server);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 12)));
        Assert.Equal(0, await Enrol("GradeArenaService"));
        Assert.Equal(ErrorCode.NotEnoughItems, await Enrol("RandomArenaService"));
        Wait(TimeSpan.FromDays(1));
        Assert.Equal(0, await Enrol("RandomArenaService"));

        async Task<int> Enrol(string service)
        {
            await Ask(player, "ArenaService.getTournamentArena");
            return await player.Client.Code(service + ".enroll", ("useGems", 0));
        }
    }
}
