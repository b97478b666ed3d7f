using System.Globalization;
using LocalServer.Guild;
using LocalServer.People;
using LocalServer.Social;
using LocalServer.Social.Invites;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Social;

public sealed class PostTests : IAsyncLifetime
{
    private readonly TestServer server = new();
    private TestClient ann = null!;
    private TestClient bob = null!;

    public async ValueTask InitializeAsync() => (ann, bob) = (await Join("Ann"), await Join("Bob"));

    public ValueTask DisposeAsync() => server.DisposeAsync();

    [Fact]
    public async Task ALetterReachesOnlyItsRecipientAndNoneWhoBlocksItsSender()
    {
        var eve = await Join("Eve");
        Assert.Equal(0, await Write(ann, "bob"));
        string id = $"{(await Inbox(bob))[^1]!["mailId"]}";

        Assert.Equal("secret", (string?)(await bob.Post("MailService.getMail", ("mailId", id)))["body"]);
        Assert.Equal(ErrorCode.NotThere, await eve.Code("MailService.getMail", ("mailId", id)));
        await eve.Post("MailService.delMail", ("mailIds", id));
        Assert.Equal(2, (await Inbox(bob)).Count);

        await bob.Post("MailService.block", ("uids", ann.Uid));
        Assert.Equal(SocialError.Blocked, await Write(ann, "Bob"));
        await bob.Post("MailService.unblock", ("uids", ann.Uid));
        Assert.Equal(0, await Write(ann, "Bob"));
        Assert.Equal(SocialError.ToOneself, await Write(ann, "Ann"));
        Assert.Equal(SocialError.NoSuchRecipient, await Write(ann, "Nobody"));
    }

    [Fact]
    public async Task TheAnswerReachesWhoHasANewNameSinceTheyWrote()
    {
        await Write(ann, "Bob");
        Change(ann, player => player.Section<Profile>().Name = "Aranel");
        Assert.Equal(0, await Write(bob, "Ann"));
        Assert.Equal("Bob", (string?)(await Inbox(ann))[^1]!["senderName"]);

        var eve = await Join("Eve");
        Change(eve, player => player.Section<Profile>().Name = "Ann");
        Assert.Equal(0, await Write(bob, "Ann", title: "Re: Hello"));
        Assert.Equal("Re: Hello", (string?)(await Inbox(ann))[^1]!["title"]);
        Assert.Equal(0, await Write(bob, "Ann"));
        Assert.Equal("Hello", (string?)(await Inbox(eve))[^1]!["title"]);
    }

    [Fact]
    public async Task InhabitantsOfAnEarlierRealmAreAnsweredByThoseOfTheirNameHere()
    {
        string name = server.Game.Do(turn => Roster.Of(turn).People[0].Name);
        int uid = server.Game.Do(turn => Roster.Of(turn.Server, turn.Realm + 1).People[0].Uid);
        Change(ann, player => player.Section<Mailbox>().Letters.Add(new Letter { SenderUid = uid, SenderName = name, Title = "Hello" }));
        Assert.Equal(0, await Write(ann, name, title: "Re: Hello"));
    }

    [Fact]
    public async Task OnlyOfficersWriteToTheirOwnGuild()
    {
        string guild = $"{server.Game.Do(turn => Guilds.Found(turn.Other(ann.Number), "Geese").Id)}";
        Change(bob, player => Guilds.Join(player, Guilds.Find(player.Turn, int.Parse(guild, CultureInfo.InvariantCulture))!));

        Assert.Equal(GuildError.RankTooLow, await bob.Code("MailService.guildGroupMail", ("guildId", guild), ("title", "t")));
        Assert.Equal(GuildError.NoGuild, await ann.Code("MailService.guildGroupMail", ("guildId", 1), ("title", "t")));
        Assert.Equal(0, await ann.Code("MailService.guildGroupMail", ("guildId", guild), ("title", "Raid")));
        var letter = (await Inbox(bob))[^1]!;
        Assert.Equal(("Raid", 1), ((string?)letter["title"], (int)letter["type"]!));
    }

    [Fact]
    public async Task NothingIsClaimedTwiceOrBeforeItsTime()
    {
        int id = 0;
        Change(ann, player =>
        {
            Mail.Send(player, "giftbox", Goods.Gems(5));
            id = player.Section<Mailbox>().Attachments[^1].Id;
        });
        (TestClient Who, string Action, string Name, int Value, int Code)[] steps =
        [
            (bob, "MailService.attachmentReceive", "mailId", id, ErrorCode.AlreadyClaimed),
            (ann, "MailService.attachmentReceive", "mailId", id, 0),
            (ann, "MailService.attachmentReceive", "mailId", id, ErrorCode.AlreadyClaimed),
            (ann, "MailService.claimSpecialRewards", "rewardId", 1, 0),
            (ann, "MailService.claimSpecialRewards", "rewardId", 1, ErrorCode.NothingToClaim),
            (ann, "MailService.claimSpecialRewards", "rewardId", 4, ErrorCode.NothingToClaim),
            (ann, "FriendService.collectReward", "id", 1, SocialError.TooFewFriends),
            (ann, "AvatarService.setAvatarCard", "id", 144, SocialError.AvatarLocked),
        ];
        foreach (var step in steps)
            Assert.Equal((step.Action, step.Code), (step.Action, await step.Who.Code(step.Action, (step.Name, step.Value))));
    }

    [Fact]
    public void NoParcelHoldsMoreKindsThanTheInboxShows()
    {
        const string Prize = "1_1:1,1_2:1,1_3:1,1_4:1,3_4:500,3_6:5,2_1:2,2_2:1";
        Change(ann, player =>
        {
            Mail.SendPrize(player, "ranking_arena_colosseum", rank: 3, Goods.List(Prize));
            var parcels = player.Section<Mailbox>().Attachments.TakeLast(2).ToList();
            Assert.Equal([(6, 3), (2, 3)], parcels.Select(parcel => (Goods.List(parcel.Goods).Length, parcel.Rank)));
            Assert.Equal(Prize, string.Join(',', parcels.Select(parcel => parcel.Goods)));
        });
    }

    [Fact]
    public async Task WhoeverWritesAHundredLettersPushesOutTheirOwn()
    {
        var cid = await Join("Cid");
        await Write(ann, "Cid");
        for (int i = 0; i < Mailbox.MostLetters + 10; i++)
            Assert.Equal(0, await Write(bob, "Cid"));

        var inbox = await Inbox(cid);
        Assert.Equal(Mailbox.MostLetters, inbox.Count);
        Assert.Contains(inbox, letter => (string)letter!["senderName"]! == "Ann");
    }

    [Fact]
    public async Task MadeUpPlayersPushOutNoFriendsLetters()
    {
        var cid = await Join("Cid");
        for (int i = 0; i < 3; i++)
            await Write(ann, "Cid");
        for (int i = 0; i < Mailbox.MostLetters / 2; i++)
        {
            var madeUp = server.Client($"made up {i}");
            await madeUp.SignIn();
            Change(madeUp, player => player.Section<Progress>().Experience = 1);
            await Write(madeUp, "Cid");
            await Write(madeUp, "Cid");
        }

        Assert.Equal(3, (await Inbox(cid)).Count(letter => (string)letter!["senderName"]! == "Ann"));
    }

    [Fact]
    public async Task ACodeIsEnteredOnceAndItsFriendCountsFromTheLevelOn()
    {
        var newcomer = server.Client("new");
        await newcomer.SignIn();
        string code = await CodeOf(ann);
        Assert.Equal(SocialError.OwnCode, await ann.Code("FriendService.confirmCode", ("code", code)));
        Assert.Equal(SocialError.UnknownCode, await newcomer.Code("FriendService.confirmCode", ("code", "00000000")));
        Assert.Equal(0, await newcomer.Code("FriendService.confirmCode", ("code", code)));
        Assert.Equal(SocialError.CodeEntered, await newcomer.Code("FriendService.confirmCode", ("code", await CodeOf(bob))));
        Assert.Equal(SocialError.InvitedByYou, await ann.Code("FriendService.confirmCode", ("code", await CodeOf(newcomer))));
        Assert.Equal(SocialError.TooFewFriends, await ann.Code("FriendService.collectReward", ("id", 1)));

        Change(newcomer, player => player.Give(Goods.Of(PlayerValue.Level, Invitations.LevelLimit - 1)));
        Assert.Equal(0, await ann.Code("FriendService.collectReward", ("id", 1)));
        Assert.Equal(ErrorCode.AlreadyClaimed, await ann.Code("FriendService.collectReward", ("id", 1)));

        // Whoever moves takes their friends along.
        server.Game.Realms[1].MergesInto = 3;
        await ann.SignIn();
        Assert.Equal(0, await ann.Code("UserService.askTransData2NewWorld"));
        Assert.Equal(3, (int)(await ann.SignIn())["world"]!);
        Assert.Equal(1, (int)(await ann.Post("FriendService.getInviteReward"))["availableUserCount"]!);
    }

    [Fact]
    public async Task InhabitantsComeByThePlayersCodeOverTheDays()
    {
        for (int day = 0; day < 3; day++)
        {
            await ann.SignIn();
            server.Clock.Advance(TimeSpan.FromDays(1));
        }

        await ann.SignIn();
        Assert.InRange((int)(await ann.Post("FriendService.getInviteReward"))["availableUserCount"]!, 2, 15);
        var notices = (await ann.Post("MailService.getNotification"))["notifiactions"]!.AsArray();
        Assert.Single(notices, notice => (string?)notice!["subject"] == "mail.invite_used.subject");
    }

    [Fact]
    public async Task APenFriendAnswersWhatTheBodyAsksAndInOtherWordsEachTime()
    {
        var friend = server.Game.Do(turn => Faces.All(turn).First(face => face.IsInhabitant));
        (string Title, string Body, string Topic)[] letters =
        [
            ("Guild?", "Which one?", "guild"),
            ("Re: Guild?", "And which cards?", "cards"),
            ("Re: Guild?", "Which cards else?", "cards"),
            ("Re: Guild?", "More about cards!", "cards"),
            ("Re: Guild?", "How is the weather?", "ask"),
            ("Re: Guild?", "Thank you.", "other"),
            ("Hello", "Will you invite me to your guild?", "guild"),
            (" Hello", "A fine day to you.", "other"),
            ("Hello", "How are you?", "ask"),
        ];
        var answers = new HashSet<string>();
        foreach (var (title, body, topic) in letters)
        {
            await ann.Code("MailService.sendMail", ("name", friend.Name), ("title", title), ("body", body));
            server.Game.Skip(2 * Calendar.Minute);
            var answer = (await Inbox(ann))[^1]!;
            Assert.Equal("Re: " + title.Trim(), (string?)answer["title"]);
            string text = (string)(await ann.Post("MailService.getMail", ("mailId", answer["mailId"]!)))["body"]!;
            var fitting = Enumerable.Range(1, 4).Select(number => World.World.Load().FindText($"penfriend.{topic}.{number}", "en")?.Split('{')[0]);
            Assert.Contains(fitting.OfType<string>(), text.Contains);
            Assert.True(answers.Add(text), text);
        }
    }

    private static Task<int> Write(TestClient from, string name, string title = "Hello") =>
        from.Code("MailService.sendMail", ("name", name), ("title", title), ("body", "secret"));

    private static async Task<JsonArray> Inbox(TestClient client) => (await client.Post("MailService.getInbox", ("maxId", 0)))["mails"]!.AsArray();

    private static async Task<string> CodeOf(TestClient client) => (string)(await client.Post("FriendService.getInviteReward"))["myFriendCode"]!;

    private void Change(TestClient client, Action<Player> change) => server.Game.Players.Change(client.Number, change);

    private async Task<TestClient> Join(string name)
    {
        var client = server.Client(name);
        await client.SignIn();
        Change(client, player =>
        {
            player.Section<Profile>().Name = name;
            player.Give(Goods.Of(PlayerValue.Level, 14));
        });
        return client;
    }
}
