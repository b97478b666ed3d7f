using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.GuildWar.Classes;

namespace LocalServer.Tests.GuildWar;

public sealed class ClassTests
{
    [Theory]
    [InlineData("Combat", 1, 111, 0)]
    [InlineData("Shared", 2, 2, 0)]
    [InlineData("Class", 1, 111, ErrorCode.NotThere)]
    [InlineData("Combat", 2, 111, ErrorCode.NotThere)]
    [InlineData("Class", 1, 101, ClassError.AlreadyLearning)]
    [InlineData("Class", 1, 102, ClassError.Mastered)]
    [InlineData("Class", 2, 201, ClassError.ClassTooLow)]
    [InlineData("Class", 1, 103, ErrorCode.NotEnoughItems)]
    public async Task OnlyALawfulUpgradeStarts(string list, int playerClass, int talent, int code)
    {
        await using var server = new TestServer();
        var client = await SignIn(server, player =>
        {
            player.Pay(Goods.Item(PlayerClasses.CoinItem, 9_699));
            player.Section<Schooling>().Lessons = new()
            {
                [2] = new(1, 0, 0), [101] = new(1, player.Now, player.Now + 60), [102] = new(10, 0, 0), [103] = new(2, 0, 0), [201] = new(1, 0, 0),
            };
        });

        var reply = await client.Post($"UserClassService.upgrade{list}Talent", ("classId", playerClass), ("talentId", talent));

        Assert.Equal(code, (int)reply["code"]!);
        Assert.Equal(code != 0, (int)(await client.Post("UserClassService.getClassInfo"))["classCoin"]! == 300);
        if (code == 0)
            Assert.Equal(
                ClassError.TooManyAtOnce,
                await client.Code("UserClassService.upgradeSharedTalent", ("classId", 1), ("talentId", 1)));
    }

    [Fact]
    public async Task FinishedTalentsOfThePresentClassChangeBothSides()
    {
        await using var server = new TestServer();
        await SignIn(server, player =>
        {
            player.Section<Schooling>().Lessons =
                new() { [111] = new(3, 0, player.Now + 60), [113] = new(10, 0, 0), [101] = new(1, 0, 0), [212] = new(5, 0, 0) };
            var own = Side.Of(player);
            Assert.Equal((1, 4, 7), (own.Class, own.AttackBonus, PlayerClasses.AtWar(player, own).AttackBonus));

            var rival = new Side(PartyMaker.Recruit(5_000, 1, new Random(1)));
            Assert.True(RivalAttack(own) < 0.95 * RivalAttack(own with { Weakens = 0 }));

            int RivalAttack(Side self) => (int)Resolver.Fight(self, rival, Rules.Usual, 1).Record["rivalSquads"]![0]!["status"]!["ATK"]!;
        });
    }

    [Fact]
    public async Task TenVictoriesADayRaiseTheClass()
    {
        await using var server = new TestServer();
        await SignIn(server, player =>
        {
            PlayerClasses.Switch(player, 2);
            for (int i = 0; i < 12; i++)
                player.Did(Deed.BattleWon);

            Assert.Equal(new Schooling.Standing(2, 300), PlayerClasses.StandingOf(player));
            Assert.Equal(9_999 + 250, player.Section<Backpack>()[PlayerClasses.CoinItem]);
        });
    }

    private static async Task<TestClient> SignIn(TestServer server, Action<Player> change)
    {
        var player = await TestPlayer.JoinRich(server);
        player.Change(change);
        return player.Client;
    }
}
