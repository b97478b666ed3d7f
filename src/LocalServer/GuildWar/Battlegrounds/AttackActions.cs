using System.Globalization;
using LocalServer.Battle;
using LocalServer.Battle.Resolving;
using LocalServer.Decks;
using LocalServer.GuildWar.Classes;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>A player's attacks on enemies and their buildings. Each costs an action point.</summary>
public static class AttackActions
{
    private const int WinExperience = 50, LossExperience = 20, SiegeExperience = 25;
    private const int ExperiencePerCoin = 5;

    [WarForm(WarActions.Versus, "rival")]
    public static void Meet(Request request, JsonObject reply)
    {
        var visit = Attendance.Of(request.Player);
        var self = visit.Ready();
        var target = visit.Target(request.Int("rival"));
        VersusActions.AddRival(request, SideOf(request, target), reply);
        RaiseAttack(reply["rival"]!, FactorOf(visit.Enemy, target, self));
        foreach (var party in reply["newSelf"]!.AsArray())
            RaiseAttack(party!, FactorOf(visit.Own, self, target));
    }

    [WarForm(WarActions.Fight, "rival")]
    public static void Fight(Request request, JsonObject reply)
    {
        var player = request.Player;
        var visit = Attendance.Of(player);
        var self = visit.Ready();
        var target = visit.Target(request.Int("rival"));
        var own = PlayerClasses.AtWar(player, Side.Of(player, Parties.Chosen(request)));
        var rules = new Rules
        {
            SelfAttack = FactorOf(visit.Own, self, target),
            OtherAttack = FactorOf(visit.Enemy, target, self),
        };
        var outcome = Resolver.Fight(own, SideOf(request, target), rules, player.Random.Next());
        reply["battle"] = LastBattle.Keep(player, outcome);
        reply["winner"] = outcome.Record["winner"]?.DeepClone();

        int score = self.Score;
        var blow = Blow.Between(self, target, outcome.Won);
        var result =
            Settle(visit, visit.Enemy.At(target.Post.Building), blow, self.Score - score, outcome.Won ? WinExperience : LossExperience, reply);
        result["win"] = outcome.Won;
        (result["enemyName"], result["enemyCardID"], result["enemyDeckRank"]) = (target.Face.Name, target.Face.Leader, target.Face.DeckRank);
        (result["enemyClass"], result["enemyDead"]) = (target.Class, target.Life == 0);
    }

    [Action("GVGService.battleBuild")]
    public static void Storm(Request request, JsonObject reply)
    {
        var visit = Attendance.Of(request.Player);
        var self = visit.Ready();
        var target = visit.Sighted(request.Int("rivalBuildId"));
        Refusal.Unless(target.Life > 0, BattlegroundError.BuildingFallen);
        Refusal.Unless(visit.Enemy.DefenderOf(target) == null, BattlegroundError.Defended);

        int score = self.Score;
        var blow = Blow.Against(target, visit.Own, self);
        if (target.Life == 0)
            request.Player.Did(Deed.WarBuildingDestroyed);
        Settle(visit, target, blow, self.Score - score, SiegeExperience, reply)["win"] = true;
    }

    private static double FactorOf(WarParty party, Combatant member, Combatant opponent) => 1 + Blow.EdgeOf(party, member, opponent) / 100.0;

    private static void RaiseAttack(JsonNode side, double factor) => side["totalATK"] = Damage.Fit((int)side["totalATK"]! * factor);

    private static Side SideOf(Turn turn, Combatant target)
    {
        var rival = turn.Other(target.Face.Uid);
        return PlayerClasses.AtWar(rival, Side.Of(rival)) with { Class = target.Class };
    }

    /// <summary>What both kinds of attack cost and bring. Returns the reply's result, in which the attacker's half is filled.</summary>
    private static JsonObject Settle(Attendance visit, Stronghold place, Blow blow, int score, int experience, JsonObject reply)
    {
        var (player, self) = (visit.Player, visit.Self!);
        self.Actions = self.Actions.LessOne(player.Now);
        player.Did(Deed.WarFought);
        visit.Guild.Member(player.Uid)!.Exploits.Add(player.Turn, score);
        var before = PlayerClasses.StandingOf(player);
        var face = Face.Of(player);
        var result = new JsonObject
        {
            ["ownName"] = face.Name, ["ownCardID"] = face.Leader, ["ownDeckRank"] = face.DeckRank,
            ["ownClass"] = self.Class, ["ownDead"] = self.Life == 0,
            ["damageDealt"] = Text(blow.Dealt), ["damageReceive"] = Text(blow.Received), ["lastHit"] = Text(blow.Bounty),
            ["oldLevel"] = before.Level, ["oldLevelExp"] = before.Experience,
            ["addExp"] = PlayerClasses.RewardAtWar(player, experience, experience / ExperiencePerCoin).Experience,
            ["GuildScore"] = Wire.List([visit.Own.Score, visit.Enemy.Score]),
        };

        WarDays.Advance(player.Turn, visit.Battle);
        reply["attackResult"] = result;
        reply["finalResult"] = visit.Battle.IsOver;
        reply["curActionPoint"] = self.Actions.At(player.Now);
        reply["buildInfo"] = visit.Describe(visit.Enemy, place);
        return result;
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
