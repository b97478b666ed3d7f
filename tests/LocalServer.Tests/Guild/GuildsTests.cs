using LocalServer.Guild;
using LocalServer.People;

namespace LocalServer.Tests.Guild;

public sealed class GuildsTests
{
    [Fact]
    public async Task TheInhabitantsGuildsSpeakTheReadersLanguage()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        server.Game.Reach("guild.member", client.Number);
        server.Game.Players.Change(client.Number, player => player.Give(Goods.Of(PlayerValue.Level, 20)));

        foreach (string language in new[] { "en", "de" })
        {
            var guild = (await client.Post("GuildService.getGuild", ("appLang", language)))["guildInfo"]!;
            Assert.Equal(server.Game.World.TextOf("guild.announcement.old", language), (string)guild["announcement"]!);
            var listed = (await client.Post(
                "GuildService.lookupGuild", ("appLang", language), ("prefix", (string)guild["name"]!),
                ("page", 0), ("count", 1), ("searchType", 1)))["guilds"]![0]!;
            var besieging = (await client.Post("CastleService.getRankList", ("appLang", language)))["selfRank"]!["guildItem"]!;
            Assert.Equal([(string)guild["desc"]!, (string)guild["desc"]!], [(string)listed["desc"]!, (string)besieging["desc"]!]);
        }

        // Realms of earlier versions greet in other words.
        string German(string key) => server.Game.World.TextOf(key, "de");
        server.Game.Players.Change(client.Number, player => Guilds.Require(player).Announcement = German("guild.announcement.older"));
        var greeting = (await client.Post("GuildService.getGuild", ("appLang", "en")))["guildInfo"]!["announcement"]!;
        Assert.Equal(server.Game.World.TextOf("guild.announcement.older", "en"), (string)greeting!);
    }

    [Fact]
    public async Task ARealmBeginsWithTwentyGuildsOfTwelveWithRoomAndEveryJoinRule()
    {
        await using var server = new TestServer();
        server.Game.Do(turn =>
        {
            var guilds = Guilds.All(turn);
            Assert.Equal(20, guilds.DistinctBy(guild => guild.Name).Count());
            Assert.Equal(3, guilds.DistinctBy(guild => guild.JoinRule).Count());
            Assert.Equal(60, Faces.All(turn).Count(face => face.GuildId == 0));
            Assert.All(guilds, guild =>
            {
                Assert.Equal((12, true), (guild.Members.Count, guild.HasRoom));
                Assert.Single(guild.Members, member => member.Rank == GuildRank.Leader);
                Assert.All(guild.Members, member => Assert.True(Faces.Find(turn, member.Uid) is { Level: >= 10 } face && face.GuildId == guild.Id));
            });

            var rival = Guilds.Near(turn, guilds[10]).Single();
            Assert.InRange(Math.Abs(rival.Id - guilds[10].Id), 1, 2);
        });
    }

    [Fact]
    public async Task JoiningTakesTheLevelAFreeSeatAndNoOtherGuild()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        Assert.Throws<Refusal>(() => player.Change(p => Guilds.Join(p, Guilds.All(p.Turn)[0])));

        server.Game.Reach("guild.member", player.Uid);
        Assert.Equal(GuildError.InAGuild, Code(p => Guilds.Found(p, "Mine")));
        Assert.Equal(GuildError.RankTooLow, Code(p => Guilds.Require(p, GuildRank.Officer)));
        Assert.Equal(GuildError.Full, Code(p =>
        {
            var guild = Guilds.Require(p);
            foreach (var face in Faces.All(p.Turn).Where(face => face is { GuildId: 0, Level: >= 10 }))
                Guilds.Join(p.Turn.Other(face.Uid), guild);
        }));
        player.Change(Guilds.Leave);
        Assert.Equal(GuildError.NameTaken, Code(p => Guilds.Found(p, "barnacles")));

        int Code(Action<Player> step) => Assert.Throws<Refusal>(() => player.Change(step)).Code;
    }

    [Fact]
    public async Task AnOfficerFollowsTheLeaderAndAnEmptyGuildStaysGone()
    {
        await using var server = new TestServer();
        server.Game.Do(turn =>
        {
            var guild = Guilds.All(turn)[0];
            int officer = guild.Members.First(member => member.Rank == GuildRank.Officer).Uid;
            Guilds.Leave(turn.Other(guild.Leader.Uid));
            Assert.Equal(officer, guild.Leader.Uid);
            foreach (var member in guild.Members.ToList())
                Guilds.Leave(turn.Other(member.Uid));
        });

        Assert.Equal((19, 72), server.Game.Do(turn => (Guilds.All(turn).Count, Faces.All(turn).Count(face => face.GuildId == 0))));
    }
}
