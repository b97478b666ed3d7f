using System.Text.Json;
using LocalServer.Guild;

namespace LocalServer.Tests.Guild;

public sealed class RightsTests : GuildTest
{
    private const string Options = "joinType=3&leaderAlias=Chief&officerAlias=Aide&memberAlias=Pal";
    private const string PlainCrest = "crestStyleId=2&crestBaseColor=3&crestPrimaryColor=10&crestEmblem=4";

    [Theory]
    [InlineData("member", "invite", "name=&inviteUid=stranger", GuildError.RankTooLow)]
    [InlineData("member", "kick", "to=officer", GuildError.RankTooLow)]
    [InlineData("member", "acceptRequest", "param=stranger", GuildError.RankTooLow)]
    [InlineData("officer", "kick", "to=leader", GuildError.RankTooLow)]
    [InlineData("officer", "promote", "to=member", GuildError.RankTooLow)]
    [InlineData("officer", "demote", "to=leader", GuildError.RankTooLow)]
    [InlineData("officer", "saveOption", Options, GuildError.RankTooLow)]
    [InlineData("officer", "editCrest", PlainCrest, GuildError.RankTooLow)]
    [InlineData("officer", "editDesc", "guildId=OWN&desc=x", GuildError.RankTooLow)]
    [InlineData("officer", "editAnnouncement", "guildId=OWN&announcement=x", GuildError.RankTooLow)]
    [InlineData("officer", "disband", "", GuildError.RankTooLow)]
    [InlineData("leader", "leave", "", GuildError.LeaderStays)]
    [InlineData("leader", "kick", "to=leader", GuildError.NotAMember)]
    [InlineData("leader", "memberPK", "to=leader&deckId=-1", ErrorCode.NoSuchPlayer)]
    [InlineData("leader", "saveOption", "joinType=3&leaderAlias=Pal&officerAlias=Aide&memberAlias=Pal", GuildError.BadTitles)]
    [InlineData("leader", "editCrest", "crestStyleId=99&crestBaseColor=3&crestPrimaryColor=10&crestEmblem=4", ErrorCode.NotThere)]
    [InlineData("leader", "editCrest", "crestStyleId=7&crestBaseColor=3&crestPrimaryColor=10&crestEmblem=4", ErrorCode.NotEnoughGems)]
    [InlineData("officer", "kick", "to=member", 0)]
    [InlineData("officer", "invite", "name=&inviteUid=stranger", 0)]
    [InlineData("leader", "demote", "to=officer", 0)]
    [InlineData("leader", "saveOption", Options, 0)]
    [InlineData("leader", "editCrest", PlainCrest, 0)]
    [InlineData("member", "leave", "", 0)]
    public async Task EachRankHasItsRights(string who, string method, string form, int code)
    {
        var people = await Guild();
        people["leader"].Change(player => player.Pay(Goods.Gems(player.Section<Purse>()[PlayerValue.Gems])));
        form = people.Aggregate(form, (text, person) => text.Replace($"={person.Key}", $"={person.Value.Uid}"))
            .Replace("OWN", $"{GuildIdOf(people["leader"])}");
        string before = State();

        Assert.Equal(code, await people[who].Client.Code("GuildService." + method, TestClient.Pairs(form)));
        Assert.Equal(code != 0, State() == before);

        string State() => Read(people["leader"], guild => JsonSerializer.Serialize(guild));
    }

    [Fact]
    public async Task APromotedOfficerChangesPlacesWithTheLeader()
    {
        var people = await Guild();

        var reply = await people["leader"].Client.Post("GuildService.promote", ("to", people["officer"].Uid));

        Assert.Equal((int)GuildRank.Officer, (int)reply["guildInfo"]!["memberType"]!);
        Assert.Equal((people["officer"].Uid, 1), Read(people["leader"], guild => (guild.Leader.Uid, guild.Officers)));
    }

    [Theory]
    [InlineData("kick")]
    [InlineData("promote")]
    public async Task WhoHasLeftMeanwhileIsGoneFromTheListThatAnswers(string method)
    {
        var people = await Guild();
        await people["member"].Client.Post("GuildService.leave");

        var reply = await people["leader"].Client.Post("GuildService." + method, ("to", people["member"].Uid));

        Assert.Equal("guild.hint.left", (string?)reply["tip"]![0]!["key"]);
        Assert.DoesNotContain(people["member"].Uid, reply["allMembers"]!.AsArray().Select(row => (int)row!["uid"]!));
    }

    private async Task<Dictionary<string, TestPlayer>> Guild()
    {
        var people = new Dictionary<string, TestPlayer> { ["leader"] = await Founder(JoinRule.Anyone), ["stranger"] = await Newcomer("stranger") };
        foreach (string name in new[] { "officer", "member" })
        {
            people[name] = await Newcomer(name);
            await people[name].Client.Post("GuildService.join", ("guildId", GuildIdOf(people["leader"])));
        }

        await people["leader"].Client.Post("GuildService.promote", ("to", people["officer"].Uid));
        return people;
    }
}
