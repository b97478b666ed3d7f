using LocalServer.Guild;
using LocalServer.Guild.Raids;
using LocalServer.MiniGames.Harvest;
using LocalServer.Pvp.Teams;
using LocalServer.Rankings;
using LocalServer.Siege;
using LocalServer.Siege.Castles;
using LocalServer.Siege.Marches;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Time;

/// <summary>What a player has a stake in comes out the same, whether they look again and again or never.</summary>
public sealed class AbsenceTests
{
    private static readonly Dictionary<string, Stake> Stakes = new()
    {
        ["siege"] = new("castle.owned", "CastleService.getCastles", Guard, Calendar.Hour / 2, 12, player =>
            $"{Board.Of(player.Turn, SiegeSeason.PlayerBoard).ScoreOf(player.Uid)} points, "
            + $"{SiegeSeason.Of(player.Turn).GarrisonOf(player)?.Id}, {Letters(player)}"),
        ["siege.season"] = new("castle.owned", "CastleService.getCastles", GuardOfOldSave, Calendar.Hour, 7 * 24, Letters),
        ["spending"] = new("siege", "GameService.getEventCenterInfo", Spend, Calendar.Day, 8 * 24, Letters),
    };

    [Theory]
    [InlineData("siege")]
    [InlineData("siege.season")]
    [InlineData("spending")]
    public async Task ItDoesntMatterWhoLooks(string stake)
    {
        string without = await Play(Stakes[stake], looks: false);
        Assert.Equal(await Play(Stakes[stake], looks: true), without);
        Assert.NotEqual("", without);
    }

    [Fact]
    public async Task WhatWasDrawnAndNeverDecidedOnComesByMail()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        player.Change(p => p.Section<Mailbox>().Attachments.Clear());
        int running = (int)(await player.Client.Post("UserService.loadInfo"))["miniGame"]!["id"]!;
        Assert.NotNull((await player.Client.Post("MiniGameService.playMiniGame", ("gameId", running), ("position", 1), ("batch", 0)))["reward"]);
        string drawn = Assert.Single(player.Now.Section<HarvestBasket>().Draws);
        Wait(server, 3 * Calendar.Day);
        Assert.Equal(drawn, Assert.Single(player.Now.Section<Mailbox>().Attachments, attachment => attachment.Source == "harvest").Goods);
        Assert.Empty(player.Now.Section<HarvestBasket>().Draws);
    }

    [Fact]
    public async Task ATeamThatNobodyLooksAfterHasItsRivals()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        server.Game.Reach(TeamMoments.Enrolment, player.Uid);
        await player.Client.Post("PvpFightingService.enroll", ("name", "Tea"));
        long edition = Calendar.At(TeamLeague.Key, player.Now.Now).Edition;
        Wait(server, Calendar.Line(TeamLeague.Key).Of(edition, TeamLeague.Battle).Start - player.Now.Now + 1);
        Assert.True(server.Game.Do(turn => turn.Find<TeamLeague>(edition)!.Teams.Count) > 10);
    }

    [Fact]
    public async Task AGuildGetsTheScrollsOfEachDay()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        server.Game.Reach("guild.member", player.Uid);
        int before = Scrolls();
        Wait(server, 3 * Calendar.Day);
        Assert.Equal(before + 9, Scrolls());

        int Scrolls() => server.Game.Do(turn => GuildRaids.Of(turn, Guilds.Require(turn.Other(player.Uid))).Scrolls);
    }

    private static async Task<string> Play(Stake stake, bool looks)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 20), Goods.Gems(100)));
        server.Game.Reach("siege", player.Uid);
        server.Game.Reach(stake.Moment, player.Uid);
        await stake.Begin(player);
        for (int time = 0; looks && time < stake.Hours * Calendar.Hour; time += stake.Interval)
        {
            Wait(server, stake.Interval);
            await player.Client.Post(stake.Look, ("eventId", 0), ("unattended", "true"));
        }

        if (!looks)
            Wait(server, stake.Hours * Calendar.Hour);
        return server.Game.Do(turn => stake.Outcome(turn.Other(player.Uid)));
    }

    private static void Wait(TestServer server, long seconds)
    {
        server.Clock.Advance(TimeSpan.FromSeconds(seconds));
        server.Game.Do(_ => { });
    }

    /// <summary>At a castle on which enemies are about to declare war.</summary>
    private static Task Guard(TestPlayer player)
    {
        player.Change(p => SiegeMoments.Here(p).Become(CastleStatus.Protection, p.Now));
        return player.Client.Post("CastleService.garrison", ("castleId", player.Now.Section<March>().From), ("op", "garrison"));
    }

    /// <summary>Earlier versions planned nothing for a guard.</summary>
    private static Task GuardOfOldSave(TestPlayer player)
    {
        player.Change(p => SiegeMoments.Here(p).Garrison.Add(p.Uid));
        return player.Client.SignIn();
    }

    private static Task Spend(TestPlayer player)
    {
        player.Change(p => p.Pay(Goods.Gems(60)));
        return Task.CompletedTask;
    }

    private static string Letters(Player player)
    {
        var mailbox = player.Section<Mailbox>();
        return string.Join(
            ' ',
            mailbox.Attachments.Select(attachment => $"{attachment.Source}:{attachment.Goods}:{attachment.Sent}")
                .Concat(mailbox.Notices.Where(notice => notice.Key.StartsWith("castle", StringComparison.Ordinal)).Select(notice => notice.Key)));
    }

    private sealed record Stake(string Moment, string Look, Func<TestPlayer, Task> Begin, int Interval, int Hours, Func<Player, string> Outcome);
}
