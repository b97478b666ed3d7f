using LocalServer.GuildWar.Bases;
using LocalServer.GuildWar.Classes;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>What a player sees of a battle.</summary>
public static class BattlegroundActions
{
    private const int RefreshSeconds = 20;
    private const int StillRunning = -1, Unplaced = -1;

    private static readonly (string Name, Func<Combatant, int> Measure)[] Honours =
    [
        ("score", member => member.Score), ("kills", member => member.Kills), ("siege", member => member.BuildingDamage),
        ("guard", member => member.Repelled),
    ];

    /// <summary>Entering a running battle joins it; a refresh only looks.</summary>
    [Action("GuildBaseService.getWarGuildBaseInfo")]
    public static void Show(Request request, JsonObject reply)
    {
        var visit = Attendance.Of(request.Player);
        if (request.Int("CompletedData", most: 1) == 1)
            visit.Join();

        WarParty[] parties = [visit.Own, visit.Enemy];
        reply["IsReportReady"] = visit.Battle.IsOver;
        reply["TimeLeft"] = Math.Max(0, visit.Battle.End - request.Now);
        reply["RefreshInterval"] = RefreshSeconds;
        reply["GuildsName"] = Wire.List(parties.Select(party => party.Name));
        reply["GuildsLV"] = Wire.List(parties.Select(party => party.Level));
        reply["GuildsScore"] = Wire.List(parties.Select(party => party.Score));
        reply["crest"] = Wire.List(parties.Select(party => party.Crest.AddTo([])));
        reply["GuildsBuildings"] = Wire.List(parties.Select(party => Describe(party, request.Now)));
        reply["ClassId"] = PlayerClasses.Of(request.Player);
        reply["heathPackLimit"] = Blow.PotionLimit;
        if (visit.Self is not { } self)
            return;

        reply["playerIndex"] = self.Post.Building;
        (reply["CurLP"], reply["MaxLP"]) = (self.Life, self.MostLife);
        (reply["CurActionPoint"], reply["MaxActionPoint"]) = (self.Actions.At(request.Now), self.Actions.Most);
        if (!visit.Own.HasKitchen || visit.Battle.IsOver)
            return;
        (reply["CurBloodBottleNum"], reply["MaxBloodBottleNum"]) = (self.Potions.At(request.Now), self.Potions.Most);
        (reply["RecoverBloodBottleSpeed"], reply["RecoverBloodBottle"]) = (self.Potions.Seconds, self.Potions.UntilNext(request.Now));
    }

    [Action("GuildBaseService.getWarBuildInfo")]
    public static void LookInto(Request request, JsonObject reply)
    {
        var visit = Attendance.Of(request.Player);
        int index = request.Int("buildId");
        reply["buildInfo"] = request.Int("status", most: 1) == 0
            ? visit.Describe(visit.Own, visit.Own.At(index))
            : visit.Describe(visit.Enemy, visit.Sighted(index));
    }

    [Action("GVGService.useHealthPack")]
    public static void Drink(Request request, JsonObject reply)
    {
        var visit = Attendance.Of(request.Player);
        var self = visit.Fighting();
        Refusal.Unless(self.Life < Blow.PotionLimit, BattlegroundError.TooHealthy, Blow.PotionLimit);
        Refusal.Unless(visit.Own.HasKitchen && self.Potions.At(request.Now) > 0, BattlegroundError.NoPotion);
        (self.Life, self.Potions) = (self.MostLife, self.Potions.LessOne(request.Now));
        reply["healthPack"] = visit.HealthPack(self);
    }

    /// <summary>The standing while the battle runs and the result afterwards, whichever was asked for.</summary>
    [Action("GuildService.getGVGResult")]
    public static void Report(Request request, JsonObject reply)
    {
        var visit = Attendance.Of(request.Player);
        var spoils = Goods.List(visit.Self?.Spoils ?? "");
        reply["result"] = new JsonObject
        {
            ["win"] = !visit.Battle.IsOver ? StillRunning : visit.Battle.IsWonBy(visit.Own) ? 1 : 0,
            ["myself"] = Honour(visit.Own, visit.Self),
            ["enemy"] = Honour(visit.Enemy, self: null),
            ["gvgBattleRewardsDrop"] = visit.Own.Bonus(UpgradeKind.Vault),

            // An empty entry is how the client is told that there is nothing.
            ["rewards"] = spoils.Length == 0
                ? new JsonArray(new JsonObject())
                : RewardRecord.Entries(request.World, spoils),
        };
    }

    private static JsonObject Describe(WarParty party, long now) => new()
    {
        ["RowNum"] = GuildBase.Rows,
        ["ColNum"] = GuildBase.Columns,
        ["Buildings"] = Wire.List(party.Strongholds.Select(stronghold =>
        {
            var standing = party.CrewOf(stronghold).FindAll(member => member.Life > 0);
            int defenders = standing.Count(member => member.Post.IsDefender);
            return stronghold.Building.ToJson(now, stronghold.Life, standing.Count - defenders, defenders);
        })),
    };

    private static JsonObject Honour(WarParty party, Combatant? self) => new()
    {
        ["guildName"] = party.Name,
        ["guildCrest"] = party.Crest.AddTo([]),
        ["honours"] = Wire.List(Honours.Select(honour =>
        {
            var placed = party.Members.Where(member => honour.Measure(member) > 0).OrderByDescending(honour.Measure).ToList();
            var best = placed.FirstOrDefault();
            return new JsonObject
            {
                ["honourType"] = honour.Name,
                ["ownRank"] = self != null && placed.Contains(self) ? placed.IndexOf(self) + 1 : Unplaced,
                ["firstPlayerName"] = best?.Face.Name ?? "",
                ["firstPlayerLeader"] = best?.Face.Leader ?? 0,
                ["firstPlayerScore"] = best == null ? 0 : honour.Measure(best),
            };
        })),
    };
}
