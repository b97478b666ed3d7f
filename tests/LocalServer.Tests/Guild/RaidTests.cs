using LocalServer.Deeds;
using LocalServer.Guild;
using LocalServer.Guild.Raids;
using LocalServer.People;
using LocalServer.Rewards;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Guild;

public sealed class RaidTests : GuildTest
{
    private static readonly (string, object) Weakest = ("bossId", 7021), Strong = ("bossId", 7027);

    [Fact]
    public async Task ALostFightKeepsItsWoundsAndGoesOnForGems()
    {
        var leader = await Founder(JoinRule.Invite);
        (string, object)[] fight = [await Unleash(leader, Strong), ("childId", 1)];
        Assert.Equal(RaidError.NothingToContinue, await leader.Client.Code("GuildService.battle", [.. fight, ("continue", 1)]));

        var first = await leader.Client.Post("GuildService.battle", [.. fight, ("continue", 0)]);
        int gems = leader.Now.Section<Purse>()[PlayerValue.Gems];
        var second = await leader.Client.Post("GuildService.battle", [.. fight, ("continue", 1)]);

        Assert.Equal((int)first["childHP"]!, (int)second["battle"]!["boss"]!["HP"]!);
        Assert.Equal((int)first["childHP"]! - (int)second["childHP"]!, (int)first["HP"]! - (int)second["HP"]!);
        Assert.Equal(gems - LairFight.ContinueGems, leader.Now.Section<Purse>()[PlayerValue.Gems]);
    }

    [Fact]
    public async Task WhatTheClientDoesNotOfferIsRefused()
    {
        var leader = await Founder(JoinRule.Invite);
        var member = await Newcomer("member");
        var stranger = await Newcomer("stranger");
        member.Change(player => Guilds.Join(player, Guilds.Find(player.Turn, GuildIdOf(leader))!));
        stranger.Change(player => Guilds.Found(player, "Kettles"));
        Assert.Equal(GuildError.RankTooLow, await member.Client.Code("GuildService.unleashBoss", Weakest));

        var raid = await Unleash(leader, Strong);
        Assert.Equal(RaidError.Running, await leader.Client.Code("GuildService.unleashBoss", Weakest));
        Assert.Equal(RaidError.LevelLocked, await member.Client.Code("GuildService.battle", raid, ("childId", 2), ("continue", 0)));
        Assert.Equal(RaidError.Gone, await stranger.Client.Code("GuildService.viewBoss", raid));
        Assert.Equal(0, await member.Client.Code("GuildService.battle", raid, ("childId", 1), ("continue", 0)));
        Assert.Equal(RaidError.NoRoll, await member.Client.Code("GuildService.roll", raid));

        Wait(TimeSpan.FromSeconds(Raid.Seconds));
        Assert.Equal(RaidError.NoRoll, await member.Client.Code("GuildService.roll", raid));
        Assert.Equal(RaidError.Resting, await leader.Client.Code("GuildService.unleashBoss", Weakest));
        Wait(TimeSpan.FromSeconds(GuildRaids.RestSeconds));
        Assert.Equal(RaidError.TooFewScrolls, await leader.Client.Code("GuildService.unleashBoss", Strong));
    }

    [Fact]
    public async Task WhileARaidRunsNobodyIsOfferedAnother()
    {
        var leader = await Founder(JoinRule.Invite);
        Assert.Equal((int)GuildRank.Leader, await Offered());
        await Unleash(leader, Weakest);
        Assert.Equal((int)GuildRank.Member, await Offered());

        async Task<int> Offered() => (int)(await leader.Client.Post("GuildService.getGuildBoss", ("id", "raid")))["memberType"]!;
    }

    [Fact]
    public void AStrongerBossBringsMoreForEachScroll()
    {
        var gold = RaidBoss.All.Select(boss => Loot.Roll($"raid.share.{boss.Stars}", new Random(1))[0].Count / boss.Scrolls).ToList();
        Assert.Equal(gold.Order().Distinct(), gold);
    }

    [Fact]
    public void GuestsTakeNobodysPlaceAmongTheWinners()
    {
        var raid = new Raid { Raiders = [.. Enumerable.Range(0, 5).Select(place => new Raider { Uid = place, IsGuest = place == 0 })] };
        Assert.Equal([0, 0, 0, 0, 1], raid.Raiders.Select(raid.GroupOf));
    }

    [Fact]
    public async Task TheSlayerRollsOnceAndTheLootFollows()
    {
        var leader = await Founder(JoinRule.Invite);
        var raid = await Unleash(leader, Weakest);
        leader.Change(player => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Boss.Health = 1);

        Assert.Equal(1, (int)(await leader.Client.Post("GuildService.battle", raid, ("childId", 1), ("continue", 0)))["result"]!["bossResult"]!);
        Assert.Equal(0, await leader.Client.Code("GuildService.roll", raid));
        Assert.Equal(RaidError.NoRoll, await leader.Client.Code("GuildService.roll", raid));
        Wait(TimeSpan.FromMinutes(1));

        var rewards = (await leader.Client.Post("GuildService.viewResult", raid))["my"]!["rewards"]!.AsArray();
        Assert.Contains(rewards, reward => reward!["card"] != null);
        Assert.Equal(1, leader.Now.Tally(Deed.RaidWon, DeedSpan.Day));
    }

    /// <summary>The slayer has the die before them, and whoever has won no fight has no card to win.</summary>
    [Fact]
    public async Task WhoeverIsElsewhereWhenTheBossFallsIsToldToRoll()
    {
        var slayer = await Founder(JoinRule.Anyone);
        var raid = await Unleash(slayer, Weakest);
        TestPlayer[] members = [slayer, await Join("winner"), await Join("sleeper"), await Join("loser")];
        slayer.Change(player => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Boss.Health = 1);
        await slayer.Client.Post("GuildService.battle", raid, ("childId", 1), ("continue", 0));
        Assert.Equal([0, 1, 1, 0], Letters());
        Assert.Equal(RaidError.NoRoll, await members[3].Client.Code("GuildService.roll", raid));

        Assert.Equal(0, await members[1].Client.Code("GuildService.roll", raid));
        Assert.Equal([0, 0, 1, 0], Letters());

        // Another guild's raid has ended meanwhile, and its letter stays.
        Wait(TimeSpan.FromMinutes(1));
        members[2].Change(player => Mail.Notify(player, "raid_roll", "", 5));
        Wait(TimeSpan.FromSeconds(GuildRaids.RollSeconds - Calendar.Minute));
        Assert.Equal([0, 0, 1, 0], Letters());

        IEnumerable<int> Letters() => members.Select(member => member.Now.Section<Mailbox>().Notices.Count(notice => notice.Key == "raid_roll"));

        async Task<TestPlayer> Join(string name)
        {
            var member = await Newcomer(name);
            member.Change(player =>
            {
                Guilds.Join(player, Guilds.Find(player.Turn, GuildIdOf(slayer))!);
                GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Book(Face.Of(player), level: 1, damage: 5, hasWon: name != "loser");
            });
            return member;
        }
    }

    [Fact]
    public async Task TheDieRollsByItselfForWhoeverHasLeft()
    {
        var leader = await Founder(JoinRule.Invite);
        var raid = await Unleash(leader, Weakest);
        leader.Change(player => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Boss.Health = 1);
        await leader.Client.Post("GuildService.battle", raid, ("childId", 1), ("continue", 0));

        Wait(TimeSpan.FromSeconds(GuildRaids.RollSeconds));

        var own = (await leader.Client.Post("GuildService.viewResult", raid))["my"]!;
        Assert.InRange((int)own["rollNum"]!, 1, 100);
        Assert.Contains(own["rewards"]!.AsArray(), reward => reward!["card"] != null);
        Assert.Equal(RaidError.NoRoll, await leader.Client.Code("GuildService.roll", raid));
    }

    [Fact]
    public async Task WhereNobodyHasACardToWinTheSharesComeAtOnce()
    {
        var loser = await Founder(JoinRule.Invite);
        await Unleash(loser, Weakest);
        loser.Change(player =>
        {
            var (guild, raid) = (Guilds.Require(player), GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!);
            raid.Book(Face.Of(player), level: 1, damage: 5, hasWon: false);
            raid.Boss.Health = 0;
            GuildRaids.End(player.Turn, guild, raid);
        });
        Wait(TimeSpan.FromSeconds(1));
        Assert.Single(loser.Now.Section<Mailbox>().Attachments, mail => mail.Source == "raid");
    }

    /// <summary>The last blow isn't replayed, so its boxes would open unseen.</summary>
    [Fact]
    public async Task TheBoxesOfTheLastBlowComeByMail()
    {
        var leader = await Founder(JoinRule.Invite);
        var raid = await Unleash(leader, Weakest);
        leader.Change(player => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Boss.Health = 1);
        int gold = leader.Now.Section<Purse>()[PlayerValue.Gold];

        await leader.Client.Post("GuildService.battle", raid, ("childId", 1), ("continue", 0));

        Assert.Equal(gold, leader.Now.Section<Purse>()[PlayerValue.Gold]);
        Goods[] boxes = [.. leader.Now.Section<LairFight>().Boxes.SelectMany(box => box)];
        Assert.Equal(
            Goods.Text(Goods.Sum(boxes)), Assert.Single(leader.Now.Section<Mailbox>().Attachments, mail => mail.Source == "raid_boxes").Goods);
    }

    [Fact]
    public async Task AScratchAtAMightyBossBringsOnlyASmallShare()
    {
        var leader = await Founder(JoinRule.Invite);
        var raid = await Unleash(leader, Strong);
        await leader.Client.Post("GuildService.battle", raid, ("childId", 1), ("continue", 0));
        leader.Change(player =>
        {
            var guild = Guilds.Require(player);
            var latest = GuildRaids.Of(player.Turn, guild).Latest!;
            latest.Boss.Health = 0;
            GuildRaids.End(player.Turn, guild, latest);
        });
        await leader.Client.Post("GuildService.roll", raid);
        Wait(TimeSpan.FromMinutes(1));

        Assert.Equal(
            Loot.Roll("raid.share.1", new Random(1)), Server.Game.Do(turn => turn.Find<GuildRaids>(GuildIdOf(leader))!.Latest!.Raiders[0].Rewards));
    }

    [Fact]
    public async Task WhoeverGoesFromGuildToGuildSharesInTheLootOfTwoADay()
    {
        var (first, second, third) = (await Founder(JoinRule.Anyone), await Newcomer("second"), await Newcomer("third"));
        var wanderer = await Newcomer("wanderer");
        second.Change(player => Guilds.Found(player, "Kettles"));
        third.Change(player => Guilds.Found(player, "Ladles"));
        foreach (var leader in new[] { first, second, first, third })
        {
            if (leader.Now.Turn.Find<GuildRaids>(GuildIdOf(leader))?.Latest == null)
                await Unleash(leader, Strong);
            wanderer.Change(player =>
            {
                Guilds.Leave(player);
                Guilds.Join(player, Guilds.Find(player.Turn, GuildIdOf(leader))!);
            });
            int raid = leader.Now.Turn.Find<GuildRaids>(GuildIdOf(leader))!.Latest!.Boss.Id;
            Assert.Equal(
                leader == third ? "guild.boss.guest" : null,
                (string?)(await wanderer.Client.Post("GuildService.viewBoss", ("battleId", raid)))["tip"]?[0]!["key"]);
            Assert.Equal(0, await wanderer.Client.Code("GuildService.battle", ("battleId", raid), ("childId", 1), ("continue", 0)));
        }

        // The bosses get away, so there is nothing to roll for.
        Wait(TimeSpan.FromSeconds(Raid.Seconds));
        Assert.Equal(2, wanderer.Now.Section<Mailbox>().Attachments.Count(mail => mail.Source == "raid"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task TheLootOfAGuildThatEndedIsStillHandedOut(bool isBeaten)
    {
        var leader = await Founder(JoinRule.Invite);
        int id = GuildIdOf(leader);
        var raid = await Unleash(leader, Strong);
        if (isBeaten)
            leader.Change(player => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Boss.Health = 1);
        await leader.Client.Post("GuildService.battle", raid, ("childId", 1), ("continue", 0));
        leader.Change(Guilds.Leave);
        Assert.Equal(0, Shares());

        Wait(TimeSpan.FromSeconds(isBeaten ? GuildRaids.RollSeconds : Raid.Seconds));
        Assert.Equal(1, Shares());
        Assert.Equal(isBeaten ? 1 : 0, leader.Now.Tally(Deed.RaidWon, DeedSpan.Day));
        Assert.Null(Server.Game.Do(turn => turn.Find<GuildRaids>(id)));

        int Shares() => leader.Now.Section<Mailbox>().Attachments.Count(mail => mail.Source == "raid");
    }

    /// <summary>As after a fault, which the agenda makes up for an hour later.</summary>
    [Fact]
    public async Task TheNextRaidWaitsForLateLoot()
    {
        var leader = await Founder(JoinRule.Invite);
        var raid = await Unleash(leader, Weakest);
        leader.Change(player => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Boss.Health = 1);
        await leader.Client.Post("GuildService.battle", raid, ("childId", 1), ("continue", 0));
        leader.Change(player => player.Turn.Agenda.Plan(player.Now + Calendar.Hour, "raid.pay", Guilds.Require(player).Id));

        Wait(TimeSpan.FromMinutes(50));
        Assert.Equal(RaidError.Resting, await leader.Client.Code("GuildService.unleashBoss", Weakest));
        Wait(TimeSpan.FromMinutes(10));
        Assert.Equal(1, leader.Now.Tally(Deed.RaidWon));
        Assert.Equal(0, await leader.Client.Code("GuildService.unleashBoss", Weakest));
    }

    [Fact]
    public async Task InhabitantsUnleashAndStrikeButLeaveTheFirstHalfToThePlayer()
    {
        var member = await Newcomer("member");
        Server.Game.Reach("raid.running", member.Uid);
        Assert.NotEmpty(Latest().Raiders);

        member.Change(player => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!.Boss.Health = 1);
        Wait(TimeSpan.FromMinutes(19));
        Assert.False(Latest().IsOver);
        Wait(TimeSpan.FromMinutes(10));
        Assert.True(Latest().Boss.IsBeaten);

        Raid Latest() => Server.Game.Do(turn => turn.Find<GuildRaids>(turn.Other(member.Uid).Section<Membership>().GuildId)!.Latest!);
    }

    private static async Task<(string, object)> Unleash(TestPlayer leader, (string, object) boss) =>
        ("battleId", (await leader.Client.Post("GuildService.unleashBoss", boss))["battle"]!["boss"]!["battleId"]!);
}
