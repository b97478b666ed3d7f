using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Guild;
using LocalServer.People;
using LocalServer.Siege;
using LocalServer.Siege.Castles;
using LocalServer.Siege.Marches;

namespace LocalServer.Tests.Siege;

public sealed class SiegeTests : IAsyncDisposable
{
    private const int MostFights = 40;

    private readonly TestServer server = new();
    private TestPlayer player = null!;

    public ValueTask DisposeAsync() => server.DisposeAsync();

    [Fact]
    public async Task ACastleIsTakenFromTheMarchToTheClaim()
    {
        await Join("guild.member");
        player.Change(p => SiegeSeason.Of(p.Turn).Castles[SiegeSeason.Of(p.Turn).Castles.FindIndex(castle => castle.Id == 203)] =
            new Castle { Id = 203, Clan = 2, Until = p.Now + Calendar.Day });
        await Walk(100, 101);
        await Walk(101, 203);

        var here = ("castleId", 203);
        Assert.Equal((int)CastleStatus.Prepare, (int)(await Act("CastleService.declareWar", here))["status"]!);
        Wait(Castle.SecondsOf(CastleStatus.Prepare));
        await FightWhile(wave: 1, () => Act("CastleService.castleBattle0", here, ("defenseType", 2), ("difficulty", 1), ("deckId", -1)));
        await FightWhile(wave: 2, async () =>
        {
            var guard = (await Act("VSService.getVSInfo", here, ("defenseType", 5)))["rivalCastleGarrisons"]!["uid"];
            return await Act("CastleService.castleBattle1", here, ("rivalUid", guard!), ("deckId", -1));
        });
        await FightWhile(wave: 3, () => Act("CastleService.castleBattle2", here, ("difficulty", 1), ("continue", 0)));

        Assert.True((bool)(await Act("CastleService.claim", here))["isClaimed"]!);
        Assert.Equal(CastleActions.MovedOn, (int)(await Act("CastleService.claim", here))["baseStatus"]!);
        Wait(Calendar.Minute);
        var castle = await Act("CastleService.enter", here);
        Assert.Equal(((int)CastleStatus.Protection, 1), ((int)castle["status"]!, (int)castle["ownClan"]!));
        Assert.Equal(player.Now.Section<Membership>().GuildId, (int)castle["ownGuild"]!);
        Assert.Equal(1, player.Now.Tally(Deed.CastleTaken, DeedSpan.Day));
    }

    [Theory]
    [InlineData("castle.hostile", "castleBattle0", "defenseType=1&difficulty=1&deckId=-1")]
    [InlineData("castle.hostile", "garrison", "op=garrison")]
    [InlineData("castle.hostile", "claim", "")]
    [InlineData("castle.combat", "declareWar", "")]
    [InlineData("castle.combat", "castleBattle2", "difficulty=1&continue=0")]
    [InlineData("castle.guards", "castleBattle0", "defenseType=1&difficulty=1&deckId=-1")]
    [InlineData("castle.claiming", "upgrade", "defenseType=1")]
    [InlineData("castle.owned", "declareWar", "")]
    public async Task ACastleAllowsOnlyWhatItsStateDoes(string moment, string action, string form)
    {
        await Join(moment);
        int castleId = player.Now.Section<March>().From;
        Assert.Equal(CastleActions.MovedOn, await StatusAt(castleId));
        Assert.Equal(CastleActions.Away, await StatusAt(castleId == 101 ? 102 : 101));

        async Task<int> StatusAt(int castle) =>
            (int)(await Act("CastleService." + action, [("castleId", castle), .. TestClient.Pairs(form)]))["baseStatus"]!;
    }

    [Fact]
    public async Task SiegePointsCountForOneSeasonAsTheRankingDoes()
    {
        await Join("siege");
        Assert.Equal(0, await Points());
        player.Change(p => SiegeSeason.Award(p, 30));
        Assert.Equal(30, await Points());
        Wait(6 * Calendar.Day);
        Assert.Equal(0, await Points());

        async Task<int> Points() => (int)(await Act("CastleService.getCastles", ("eventId", 0)))["playerInfo"]!["pvp"]!;
    }

    [Fact]
    public async Task OnARoadThePlayerCanTurnRoundButNotLeaveIt()
    {
        await Join("siege");
        player.Change(p => March.Of(p).StepTowards(101));
        Assert.Equal(SiegeError.WrongRoad, (int)(await Step(100, 102))["code"]!);
        await Walk(101, 100);
        Assert.Equal("100", (string)(await Act("CastleService.getCastles", ("eventId", 0)))["userCastle"]!["from"]!);
    }

    [Fact]
    public async Task CastlesChangeHandsByThemselvesHoweverOftenAnybodyLooks()
    {
        await using var unwatched = new TestServer();
        long left = server.Game.Do(turn => SiegeSeason.SecondsLeft(turn)) + Calendar.Hour;
        var holders = new HashSet<(int, int)>();
        Wait(left);
        for (int hour = 0; hour < 100; hour++)
        {
            Wait(Calendar.Hour);
            holders.UnionWith(server.Game.Do(turn => SiegeSeason.Of(turn).Castles.ConvertAll(castle => (castle.Id, castle.Clan))));
        }

        unwatched.Clock.Advance(TimeSpan.FromSeconds(left + 100 * Calendar.Hour));
        Assert.Equal(State(unwatched), State(server));
        Assert.InRange(holders.Count, 20, 31);

        static string State(TestServer realm) => realm.Game.Do(turn => System.Text.Json.JsonSerializer.Serialize(SiegeSeason.Of(turn)));
    }

    [Fact]
    public async Task AVoteAloneWaitsForTheGuildToGrow()
    {
        await Join("castle.claiming");
        GuildRecord guild = null!;
        player.Change(p =>
        {
            Guilds.Leave(p);
            guild = Guilds.Found(p, "Teapots");
            guild.JoinRule = JoinRule.Invite;
            SiegeMoments.Here(p).Become(CastleStatus.Peace, p.Now + Calendar.Day);
        });
        var here = ("castleId", player.Now.Section<March>().From);
        Assert.True((bool)(await Act("CastleService.claim", here))["isClaimed"]!);
        Wait(Calendar.Hour);
        Assert.Equal(0, (int)(await Act("CastleService.enter", here))["ownGuild"]!);

        server.Game.Do(turn =>
        {
            foreach (var free in Faces.All(turn).Where(face => face is { GuildId: 0, Level: >= 10 }).Take(2))
                Guilds.Join(turn.Other(free.Uid), Guilds.Find(turn, guild.Id)!);
        });

        // Three hours after they were first asked the castle is under attack.
        player.Change(p =>
        {
            SiegeMoments.Here(p).Declare(clan: 3, strength: 5000, zeal: 0, p.Now);
            SiegeMoments.Here(p).Until = p.Now + 110 * Calendar.Minute;
        });
        Wait(125 * Calendar.Minute);
        var attacked = await Act("CastleService.enter", here);
        Assert.Equal(((int)CastleStatus.Combat, 0), ((int)attacked["status"]!, (int)attacked["ownGuild"]!));
        Wait(Castle.SecondsOf(CastleStatus.Combat));
        Assert.Equal(guild.Id, (int)(await Act("CastleService.enter", here))["ownGuild"]!);
    }

    [Fact]
    public async Task WhoHasChangedGuildsVotesForTheNewOne()
    {
        await Join("castle.claiming");
        player.Change(p =>
        {
            SiegeMoments.Here(p).Become(CastleStatus.Peace, p.Now + Calendar.Day);
            SiegeMoments.Here(p).Votes.Clear();
        });
        var here = ("castleId", player.Now.Section<March>().From);
        foreach (string name in new[] { "Teapots", "Kettles" })
        {
            player.Change(p =>
            {
                Guilds.Leave(p);
                Guilds.Found(p, name).JoinRule = JoinRule.Invite;
            });
            var before = await Act("CastleService.enter", here);
            Assert.Equal((true, false), ((bool)before["canClaim"]!, (bool)before["isClaimed"]!));
            Assert.Equal(name, (string)Assert.Single((await Act("CastleService.claim", here))["claimItems"]!.AsArray())!["guildName"]!);
        }

        Assert.Equal(CastleActions.MovedOn, (int)(await Act("CastleService.claim", here))["baseStatus"]!);
    }

    [Fact]
    public void WhatIsBuiltUpStrikesBackAtInhabitantsToo()
    {
        Assert.InRange(Damage(level: 5) * 1.2 * 1.2 / Damage(level: 1), 0.98, 1);

        int Damage(int level) => server.Game.Do(turn =>
        {
            var castle = new Castle { Id = 101, Clan = 1, Defences = [.. Enumerable.Range(0, 3).Select(_ => new Defence { Level = level })] };
            castle.Declare(clan: 2, strength: 5000, zeal: 1, turn.Now - Castle.SecondsOf(CastleStatus.Prepare) - 170);
            new CastleLife(turn, season: 1).CatchUp(castle);
            return castle[Defence.Gate].Damage;
        });
    }

    /// <summary>However long ago the inhabitants declared the war, and whatever they have done to him.</summary>
    [Fact]
    public async Task TheLordIsAMatchForTheFirstWhoReachesHim()
    {
        await Join("castle.lord");
        player.Change(p =>
        {
            var war = SiegeMoments.Here(p).War!;
            (war.Strength, war.Lord) = (10, SiegeMoments.Here(p).LordFor(strength: 10));
            war.Lord.Health = war.Lord.FullHealth / 2;
        });
        int id = player.Now.Section<March>().From;
        var lord = (await Act("CastleService.viewBoss", ("castleId", id)))["battle"]!["boss"]!;
        int whole = new Castle { Id = id }.LordFor(Parties.Strongest(player.Now).Strength).FullHealth;
        Assert.Equal(whole, (int)lord["maxHP"]!);
        Assert.InRange((int)lord["HP"]!, whole * 0.48, whole * 0.5);
    }

    [Theory]
    [InlineData(1, 20)]
    [InlineData(3, 2)]
    public async Task AFightAgainstTheLordNamesItsPoints(int difficulty, int points)
    {
        await Join("castle.lord");
        var here = ("castleId", player.Now.Section<March>().From);
        await Act("CastleService.viewBoss", here);
        player.Change(p =>
        {
            var war = SiegeMoments.Here(p).War!;
            war.Strength = difficulty == 1 ? 10 : 1_000_000;
        });
        int before = player.Now.Section<Purse>()[PlayerValue.CastlePoints];
        await Act("CastleService.castleBattle2", here, ("difficulty", difficulty), ("continue", 0));
        Assert.Equal(before + points, player.Now.Section<Purse>()[PlayerValue.CastlePoints]);
        var hint = Assert.Single((await Act("CastleService.enter", here))["tip"]!.AsArray())!;
        Assert.Equal(("castle.hint.points", points), ((string)hint["key"]!, (int)hint["est"]![0]!));
    }

    private async Task Join(string moment)
    {
        player = await TestPlayer.Join(server);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 20)));
        server.Game.Reach("siege", player.Uid);
        server.Game.Reach(moment, player.Uid);
    }

    private void Wait(long seconds) => server.Clock.Advance(TimeSpan.FromSeconds(seconds));

    private Task<JsonObject> Act(string action, params (string Name, object Value)[] parameters)
    {
        player.Change(p => p.Give(Goods.Of(PlayerValue.Mana, 20), Goods.Of(PlayerValue.Stamina, MarchActions.Stamina)));
        return player.Client.Post(action, parameters);
    }

    private Task<JsonObject> Step(int from, int to) =>
        Act("CastleService.move", ("from", from), ("to", to), ("destination", 203), ("totalMovedSteps", 0), ("totalStepsToDest", 8));

    private async Task Walk(int from, int to)
    {
        for (int steps = 0; !player.Now.Section<March>().IsAt(to); steps++)
        {
            Assert.True(steps < MostFights, "The road never ends");
            if ((await Step(from, to))["rivalCastle"] != null)
                Assert.NotNull((await Act("CastleService.encounterBattle", ("deckId", -1)))["battle"]);
        }
    }

    private async Task FightWhile(int wave, Func<Task<JsonObject>> fight)
    {
        for (int fights = 0; server.Game.Do(turn => SiegeMoments.Here(turn.Other(player.Uid)).Wave) == wave; fights++)
        {
            Assert.True(fights < MostFights, $"Wave {wave} never ends");
            Assert.NotNull((await fight())["battle"]);
        }
    }
}
