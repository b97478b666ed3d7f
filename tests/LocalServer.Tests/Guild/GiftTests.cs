using LocalServer.Deeds;
using LocalServer.Guild;
using LocalServer.Guild.Gifts;
using LocalServer.Social.Post;
using LocalServer.Vip.Ladder;

namespace LocalServer.Tests.Guild;

public sealed class GiftTests : GuildTest
{
    [Fact]
    public async Task AChestIsCollectedOnceAWeekInWhicheverGuild()
    {
        var player = await Newcomer("a");
        await player.Client.Post("GuildService.join", ("guildId", OldGuild(JoinRule.Anyone)));
        Assert.False((bool)(await player.Client.Post("GuildService.collectChest", ("id", 1)))["isfound"]!);

        player.Change(p => p.Did(Deed.QuestFinished, 10));
        int gold = Gold();
        Assert.Equal(0, await player.Client.Code("GuildService.collectChest", ("id", 1)));
        Assert.Equal(gold + 2000, Gold());

        await player.Client.Post("GuildService.leave");
        await player.Client.Post("GuildService.createGuild", ("name", "Teapots"), ("description", ""), ("type", 3));
        player.Change(p => GuildGifts.AddPoints(p, 100));
        Assert.Equal(ErrorCode.AlreadyClaimed, await player.Client.Code("GuildService.collectChest", ("id", 1)));

        Wait(TimeSpan.FromDays(7));
        Assert.False((bool)(await player.Client.Post("GuildService.collectChest", ("id", 1)))["isfound"]!);
        player.Change(p => GuildGifts.AddPoints(p, 100));
        Assert.True((bool)(await player.Client.Post("GuildService.collectChest", ("id", 1)))["isfound"]!);

        int Gold() => player.Now.Section<Purse>()[PlayerValue.Gold];
    }

    [Fact]
    public async Task WhatNobodyHasOpenedByTheWeeksEndComesByMail()
    {
        var (leader, member) = (await Founder(JoinRule.Invite), await Newcomer("member"));
        leader.Change(p => GuildGifts.AddPoints(p, 1000));
        member.Change(p => Guilds.Join(p, Guilds.Find(p.Turn, GuildIdOf(leader))!));
        foreach (int level in new[] { 1, 2, 6 })
            Assert.Equal(0, await leader.Client.Code("GuildService.collectChest", ("id", level)));

        // The first points of the new week come before anybody looks.
        Wait(TimeSpan.FromDays(7));
        member.Change(p => GuildGifts.AddPoints(p, 100));
        Assert.Equal((25, 1000), (Mailed(leader, "3_6"), Mailed(leader, "3_4")));
        Assert.Equal((35, 8000), (Mailed(member, "3_6"), Mailed(member, "3_4")));

        Wait(TimeSpan.FromDays(14));
        Assert.Equal((25, 3000), (Mailed(leader, "3_6"), Mailed(leader, "3_4")));

        static int Mailed(TestPlayer player, string kind) => player.Now.Section<Mailbox>().Attachments
            .Where(mail => mail.Source == "guild_gifts").SelectMany(mail => Goods.List(mail.Goods))
            .Where(goods => goods.Kind == kind).Sum(goods => goods.Count);
    }

    /// <summary>A tenth of what one deed earns is less than a point.</summary>
    [Fact]
    public async Task AVipsBonusAddsUpOverManySmallDeeds()
    {
        var leader = await Founder(JoinRule.Invite);
        leader.Change(player =>
        {
            VipStanding.Add(player, player.World.VipLevels[^1].Experience, days: 1);
            for (int i = 0; i < 1000; i++)
                GuildGifts.AddPoints(player, 4);
        });

        Assert.InRange(Read(leader, guild => guild.GiftPoints.Total), 4300, 4500);
    }

    [Fact]
    public async Task InhabitantsBringGiftPointsAndMightWithinADay()
    {
        var player = await Newcomer("a");
        await player.Client.Post("GuildService.join", ("guildId", OldGuild(JoinRule.Anyone)));
        int might = Read(player, guild => guild.Might);

        Wait(TimeSpan.FromHours(20));

        var guild = (await player.Client.Post("GuildService.getGuild"))["guildInfo"]!;
        Assert.True((int)guild["giftLevel"]! >= 1 && (int)guild["mights"]! > might);
    }

    [Fact]
    public async Task TheShopSellsToMembersWhatTheGuildsLevelAndTheDayAllow()
    {
        Assert.NotEqual(0, await Buy(await Newcomer("a"), item: 1, count: 1));

        var leader = await Founder(JoinRule.Invite);
        Assert.NotEqual(0, await Buy(leader, item: 4, count: 1));
        Assert.Equal(0, await Buy(leader, item: 1, count: 2));
        Assert.Equal(GuildError.SoldOut, await Buy(leader, item: 1, count: 1));
        Wait(TimeSpan.FromDays(1));
        Assert.Equal(0, await Buy(leader, item: 1, count: 1));

        static Task<int> Buy(TestPlayer player, int item, int count) =>
            player.Client.Code("ItemService.buyItem", ("shopIndex", 2), ("itemId", item), ("itemCount", count));
    }
}
