using LocalServer.Battle;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Guild.Raids;
using LocalServer.Siege.Marches;

namespace LocalServer.Siege.Castles;

/// <summary>The three waves of an attack: against wall, gate and troops, against the guards, and against the lord.</summary>
public static class AssaultActions
{
    private const int PointsPerDifficulty = 10, PointsForGuard = 25;

    /// <summary>A lost fight breaks what a victory would have, divided by this.</summary>
    private const int DefeatDivisor = 5;

    private static readonly (Difficulty Difficulty, int Damage)[] Attacks =
        [(Difficulty.Easy, 250), (Difficulty.Normal, 400), (Difficulty.Hard, 700)];
    private static readonly (double Share, int Mana)[] LordLevels = [(0.6, 10), (0.9, 15), (1.3, 20)];
    private static readonly string[] DefenceNames = ["castle.rival.wall", "castle.rival.gate", "castle.rival.troop"];

    /// <summary>When the wave is over the reply has no opponent.</summary>
    [Versus("castleId")]
    public static void Meet(Request request, JsonObject reply)
    {
        bool meetsGuard = request.Int("defenseType") == Defence.Garrison;
        if (CastleActions.Visit(request, [], castle => meetsGuard ? IsOpen(request, castle, wave: 2) : Stands(request, castle)) is not { } castle)
            return;
        reply["costLimit"] = SiegeBattles.Mana;
        if (meetsGuard)
            VersusActions.AddRival(request, NextGuard(request.Player, castle), reply, "rivalCastleGarrisons");
        else
            VersusActions.AddRival(request, Defenders(request, castle), reply, "rivalCastleNpc");
    }

    [Action("CastleService.castleBattle0")]
    public static void AttackDefence(Request request, JsonObject reply)
    {
        if (CastleActions.Visit(request, reply, castle => Stands(request, castle)) is not { } castle)
            return;
        int difficulty = DifficultyOf(request);
        bool hasWon = SiegeBattles.Fight(request, Defenders(request, castle), PointsPerDifficulty * difficulty, reply).Won;
        castle[TypeOf(request)].Hit(Attacks[difficulty - 1].Damage / (hasWon ? 1 : DefeatDivisor));
        March.Of(request.Player).Assaults++;
        Enlist(request.Player, castle);
    }

    /// <summary>A guard who holds out keeps their wounds for the next attacker.</summary>
    [Action("CastleService.castleBattle1")]
    public static void AttackGuard(Request request, JsonObject reply)
    {
        int uid = request.Int("rivalUid", least: 1);
        if (CastleActions.Visit(request, reply, castle => IsOpen(request, castle, wave: 2) && castle.War!.Guards[0] == uid) is not { } castle)
            return;
        var guard = NextGuard(request.Player, castle);
        var outcome = SiegeBattles.Fight(request, guard, PointsForGuard, reply);
        if (outcome.Won)
            castle.War!.BeatGuard();
        else
            castle.War!.Guard = guard with { HealthLeft = outcome.OtherHealth };
        if (!outcome.Won && Player.IsReal(uid))
            SiegeSeason.Award(request.Other(uid), PointsForGuard);
        Enlist(request.Player, castle);
    }

    /// <summary>A lord who can't be fought has no health, which sends the client back into the castle.</summary>
    [Action("CastleService.viewBoss")]
    public static void ViewLord(Request request, JsonObject reply)
    {
        reply["castleId"] = request.Text("castleId");
        request.SendPlayerInfo();
        if (CastleActions.Visit(request, [], castle => IsOpen(request, castle, wave: 3)) is not { War: { } war } castle)
        {
            reply["battle"] = new JsonObject { ["boss"] = new JsonObject { ["HP"] = 0 } };
            return;
        }

        MeetLord(request.Player, castle);
        reply["childs"] = Wire.List(LevelsOf(war).Select(level => level.ToJson(isLocked: false)));
        reply["battle"] = LairFight.Meeting(request.Player, war.Lord);
    }

    [Action("CastleService.castleBattle2")]
    public static void AttackLord(Request request, JsonObject reply)
    {
        if (CastleActions.Visit(request, reply, castle => IsOpen(request, castle, wave: 3)) is not { War: { } war } castle)
            return;
        var (player, difficulty) = (request.Player, DifficultyOf(request));
        MeetLord(player, castle);
        bool hasWon = LairFight.Run(request, war.Lord, LevelsOf(war)[difficulty - 1], reply).Won;
        reply["drop"] = RewardRecord.List(player.GiveLoot("siege.lord"));
        int points = hasWon ? 2 * PointsPerDifficulty * difficulty : SiegeBattles.PointsForTrying;
        SiegeSeason.Award(player, points);
        request.Hint("castle.hint.points", points);
        Enlist(player, castle);
        if (war.Lord.IsBeaten)
            new CastleLife(request, March.Of(player).Season).Take(castle, player.Section<Profile>().Clan, request.Now);
    }

    private static int TypeOf(Request request) => request.Int("defenseType", Defence.Wall, Defence.Troops);

    private static int DifficultyOf(Request request) => request.Int("difficulty", least: 1, most: Attacks.Length);

    private static bool IsOpen(Request request, Castle castle, int wave) => castle.Wave == wave && !castle.IsOfClanOf(request.Player);

    private static bool Stands(Request request, Castle castle) => IsOpen(request, castle, wave: 1) && castle[TypeOf(request)].Health() > 0;

    private static LairLevel[] LevelsOf(Assault war) =>
        [.. LordLevels.Select((level, index) => new LairLevel(index + 1, (int)(war.Strength * level.Share), level.Mana))];

    /// <summary>The same cards on the versus screen and in the battle.</summary>
    private static Side Defenders(Request request, Castle castle)
    {
        var (player, type) = (request.Player, TypeOf(request));
        int strength = Rivals.StrengthFor(Parties.Strongest(player).Strength, Attacks[DifficultyOf(request) - 1].Difficulty);
        var luck = request.Server.Luck("siege.defenders", player.Uid, castle.Id, type, March.Of(player).Assaults);
        var party = PartyMaker.Recruit(
            strength * Defence.AttackAt(castle[type].Level) / 100, Parties.OpenSquads(player), luck, castle.Clan == 0 ? null : (Clan)castle.Clan);
        string home = request.World.TextOf($"castle.name.{castle.Id}", request.Language);
        return new Side(party) { Name = request.World.TextOf(DefenceNames[type - 1], request.Language).Replace("{0}", home) };
    }

    /// <summary>A guard who arranges their party anew meanwhile stands as they stood, or wounds and squads wouldn't belong together.</summary>
    private static Side NextGuard(Player attacker, Castle castle)
    {
        var war = castle.War!;
        if (war.Guards[0] == Assault.Levy)
        {
            int strength = Rivals.StrengthFor(Parties.Strongest(attacker).Strength, Difficulty.Normal);
            int clan = attacker.Section<Profile>().Clan;
            war.Guards[0] = Rivals.Near(attacker, strength, filter: face => face.IsInhabitant && face.Clan != clan)[0].Uid;
        }

        return war.Guard ??= Side.Of(attacker.Turn.Other(war.Guards[0]));
    }

    /// <summary>The first player who reaches the lord decides how strong he is. He keeps his share of health.</summary>
    private static void MeetLord(Player attacker, Castle castle)
    {
        var war = castle.War!;
        if (war.IsLordMet)
            return;

        var (before, strength) = (war.Lord, Parties.Strongest(attacker).Strength);
        var lord = castle.LordFor(strength);
        lord.Health = (int)Math.Max(1, (long)lord.FullHealth * before.Health / before.FullHealth);
        (lord.Id, lord.Ends) = (before.Id, before.Ends);
        (war.Lord, war.Strength, war.IsLordMet) = (lord, strength, true);
    }

    private static void Enlist(Player player, Castle castle)
    {
        if (!castle.War!.Attackers.Contains(player.Uid))
            castle.War.Attackers.Add(player.Uid);
        SiegeSeason.Watch(player.Turn, castle);
        player.Did(Deed.CastleAttacked);
    }
}
