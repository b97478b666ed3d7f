using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Siege;
using LocalServer.Siege.Castles;
using LocalServer.Siege.Marches;
using LocalServer.Social.Post;
using LocalServer.Tests.Guild;

namespace LocalServer.Tests.Siege;

/// <summary>Real players on both sides of one castle's walls.</summary>
public sealed class SiegeOfPlayersTests : GuildTest
{
    private const int CastleId = 101;

    private TestPlayer attacker = null!, guard = null!;

    [Fact]
    public async Task TheGuardHearsOfTheAttackAndOfTheLoss()
    {
        await Meet();
        Wait(TimeSpan.FromMinutes(10));
        await Act(guard, "garrison", ("op", "garrison"));
        Assert.Equal(SiegeError.GarrisonInBattle, (int)(await Act(guard, "garrison", ("op", "leave")))["code"]!);

        Change(castle => castle[Defence.Gate].Hit(castle[Defence.Gate].Health()));
        await Act(attacker, "enter");
        Change(castle => castle.War!.Guards.Clear());
        Change(castle => castle.War!.Lord.Health = 1);
        await Act(attacker, "castleBattle2", ("difficulty", 1), ("continue", 0));

        Assert.Single(guard.Now.Section<Mailbox>().Notices, notice => notice.Key == "castle_lost");
        Assert.Equal(CastleActions.MovedOn, (int)(await Act(guard, "garrison", ("op", "leave")))["baseStatus"]!);
        var seen = await Act(guard, "enter");
        Assert.Equal((2, 0, false), ((int)seen["ownClan"]!, (int)seen["garrisonCastleId"]!, (bool)seen["friendly"]!));
    }

    [Fact]
    public async Task AGuardWhoArrangesTheirPartyAnewStandsAsTheyStood()
    {
        await Meet();
        await Act(guard, "garrison", ("op", "garrison"));
        Wait(TimeSpan.FromMinutes(10));
        Change(castle => castle[Defence.Gate].Hit(castle[Defence.Gate].Health()));
        var before = (await Fight())["rivalSquads"]![0]!;
        Change(castle => castle.War!.Guard = castle.War.Guard! with { HealthLeft = [50, 0, 0] });
        guard.Change(player => Parties.SetCurrent(player, Party.Of(Parties.Current(player).Cards.Skip(1).Take(1))));
        var after = (await Fight())["rivalSquads"]![0]!;

        Assert.Equal(before["cards"]!.ToJsonString(), after["cards"]!.ToJsonString());
        Assert.Equal(50, (int)after["status"]!["HP"]!);
    }

    [Fact]
    public async Task WhoHasSeenAnEarlierLevelPaysNothingForTheDearerNextOne()
    {
        await Meet();
        int guild = 0;
        guard.Change(player =>
        {
            guild = Guilds.Found(player, "Geese").Id;
            player.Give(Goods.Gold(5000), Goods.Of(PlayerValue.Stone, 99));
        });
        Change(castle => (castle.GuildId, castle[Defence.Wall].Level) = (guild, 2));

        Assert.Equal(0, await Build(level: 1));
        Assert.Equal(2000, await Build(level: 2));

        async Task<int> Build(int level)
        {
            int before = guard.Now.Section<Purse>()[PlayerValue.Gold];
            await Act(guard, "upgrade", ("defenseType", Defence.Wall), ("level", level));
            return before - guard.Now.Section<Purse>()[PlayerValue.Gold];
        }
    }

    /// <summary>The attacker has one weak card, so that the guard holds out.</summary>
    private async Task<JsonNode> Fight()
    {
        attacker.Change(player =>
        {
            player.Give(Goods.Of(PlayerValue.Mana, 20));
            Parties.SetCurrent(player, Party.Of([Parties.Current(player).Cards.First()]));
        });
        return (await Act(attacker, "castleBattle1", ("rivalUid", guard.Uid), ("deckId", -1)))["battle"]!;
    }

    /// <summary>Both stand at a castle of the guard's clan, on which the attacker declares war.</summary>
    private async Task Meet()
    {
        (attacker, guard) = (await At(clan: 2, "attacker"), await At(clan: 1, "guard"));
        Server.Game.Do(turn =>
        {
            var castles = SiegeSeason.Of(turn).Castles;
            castles[castles.FindIndex(castle => castle.Id == CastleId)] = new Castle { Id = CastleId, Clan = 1, Until = turn.Now + Calendar.Day };
        });
        await Act(attacker, "declareWar");
    }

    private async Task<TestPlayer> At(int clan, string device)
    {
        var player = await Newcomer(device);
        player.Change(p =>
        {
            p.Section<Profile>().Clan = clan;
            p.Give(Goods.Of(PlayerValue.Level, 5));
            March.Of(p).StandAt(CastleId);
        });
        return player;
    }

    private void Change(Action<Castle> change) =>
        Server.Game.Do(turn => change(SiegeSeason.Of(turn).Castles.Find(castle => castle.Id == CastleId)!));

    private static Task<JsonObject> Act(TestPlayer player, string action, params (string Name, object Value)[] parameters) =>
        player.Client.Post("CastleService." + action, [("castleId", CastleId), .. parameters]);
}
