using LocalServer.Battle;
using LocalServer.Decks;
using Party = LocalServer.Decks.Party;

namespace Tour.Battle;

/// <summary>Battles of the server's resolver between made-up parties, as the client reads them. A seed always gives the same one.</summary>
public static class StagedBattles
{
    public const int Strength = 9000;

    /// <summary>A party of three full squads.</summary>
    public static Side Recruit(int seed, string name = "") => new(PartyMaker.Recruit(Strength, Party.Squads, new Random(seed))) { Name = name };

    public static Outcome Duel(int seed) => Resolver.Fight(Recruit(seed, "Aranel"), Recruit(-seed - 1000, "Mirela"), Rules.Usual, seed);

    public static BattleInfoVO Read(Outcome battle) => Json.Read<BattleInfoVO>(battle.Record.ToJsonString())!;

    public static PVPInfoVO Reply(Outcome battle) => new() { success = true, battle = Read(battle) };

    /// <summary>Three parties against three, with classes and equipment.</summary>
    public static PVPInfoVO Series(int seed)
    {
        var own = Enumerable.Range(seed, 3).Select(party => Recruit(party, "Aranel") with { Class = 1, Flag = 3 });
        var rivals = Enumerable.Range(seed + 3, 3).Select(party => Recruit(party, "Mirela") with { Class = 2, Flag = 7 });
        List<BattleInfoVO> battles = [.. Resolver.Series(own, rivals, Rules.Usual, seed).Select(Read)];
        foreach (var battle in battles)
            battle.equipInfo = Gear();
        return new PVPInfoVO { success = true, battles = battles };
    }

    /// <summary>A warrior's whole set against a single piece.</summary>
    public static EquipVersusVO Gear() => new()
    {
        self = [.. Enumerable.Range(0, 4).Select(part => Piece(18005 + part, part))],
        rival = [Piece(18012, part: 1)],
        selfHurt = 12,
        rivalHurt = 3,
    };

    private static EquipmentData? Piece(int id, int part) => new() { id = id, part = (EquipmentPart)part, level = 4, star = 6 };
}
