using LocalServer.Chat;
using LocalServer.Guild;
using LocalServer.Guild.Members;
using LocalServer.Guild.Raids;
using LocalServer.GuildWar.Battlegrounds;
using LocalServer.GuildWar.Buildings;
using LocalServer.People;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Guild;

public sealed class JoiningTests : GuildTest
{
    [Theory]
    [InlineData("createGuild", "name=Tea pots&description=&type=1", GuildError.BadName)]
    [InlineData("createGuild", "name=Seventeen_letters&description=&type=1", GuildError.BadName)]
    [InlineData("createGuild", "name=lamplighters&description=&type=1", GuildError.NameTaken)]
    [InlineData("createGuild", "name=Teapots&description=&type=4", ErrorCode.Malformed)]
    [InlineData("join", "guildId=CONFIRM", GuildError.OtherJoinRule)]
    [InlineData("join", "guildId=INVITE", GuildError.OtherJoinRule)]
    [InlineData("request", "guildId=INVITE", GuildError.OtherJoinRule)]
    [InlineData("acceptInvite", "param=INVITE", GuildError.NoLongerOpen)]
    [InlineData("join", "guildId=999999", GuildError.Gone)]
    public async Task ClosedDoorsStayClosedAndCostNothing(string method, string form, int code)
    {
        var player = await Newcomer("a");
        int gold = player.Now.Section<Purse>()[PlayerValue.Gold];
        form = form.Replace("CONFIRM", $"{OldGuild(JoinRule.Confirm)}").Replace("INVITE", $"{OldGuild(JoinRule.Invite)}");

        Assert.Equal(code, await player.Client.Code("GuildService." + method, TestClient.Pairs(form)));
        Assert.Equal((0, gold), (GuildIdOf(player), player.Now.Section<Purse>()[PlayerValue.Gold]));
    }

    [Fact]
    public async Task AFounderPaysAndInhabitantsSoonComeByThemselvesOrWhenInvited()
    {
        var leader = await Newcomer("leader");
        int gold = leader.Now.Section<Purse>()[PlayerValue.Gold];
        await leader.Client.Post("GuildService.createGuild", ("name", "Teapots"), ("description", ""), ("type", 1));
        Assert.Equal(gold - Joining.Price.Count, leader.Now.Section<Purse>()[PlayerValue.Gold]);

        var guest = FreeInhabitant();
        Assert.Equal(0, await leader.Client.Code("GuildService.invite", ("name", guest.Name), ("inviteUid", "")));
        Assert.Equal(GuildError.AskedAlready, await leader.Client.Code("GuildService.invite", ("name", ""), ("inviteUid", guest.Uid)));
        Wait(TimeSpan.FromMinutes(12));

        Assert.NotNull(Read(leader, guild => guild.Member(guest.Uid)));
        Assert.InRange(Read(leader, guild => guild.Members.Count), 4, 6);
    }

    [Fact]
    public async Task InhabitantsAnswerARequestWithinAMinute()
    {
        var player = await Newcomer("a");
        int guild = OldGuild(JoinRule.Confirm);

        await player.Client.Post("GuildService.request", ("guildId", guild));
        Assert.Equal(0, GuildIdOf(player));
        Wait(TimeSpan.FromMinutes(1));

        Assert.Equal(guild, GuildIdOf(player));
        Assert.Contains(player.Now.Section<Mailbox>().Notices, notice => notice.Key == "guild_admitted");
    }

    [Fact]
    public async Task RealPlayersAskAndInviteEachOtherByMail()
    {
        var leader = await Founder(JoinRule.Confirm);
        var (applicant, guest) = (await Newcomer("a"), await Newcomer("b"));
        Assert.Equal(GuildError.NoLongerOpen, await leader.Client.Code("GuildService.acceptRequest", ("param", applicant.Uid)));

        await applicant.Client.Post("GuildService.request", ("guildId", GuildIdOf(leader)));
        await leader.Client.Post("GuildService.invite", ("name", ""), ("inviteUid", guest.Uid));
        await PressFirstButton(leader, "guild_request");
        await PressFirstButton(guest, "guild_invitation");
        Assert.Equal([GuildIdOf(leader), GuildIdOf(leader)], [GuildIdOf(applicant), GuildIdOf(guest)]);

        // An invitation lets its guest in once.
        await leader.Client.Post("GuildService.kick", ("to", guest.Uid));
        Assert.Equal(GuildError.NoLongerOpen, await guest.Client.Code("GuildService.acceptInvite", ("param", GuildIdOf(leader))));

        static async Task PressFirstButton(TestPlayer reader, string key)
        {
            var button = reader.Now.Section<Mailbox>().Notices.First(notice => notice.Key == key).Buttons[0];
            await reader.Client.Post(button.Action, ("param", button.Parameter));
        }
    }

    [Fact]
    public async Task AnAnswerClearsTheRequestFromEverybodysMail()
    {
        var leader = await Founder(JoinRule.Confirm);
        var (officer, elsewhere, applicant) = (await Newcomer("officer"), await Newcomer("elsewhere"), await Newcomer("a"));
        officer.Change(player => Guilds.Join(player, Guilds.Find(player.Turn, GuildIdOf(leader))!));
        await leader.Client.Post("GuildService.promote", ("to", officer.Uid));
        await elsewhere.Client.Post("GuildService.createGuild", ("name", "Kettles"), ("description", ""), ("type", (int)JoinRule.Confirm));
        foreach (var host in new[] { leader, elsewhere })
            await applicant.Client.Post("GuildService.request", ("guildId", GuildIdOf(host)));
        Assert.All([leader, officer, elsewhere], player => Assert.True(IsAsked(player)));

        await officer.Client.Post("GuildService.acceptRequest", ("param", applicant.Uid));

        Assert.All([leader, officer, elsewhere], player => Assert.False(IsAsked(player)));
        Assert.Equal(GuildError.NoLongerOpen, await elsewhere.Client.Code("GuildService.acceptRequest", ("param", applicant.Uid)));

        static bool IsAsked(TestPlayer player) => player.Now.Section<Mailbox>().Notices.Exists(notice => notice.Key == "guild_request");
    }

    [Fact]
    public async Task WhereTooManyApplyTheOldestLetterGoesWithItsApplication()
    {
        var leader = await Founder(JoinRule.Confirm);
        leader.Change(player =>
        {
            var guild = Guilds.Require(player);
            foreach (var face in Faces.All(player.Turn).Where(face => face is { GuildId: 0, IsInhabitant: true, Level: >= 10 }).Take(22))
                Joining.Apply(player.Turn.Other(face.Uid), guild);
        });

        var letters = leader.Now.Section<Mailbox>().Notices.Where(notice => notice.Key == "guild_request");
        int[] waiting = Read(leader, guild => guild.Applicants.ToArray());
        Assert.Equal(20, waiting.Length);
        Assert.Equal(waiting.Select(uid => $"{uid}"), letters.Select(notice => notice.Buttons[0].Parameter));
    }

    [Fact]
    public async Task WhoeverAskedSomebodyWhoCannotAnswerAnyMoreIsNotKeptWaiting()
    {
        var leader = await Founder(JoinRule.Confirm);
        var (officer, applicant, guest) = (await Newcomer("officer"), await Newcomer("a"), await Newcomer("b"));
        officer.Change(player => Guilds.Join(player, Guilds.Find(player.Turn, GuildIdOf(leader))!));
        int id = GuildIdOf(leader);
        Assert.Equal(GuildError.AskedAlready, await SecondCode(applicant, "GuildService.request", ("guildId", id)));
        Assert.Equal(GuildError.AskedAlready, await SecondCode(leader, "GuildService.invite", ("name", ""), ("inviteUid", guest.Uid)));

        await DeleteNotices(leader);
        await DeleteNotices(guest);
        Assert.Equal(GuildError.AskedAlready, await SecondCode(applicant, "GuildService.request", ("guildId", id)));
        Assert.Equal(0, await leader.Client.Code("GuildService.invite", ("name", ""), ("inviteUid", guest.Uid)));
        Assert.Equal(0, await guest.Client.Code("GuildService.acceptInvite", ("param", id)));

        // The next leader finds the application in their own mail.
        leader.Change(Guilds.Leave);
        Assert.Contains(officer.Now.Section<Mailbox>().Notices, notice => notice.Key == "guild_request");
        Assert.Equal(0, await officer.Client.Code("GuildService.acceptRequest", ("param", applicant.Uid)));
        Assert.Equal(id, GuildIdOf(applicant));

        static async Task<int> SecondCode(TestPlayer player, string action, params (string Name, object Value)[] parameters)
        {
            Assert.Equal(0, await player.Client.Code(action, parameters));
            return await player.Client.Code(action, parameters);
        }
    }

    [Fact]
    public async Task AnApplicationThatWasDeletedStaysSoWhenSomebodyElseLeaves()
    {
        var leader = await Founder(JoinRule.Confirm);
        var (officer, member, applicant) = (await Newcomer("officer"), await Newcomer("member"), await Newcomer("a"));
        foreach (var joining in new[] { officer, member })
            joining.Change(player => Guilds.Join(player, Guilds.Find(player.Turn, GuildIdOf(leader))!));
        await leader.Client.Post("GuildService.promote", ("to", officer.Uid));
        await applicant.Client.Post("GuildService.request", ("guildId", GuildIdOf(leader)));
        await DeleteNotices(leader);
        await DeleteNotices(officer);

        await leader.Client.Post("GuildService.kick", ("to", member.Uid));
        await officer.Client.Post("GuildService.leave");

        Assert.Empty(leader.Now.Section<Mailbox>().Notices);
    }

    [Fact]
    public async Task WhoNoLongerDecidesHandsTheirApplicationsOverOnce()
    {
        var leader = await Founder(JoinRule.Confirm);
        var (officer, applicant) = (await Newcomer("officer"), await Newcomer("a"));
        officer.Change(player => Guilds.Join(player, Guilds.Find(player.Turn, GuildIdOf(leader))!));
        await leader.Client.Post("GuildService.promote", ("to", officer.Uid));
        await applicant.Client.Post("GuildService.request", ("guildId", GuildIdOf(leader)));
        await DeleteNotices(leader);

        await leader.Client.Post("GuildService.demote", ("to", officer.Uid));
        Assert.Equal(("", "guild_request"), (Notices(officer), Notices(leader)));

        await DeleteNotices(leader);
        await officer.Client.Post("GuildService.leave");
        Assert.Equal("", Notices(leader));

        static string Notices(TestPlayer player) => string.Join(", ", player.Now.Section<Mailbox>().Notices.Select(notice => notice.Key));
    }

    [Fact]
    public async Task ADisbandedGuildEndsAfterThreeDaysUnlessItIsCalledOff()
    {
        var leader = await Founder(JoinRule.Anyone);
        var other = await Newcomer("a");
        int id = GuildIdOf(leader);

        await leader.Client.Post("GuildService.disband");
        Assert.Equal(GuildError.Disbanding, await other.Client.Code("GuildService.join", ("guildId", id)));
        await leader.Client.Post("GuildService.undisband");
        await other.Client.Post("GuildService.join", ("guildId", id));
        Wait(TimeSpan.FromHours(73));
        Assert.Equal(id, GuildIdOf(other));

        await leader.Client.Post("GuildService.disband");
        Wait(TimeSpan.FromHours(73));
        Assert.Equal((0, 0), (GuildIdOf(leader), GuildIdOf(other)));
        Assert.Null(Server.Game.Do(turn => Guilds.Find(turn, id)));
        Assert.Equal(0, (int)(await other.Client.Post("GuildService.getMembers", ("selectType", 0)))["status"]!);
    }

    [Theory]
    [InlineData("guild")]
    [InlineData("town")]
    [InlineData("letter")]
    public async Task AMemberWhoTalksOrWritesWasHereThen(string where)
    {
        var player = await Newcomer("player");
        int realm = player.Now.Turn.Realm, id = OldGuild(JoinRule.Anyone);
        await player.Client.Post("GuildService.join", ("guildId", id));
        var absent = (await Members(player)).MinBy(row => (long)row["lastLogin"]!)!;
        Assert.True((long)absent["lastLogin"]! < player.Now.Now - Calendar.Hour);

        if (where == "letter")
            player.Change(reader => Mail.Write(reader.Turn.Other((int)absent["uid"]!), reader, "Re:", "Good evening!"));
        else
            Server.Game.Chat.Say(realm, where == "guild" ? id : realm, _ => new SpokenLine((int)absent["uid"]!, "Good evening!"));
        await ExpectHere();

        // Neither a chat that goes on nor a letter that is thrown away makes them absent again.
        for (int line = 0; line < 20; line++)
            Server.Game.Chat.Say(realm, where == "guild" ? id : realm, _ => new SpokenLine(player.Uid, "Good evening!"));
        player.Change(reader => reader.Section<Mailbox>().Letters.Clear());
        await ExpectHere();

        async Task ExpectHere()
        {
            var speaker = (await Members(player)).Single(row => (int)row["uid"]! == (int)absent["uid"]!);
            Assert.InRange(player.Now.Now - (long)speaker["lastLogin"]!, -5, 5);
        }
    }

    /// <param name="minutes">For how long they have fought by then, at most.</param>
    [Theory]
    [InlineData("raid.running", 15)]
    [InlineData("war.battle", 15)]
    [InlineData("leaguewar.late", 160)]
    public async Task AMemberWhoFightsWasHereThen(string moment, int minutes)
    {
        var player = await Newcomer("player");
        Server.Game.Reach(moment, player.Uid);
        int id = GuildIdOf(player);
        var fighters = Server.Game.Do<List<int>>(turn => moment switch
        {
            "raid.running" => turn.Find<GuildRaids>(id)!.Latest!.Raiders.ConvertAll(raider => raider.Uid),
            "war.battle" => [
                .. turn.Records<Battleground>().Single().PartyOf(id).Members.Where(member => member.Score > 0).Select(member => member.Face.Uid),
            ],
            _ => [.. LeagueWar.Of(turn, id)!.CampOf(id).Warriors.Where(warrior => warrior.Value.Feats > 0).Select(warrior => warrior.Key)],
        });

        var seen = (await Members(player)).ToDictionary(row => (int)row["uid"]!, row => player.Now.Now - (long)row["lastLogin"]!);
        Assert.NotEmpty(fighters);
        Assert.All(fighters, uid => Assert.InRange(seen[uid], 0, minutes * Calendar.Minute));
    }

    private static async Task<List<JsonNode>> Members(TestPlayer player) =>
        [.. (await player.Client.Post("GuildService.getMembers", ("selectType", 0)))["allMembers"]!.AsArray().Select(row => row!)];

    private static Task DeleteNotices(TestPlayer player) =>
        player.Client.Post(
            "MailService.delNotice", ("noticeIds", string.Join(",", player.Now.Section<Mailbox>().Notices.Select(notice => notice.Id))));
}
