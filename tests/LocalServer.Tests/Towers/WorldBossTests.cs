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

        Assert.Equal(BattleError.BossGone, await Code(bob, "battle", id, ("deckId", -1)));
        Assert.Equal(HuntError.CannotRelease, await Code(bob, "release", id, ("isWorld", 1)));
        Assert.Equal(ErrorCode.NothingToClaim, await Code(ann, "claimReward", id));
        Assert.Equal(HuntError.NoSuchNumber, await Code(bob, "search", ("code", 7)));

        await Post(bob, "search", ("code", (int)(await Post(ann, "getBosses"))["myDiscovery"]![0]!["code"]!));
        Assert.Equal("self", (string?)(await Post(bob, "battle", id, ("deckId", -1)))["battle"]!["winner"]);
        Assert.Equal(new Dictionary<int, int> { [bob.Uid] = 3, [ann.Uid] = 1 }, server.Game.Do(turn => turn.Find<Hunt>(id.Item2)!.Chests));
        Assert.Equal((0, ErrorCode.NothingToClaim), (await Code(bob, "claimReward", id), await Code(bob, "claimAllRewards")));

        // Ann's chest follows her by mail when the event ends, and nothing of it is left.
        server.Game.Skip(3 * Calendar.Day);
        Assert.Equal(HuntError.EventOver, await Code(ann, "getBosses"));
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

        await Post(ann, "release", ("battleId", id), (whom, 1));
        server.Game.Skip(54 * Calendar.Minute);
        Assert.InRange(Boss().Health, 1, Boss().FullHealth * 3 / 4);
        var members = server.Game.Do(turn => Guilds.Of(turn.Other(ann.Uid))!.Members.ConvertAll(member => member.Uid));
        Assert.Equal(whom == "isGuild", Boss().DamageByPlayer.Keys.All(members.Contains));

        server.Game.Skip(Calendar.Hour);
        Assert.True(Boss().IsBeaten);
        Assert.Equal(1, (int)(await Post(ann, "getBosses"))["rewardCount"]!);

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
        await Post(ann, "getAbyssBossList");
        int seals = ann.Now.Section<Backpack>()[Hunt.Seal];
        int id = (int)(await Post(ann, "challengeAbyssBoss", ("bossId", 3)))["battleId"]!;
        Assert.Equal(HuntError.CannotRelease, await Code(ann, "release", ("battleId", id), ("isWorld", 1)));
        Assert.Equal(
            (0, HuntError.NoChallengesLeft),
            (await Code(ann, "challengeAbyssBoss", ("bossId", 3)), await Code(ann, "challengeAbyssBoss", ("bossId", 3))));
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

        List<bool> told = [];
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

    private static async Task<int> Code(TestPlayer player, string action, params (string, int)[] numbers) =>
        await Post(player, action, numbers) is var reply && (bool)reply["success"]! ? 0 : (int)reply["code"]!;

    private static Task<JsonObject> Post(TestPlayer player, string action, params (string Name, int Value)[] numbers) =>
        player.Client.Post(
            "WorldBossService." + action, [.. numbers.Select(number => (number.Name, FormattableString.Invariant($"{number.Value}")))]);

    private async Task<TestPlayer> Join(string device)
    {
        var player = await TestPlayer.JoinRich(server, device);
        server.Game.Reach(Hunt.Event, player.Uid);
        return player;
    }
}
