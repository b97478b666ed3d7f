using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.People;
using LocalServer.Pvp.Leagues;

namespace LocalServer.Tests.Guild;

public sealed class TrainingTests : GuildTest
{
    [Fact]
    public async Task ComradesKeepPaceAndStayWhoTheyAre()
    {
        var player = await Newcomer("a");
        Server.Game.Reach("guild.member", player.Uid);
        MakeStrong(player, 9000);
        var before = Comrades(player);
        Assert.Contains(before, face => face.Strength < 2000);

        for (int i = 0; i <= before.Count; i++)
            player.Change(Training.Train);

        Assert.All(before.Zip(Comrades(player)), pair =>
        {
            var (old, now) = pair;
            Assert.Equal((old.Uid, old.Name, old.Clan, old.GuildId), (now.Uid, now.Name, now.Clan, now.GuildId));
            Assert.Equal(BaseOf(old.Leader), BaseOf(now.Leader));
            Assert.InRange(now.Strength, 0.6 * 9000, 1.1 * 9000);
            Assert.True(now.Level >= old.Level && now.DeckScore >= old.DeckScore);
            Server.Game.Do(turn => Parties.Check(Parties.Current(turn.Other(now.Uid)), Parties.ManaLimit(turn.Other(now.Uid))));
        });

        // A weaker player's comrades have nothing to learn from them, and other modes know how strong they are.
        var grown = Comrades(player);
        MakeStrong(player, 3000);
        player.Change(Training.Train);
        Assert.Equal(grown, Comrades(player));
        Server.Game.Do(turn => Assert.All(grown, face =>
        {
            var league = League.Present(turn).First(league => league.Rules.MostCost != null);
            int fielded = Inhabitants.StrengthOf(turn, Roster.Of(turn).Find(face.Uid)!, league.Rules.MostCost);
            Assert.Equal(league.Defenders(turn.Other(face.Uid)).Sum(party => party.Strength), fielded);
        }));
    }

    [Fact]
    public async Task AFullHallDrawsMembersFromOtherGuildsButNobodyWhoWasSentAway()
    {
        var leader = await Founder(JoinRule.Anyone);
        leader.Change(p => Guilds.Require(p).Might = GuildRecord.MightFor(GuildRecord.HighestLevel));
        leader.Change(GuildLife.Apply);
        int sentAway = Read(leader, guild => guild.Members[^1].Uid);
        await leader.Client.Post("GuildService.kick", ("to", sentAway));

        for (int i = 0; i < 60; i++)
            leader.Change(GuildLife.Apply);

        Assert.Equal(33, Read(leader, guild => guild.Members.Count));
        Assert.Null(Read(leader, guild => guild.Member(sentAway)));
        Server.Game.Do(turn =>
        {
            var others = Guilds.All(turn).Where(guild => !guild.HasRealMember).ToList();
            Assert.All(others, guild => Assert.InRange(guild.Members.Count, 10, 12));
            Assert.All(others, guild => Assert.Equal(3, guild.Members.Count(member => member.Rank != GuildRank.Member)));
            Assert.Contains(others, guild => guild.Members.Count < 12);
        });

        // An invitation is another matter.
        Assert.Equal(0, await leader.Client.Code("GuildService.invite", ("name", ""), ("inviteUid", sentAway)));
        Wait(TimeSpan.FromMinutes(1));
        Assert.NotNull(Read(leader, guild => guild.Member(sentAway)));
    }

    private static int BaseOf(int card) => World.World.Load().Card(card).BaseId;

    private static void MakeStrong(TestPlayer player, int strength) => player.Change(p =>
    {
        p.Give(Goods.Of(PlayerValue.Level, 5));
        var party = PartyMaker.Recruit(strength, Parties.OpenSquads(p), new Random(1));
        p.Section<CardCollection>().Cards = [.. party.Cards.Select(card => card.Copy())];
        Parties.SetCurrent(p, party);
    });

    private List<Face> Comrades(TestPlayer player) => Server.Game.Do(turn => Guilds.Require(turn.Other(player.Uid)).Members
        .Where(member => member.Uid != player.Uid).Select(member => Faces.Find(turn, member.Uid)!).ToList());
}
