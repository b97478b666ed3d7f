using LocalServer.Battle;
using LocalServer.Deeds;
using LocalServer.Guild;
using LocalServer.Social.Post;
using LocalServer.Towers.WorldBosses;

namespace LocalServer.Tests.Towers;

public sealed class WorldBossTests : IAsyncDisposable
{
    private readonly TestServer server = new();

    public async ValueTask DisposeAsync() => await server.DisposeAsync();

    [Fact]
    public async Task AFindIsPrivateUntilItsNumberIsKnownAndEachFighterClaimsOnce()
    {
        var (ann, bob) = (await Join("a"), await Join("b"));
        JsonNode? found = null;
        int steps = 0;
        for (; found == null; steps++)
            found = (await ann.Client.Post("WorldBossService.move", ("id", "9_1")))["drop"]!["bossList"];
        Assert.Equal(steps, ann.Now.Tally(Deed.QuestStepTaken));
        var id = ("battleId", (int)found[0]!["battleId"]!);

        Assert.Equal(BattleError.BossGone, await bob.Client.Code("WorldBossService.battle", id, ("deckId", -1)));
        Assert.Equal(HuntError.CannotRelease, await bob.Client.Code("WorldBossService.release", id, ("isWorld", 1)));
        Assert.Equal(ErrorCode.NothingToClaim, await ann.Client.Code("WorldBossService.claimReward", id));
        Assert.Equal(HuntError.NoSuchNumber, await bob.Client.Code("WorldBossService.search", ("code", 7)));

        await bob.Client.Post(
            "WorldBossService.search", ("code", (int)(await ann.Client.Post("WorldBossService.getBosses"))["myDiscovery"]![0]!["code"]!));
        Assert.Equal("self", (string?)(await bob.Client.Post("WorldBossService.battle", id, ("deckId", -1)))["battle"]!["winner"]);
        Assert.Equal(new Dictionary<int, int> { [bob.Uid] = 3, [ann.Uid] = 1 }, server.Game.Do(turn => turn.Find<Hunt>(id.Item2)!.Chests));
        Assert.Equal(0, await bob.Client.Code("WorldBossService.claimReward", id));
        Assert.Equal(ErrorCode.NothingToClaim, await bob.Client.Code("WorldBossService.claimAllRewards"));

        // Ann's chest follows her by mail when the event ends, and nothing of it is left.
        server.Game.Skip(3 * Calendar.Day);
        Assert.Equal(HuntError.EventOver, await ann.Client.Code("WorldBossService.getBosses"));
        Assert.Contains("worldboss", server.Game.Do(turn => turn.Other(ann.Uid).Section<Mailbox>().Attachments.ConvertAll(mail => mail.Source)));
        Assert.Empty(server.Game.Do(turn => turn.Records<Hunt>().ToList()));
        Assert.Empty(server.Faults);
    }

    [Theory]
    [InlineData("isGuild")]
    [InlineData("isWorld")]
    public async Task InhabitantsStrikeWhatIsReleasedToThemAndLeaveTheLastBlowForAWhile(string whom)
    {
        var ann = await Join("a");
        int id = server.Game.Do(turn => Hunt.Begin(turn.Other(ann.Uid), HuntingGround.All[0]).Id);
        server.Game.Skip(5 * Calendar.Minute);
        Assert.Empty(Boss().DamageByPlayer);

        await ann.Client.Post("WorldBossService.release", ("battleId", id), (whom, 1));
        server.Game.Skip(54 * Calendar.Minute);
        Assert.InRange(Boss().Health, 1, Boss().FullHealth * 3 / 4);
        var members = server.Game.Do(turn => Guilds.Of(turn.Other(ann.Uid))!.Members.ConvertAll(member => member.Uid));
        Assert.Equal(whom == "isGuild", Boss().DamageByPlayer.Keys.All(members.Contains));

        server.Game.Skip(Calendar.Hour);
        Assert.True(Boss().IsBeaten);
        Assert.Equal(1, (int)(await ann.Client.Post("WorldBossService.getBosses"))["rewardCount"]!);

        Boss Boss() => server.Game.Do(turn => turn.Find<Boss>(id)!);
    }

    /// <summary>A fault may delay a boss's end beyond the event's.</summary>
    [Fact]
    public async Task ChestsThatAreLateComeByMailAllTheSame()
    {
        var ann = await Join("a");
        server.Game.Do(turn =>
        {
            var hunt = Hunt.Begin(turn.Other(ann.Uid), HuntingGround.All[0]);
            hunt.Book(turn, ann.Uid);
            turn.Agenda.Plan(turn.Now + 3 * Calendar.Day, "worldboss.end", hunt.Id);
        });
        server.Game.Skip(4 * Calendar.Day);
        Assert.Single(ann.Now.Section<Mailbox>().Attachments, mail => mail.Source == "worldboss");
        Assert.Empty(server.Faults);
    }

    [Fact]
    public async Task AnAbyssBossCostsSealsComesTwiceADayAndStaysPrivate()
    {
        var ann = await Join("a");
        await ann.Client.Post("WorldBossService.getAbyssBossList");
        int seals = ann.Now.Section<Backpack>()[Hunt.Seal];
        int id = (int)(await ann.Client.Post("WorldBossService.challengeAbyssBoss", ("bossId", 3)))["battleId"]!;
        Assert.Equal(HuntError.CannotRelease, await ann.Client.Code("WorldBossService.release", ("battleId", id), ("isWorld", 1)));
        Assert.Equal(0, await ann.Client.Code("WorldBossService.challengeAbyssBoss", ("bossId", 3)));
        Assert.Equal(HuntError.NoChallengesLeft, await ann.Client.Code("WorldBossService.challengeAbyssBoss", ("bossId", 3)));
        Assert.Equal(seals - 4, ann.Now.Section<Backpack>()[Hunt.Seal]);
    }

    [Fact]
    public async Task StepsWakeThreeBossesBesideThoseFromTheAbyssAndThenThePlayerIsTold()
    {
        const string hint = "worldboss.awake";
        var ann = await Join("a");
        server.Game.Do(turn =>
        {
            for (int i = 0; i < 3; i++)
                Hunt.Begin(turn.Other(ann.Uid), HuntingGround.All[0], isFromAbyss: true);
        });
        Assert.DoesNotContain(hint, await Hints("enter"));

        var told = new List<bool>();
        for (int i = 0; i < 60; i++)
        {
            ann.Change(player => player.Give(Goods.Of(PlayerValue.Stamina, 50)));
            var step = await ann.Client.Post("WorldBossService.move", ("id", "9_1"));
            if (step["drop"]!["bossList"] != null)
                told.Add(step["tip"]?.AsArray().Any(tip => (string?)tip!["key"] == hint) == true);
        }

        Assert.Equal([false, false, true], told);
        Assert.Contains(hint, await Hints("enter"));

        async Task<IEnumerable<string?>> Hints(string action) =>
            (await ann.Client.Post($"WorldBossService.{action}", ("id", "9_1")))["tip"]?.AsArray().Select(tip => (string?)tip!["key"]) ?? [];
    }

    private async Task<TestPlayer> Join(string device)
    {
        var player = await TestPlayer.JoinRich(server, device);
        server.Game.Reach(Hunt.Event, player.Uid);
        return player;
    }
}
