using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.GuildWar.Classes;
using LocalServer.Inventory;

namespace LocalServer.GuildWar.Buildings;

/// <summary>A player's part in the battle.</summary>
public static class WarWalks
{
    private const int NoDefender = -1;
    private const int ConquestExperience = 40, ConquestCoins = 15;

    public static Side SideOf(Player player, Party? party = null) => PlayerClasses.AtWar(player, Side.Of(player, party));

    [Action("GVGService.getTarBuildingInfo")]
    public static void GetRivalBuildings(Request request, JsonObject reply) => Describe(request, reply, ofRival: true);

    [Action("GVGService.getSelfDefenceInfo")]
    public static void GetOwnBuildings(Request request, JsonObject reply) => Describe(request, reply, ofRival: false);

    /// <summary>Every entry begins at the gate.</summary>
    [Action("GVGService.enterBuilding")]
    public static void Enter(Request request, JsonObject reply)
    {
        var attack = AttackOn(request, "tarBuilding");
        attack.Enter();
        reply["buildId"] = attack.Building.Id;
        reply["totalStep"] = attack.Building.Kind.Steps;
        reply["fullMaterials"] = Warrior.FullSupplies;
        reply["material"] = attack.Warrior.Supplies;
        reply["costMaterial"] = WarAttack.StepCost;
        reply["gotFeat"] = attack.Warrior.Feats;
        reply["curMaterialsBuyCount"] = attack.Warrior.Refills;
        reply["maxMaterialsBuyCount"] = Warrior.MostRefills;
    }

    /// <summary>A client that has missed a defender or the conquest is told of it again, and pays nothing for that.</summary>
    [Action("GVGService.move")]
    public static void Move(Request request, JsonObject reply)
    {
        var attack = UnderWay(request, "tarBuilding");
        bool isFree = attack is { Barring: null, IsDone: false };
        reply["dropFeat"] = isFree ? attack.Step(request.Random) : 0;
        if (isFree && attack.IsDone)
            RewardConquest(request.Player);

        reply["bIndex"] = attack.Barring == null ? NoDefender : attack.Walk.Beaten;
        reply["isFinal"] = attack.IsDone ? 1 : 0;
        reply["buildReward"] = attack.Walk.Prize;
        reply["userGuildInfo"] = new JsonObject
        {
            ["gvgMaterials"] = attack.Warrior.Supplies,
            ["gvgStepInfo"] = attack.Walk.Steps,
            ["gvgGotFeat"] = attack.Warrior.Feats,
        };
    }

    [WarForm(WarActions.Versus, "buildingId")]
    public static void Meet(Request request, JsonObject reply)
    {
        var attack = UnderWay(request, "buildingId");
        VersusActions.AddRival(request, DefenderOf(request, attack), reply);
        reply["buildingId"] = attack.Building.Id;
    }

    [WarForm(WarActions.Fight, "buildingId")]
    public static void Fight(Request request, JsonObject reply)
    {
        var player = request.Player;
        var attack = UnderWay(request, "buildingId");
        var outcome = Resolver.Fight(SideOf(player, Parties.Chosen(request)), DefenderOf(request, attack), Rules.Usual, player.Random.Next());
        attack.Fought(outcome.Won);
        player.Did(Deed.WarFought);
        if (!outcome.Won)
            request.Hint("battle.lost");
        bool hasTaken = outcome.Won && attack.IsDone;
        if (hasTaken)
            RewardConquest(player);

        reply["battle"] = LastBattle.Keep(player, outcome);
        reply["battleReward"] = outcome.Won ? WarAttack.VictoryFeats : 0;
        reply["buildingReward"] = hasTaken ? attack.Walk.Prize : 0;
        reply["isFinal"] = hasTaken || !outcome.Won ? 1 : 0;
    }

    [Action("GuildService.getMyMaterials")]
    public static void GetSupplies(Request request, JsonObject reply) => reply["myMaterials"] = WarriorOf(request.Player).Supplies;

    [ItemUse("Potion")]
    public static Goods[] Refill(Player player, ItemData item, int count)
    {
        // Not the battle's own refusals, which would lead from the backpack into the hall.
        Refusal.Unless(
            LeagueWar.PhaseAt(player.Now) == WarPhase.Battle
                && LeagueWar.Of(player.Turn, Face.Of(player).GuildId) != null, LeagueWarError.NotMarching);
        var warrior = WarriorOf(player);
        Refusal.Unless(warrior.Supplies < Warrior.FullSupplies && count == 1, LeagueWarError.SuppliesFull);
        Refusal.Unless(warrior.Refills < Warrior.MostRefills, LeagueWarError.NoRefillsLeft);
        (warrior.Supplies, warrior.Refills) = (Warrior.FullSupplies, warrior.Refills + 1);
        return [];
    }

    private static Warrior WarriorOf(Player player) => LeagueWar.Require(player, WarPhase.Battle).Own.WarriorOf(player.Uid);

    private static void Describe(Request request, JsonObject reply, bool ofRival)
    {
        var (own, rival) = LeagueWar.Require(request.Player, WarPhase.Battle);
        var warrior = own.WarriorOf(request.Player.Uid);
        reply["buildings"] = Wire.List((ofRival ? rival : own).Buildings.Select(building => building.ToJson(request)));
        (reply["guildName"], reply["ourFeat"]) = (own.Name, own.Feats);
        (reply["rivalGuild"], reply["rivalFeat"]) = (rival.Name, rival.Feats);
        reply["myFeat"] = warrior.Feats;
        reply["myMaterials"] = warrior.Supplies;
        reply["fullMaterials"] = Warrior.FullSupplies;
        reply["surpluseTime"] = Calendar.At(LeagueWar.Line, request.Now).Left(request.Now);
    }

    private static WarAttack AttackOn(Request request, string parameter)
    {
        var (own, rival) = LeagueWar.Require(request.Player, WarPhase.Battle);
        int id = request.Int(parameter);
        Refusal.Unless(!own.Buildings.Exists(building => building.Id == id), LeagueWarError.OwnBuilding);
        return new WarAttack(request.Player.Uid, own, rival, rival.Building(id));
    }

    private static WarAttack UnderWay(Request request, string parameter)
    {
        var attack = AttackOn(request, parameter);
        Refusal.Unless(attack.Walk.BuildingId == attack.Building.Id, LeagueWarError.NotInside);
        return attack;
    }

    private static Side DefenderOf(Turn turn, WarAttack attack) => attack.Barring?.ToSide(turn) ?? throw new Refusal(LeagueWarError.NoDefender);

    private static void RewardConquest(Player player)
    {
        player.Did(Deed.WarBuildingDestroyed);
        PlayerClasses.RewardAtWar(player, ConquestExperience, ConquestCoins);
    }
}
