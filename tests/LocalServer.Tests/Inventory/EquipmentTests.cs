using LocalServer.Battle;
using LocalServer.GuildWar.Classes;
using LocalServer.Inventory;
using LocalServer.Inventory.Equipment;

namespace LocalServer.Tests.Inventory;

/// <summary>The rich player's pieces 1 to 4 and 5 to 8 are the warrior's sets; 9 to 12 are a ranger's.</summary>
public sealed class EquipmentTests
{
    [Theory]
    [InlineData("upPartyEquip", "1,5,", 0, EquipmentError.DoesNotFit)]
    [InlineData("upPartyEquip", "9,", 0, EquipmentError.DoesNotFit)]
    [InlineData("upPartyEquip", "999,", 0, ErrorCode.NotThere)]
    [InlineData("upgradeEquip", "1", 13, EquipmentError.TooMuchMaterial)]
    [InlineData("upgradeEquip", "1", 0, ErrorCode.Malformed)]
    [InlineData("upgradeEquip", "8", 1, EquipmentError.TooMuchMaterial)]
    [InlineData("resolveEquip", "1,9,", 0, EquipmentError.StillWorn)]
    [InlineData("resolveEquip", "1,1,", 0, ErrorCode.NotThere)]
    [InlineData("strengthenEquip", "1,2,3,", 0, EquipmentError.SetIncomplete)]
    [InlineData("decomposeEquip", "", 0, EquipmentError.NoTorchLit)]
    public async Task WhatBreaksARuleIsRefusedAndChangesNothing(string action, string gid, int common, int code)
    {
        await using var server = new TestServer();
        var client = await SignIn(server, player =>
        {
            player.Section<Armoury>()[8].Level = EquipmentData.MaxLevel;
            player.Section<Armoury>()[9].IsFitted = true;
        });
        var before = await client.Post("EquipmentService.getEquips");

        var reply = await client.Post($"EquipmentService.{action}", ("gid", gid), ("deltaCommonProgress", common), ("deltaRareProgress", 0));

        var after = await client.Post("EquipmentService.getEquips");
        Assert.Equal(code, (int)reply["code"]!);
        Assert.All(["equips", "RawMaterialA"], (string key) => Assert.Equal(before[key]!.ToJsonString(), after[key]!.ToJsonString()));
    }

    [Fact]
    public async Task NineSacrificesAreTheMostAndPlainPiecesBringNoMaterial()
    {
        await using var server = new TestServer();
        var client = await SignIn(server, _ => { });
        for (int torch = 0; torch <= Torches.Most; torch++)
        {
            var reply = await client.Post("EquipmentService.strengthenEquip", ("gid", "1,2,3,4,"));
            Assert.Equal(torch < Torches.Most ? 0 : EquipmentError.AllTorchesLit, (int)reply["code"]!);
        }

        var list = await client.Post("EquipmentService.getEquips");
        Assert.Equal("""{"torch":9,"suppress":18,"resist":18,"RawMaterialA":0}""", list["classAttr"]!.ToJsonString());
    }

    [Fact]
    public async Task EachClassGetsItsFirstSetOnce()
    {
        await using var server = new TestServer();
        var client = await SignIn(server, player => (player.Section<Armoury>().Pieces, player.Section<Armoury>().Outfitted) = ([], []));

        await client.Post("EquipmentService.getEquips");
        await client.Post("UserClassService.setCurrentClass", ("classId", 4));
        await client.Post("EquipmentService.getEquips");
        var list = await client.Post("EquipmentService.getEquips");

        Assert.Equal([1, 1, 1, 1, 4, 4, 4, 4], list["equips"]!.AsArray().Select(piece => (int)piece!["equipClass"]!));
    }

    [Fact]
    public async Task OnlyThePresentClassesPiecesCountAndSuppressCountsAboveResist()
    {
        await using var server = new TestServer();
        await SignIn(server, player =>
        {
            var bare = Side.Of(player);
            Outfit.Fit(player, [5, 6, 7, 8]);
            Outfit.Worn(player).ForEach(piece => piece.Level = 5);
            var dressed = Side.Of(player);
            PlayerClasses.Switch(player, 2);

            Assert.Empty(Side.Of(player).Equipment);
            Assert.True(dressed is { EquipmentBonus: >= 12, HealthBonus: >= 15, SkillChance: 3, Suppress: 60 });
            Assert.Equal(Math.Round(dressed.EquipmentBonus) + 12, Shown(dressed, bare));
            Assert.Equal(Math.Round(dressed.EquipmentBonus), Shown(dressed, dressed));
            Assert.True(Wins(dressed, bare) > Wins(bare, bare));
        });

        static int Wins(Side self, Side rival) => Enumerable.Range(0, 30).Count(seed => Resolver.Fight(self, rival, Rules.Usual, seed).Won);

        static int Shown(Side self, Side rival) => (int)Resolver.Fight(self, rival, Rules.Usual, 1).Record["equipInfo"]!["selfHurt"]!;
    }

    [Fact]
    public async Task EveryLevelOfAPieceMakesItsOwnerStronger()
    {
        await using var server = new TestServer();
        await SignIn(server, player =>
        {
            Outfit.Fit(player, [4]);
            List<Side> sides = [.. Enumerable.Range(1, EquipmentData.MaxLevel).Select(At)];

            Assert.All(sides.Zip(sides.Skip(1)), pair =>
                Assert.True(pair.Second.EquipmentBonus > pair.First.EquipmentBonus && pair.Second.SkillChance > pair.First.SkillChance));

            Side At(int level)
            {
                player.Section<Armoury>()[4].Level = level;
                return Side.Of(player);
            }
        });
    }

    private static async Task<TestClient> SignIn(TestServer server, Action<Player> change)
    {
        var player = await TestPlayer.JoinRich(server);
        player.Change(change);
        return player.Client;
    }
}
