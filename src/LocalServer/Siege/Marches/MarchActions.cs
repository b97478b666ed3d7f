using Engine.Text;
using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Siege.Maps;
using LocalServer.World;

namespace LocalServer.Siege.Marches;

public static class MarchActions
{
    public const int Stamina = 2;

    private const int TooTired = 2;
    private const int LongestWay = 100;
    private const int EncounterPercent = 20;
    private const int PointsForVictory = 10;

    /// <summary>No answer tells the marching screen what a step costs.</summary>
    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        texts.Add("castle.march.cost", "-" + Numerals.Write(Stamina));
        texts.Fill("castle.intro.tip_01", Stamina);
        texts.Fill("help.siege.text", Unlocks.LevelOf(Feature.Siege), Stamina);
    }

    /// <summary>Whoever turns to another goal leaves a rival behind.</summary>
    [Action("CastleService.saveDest")]
    public static void SaveDestination(Request request, JsonObject reply)
    {
        var march = Aim(request, reply);
        march.Rival = 0;
        reply["userCastle"] = march.ToJson();
    }

    /// <summary>A step that is barred is paid once; asking again shows the same rival.</summary>
    [Action("CastleService.move")]
    public static void Move(Request request, JsonObject reply)
    {
        var (player, march) = (request.Player, Aim(request, reply));
        var price = Goods.Of(PlayerValue.Stamina, Stamina);
        reply["userCastle"] = march.ToJson();
        if (march.Rival == 0)
        {
            if (!player.Has(price))
            {
                reply["baseStatus"] = TooTired;
                return;
            }

            player.Pay(price);
            player.Give(PlayerLevel.ExperienceFor(Stamina));
            reply["drop"] = RewardRecord.List(player.GiveLoot("siege.road"));
            march.Rival = player.Random.Next(100) < EncounterPercent ? FindRival(player) : 0;
        }

        march.BarredTo = request.Int("to");
        if (march.Rival == 0)
            (reply["userCastle"], reply["moveSucc"]) = (march.StepTowards(march.BarredTo), true);
        else
            ShowRival(request, march, reply);
    }

    [Action("CastleService.encounterBattle")]
    public static void Fight(Request request, JsonObject reply)
    {
        var march = March.Of(request.Player);
        Refusal.Unless(march.Rival != 0, SiegeError.NoEncounter);
        bool hasWon = SiegeBattles.Fight(request, Side.Of(request.Other(march.Rival)), PointsForVictory, reply).Won;
        march.Rival = 0;
        (reply["userCastle"], reply["moveSucc"]) = (hasWon ? march.StepTowards(march.BarredTo) : march.ToJson(), hasWon);
    }

    [Action("CastleService.encounterRetreat")]
    public static void Retreat(Request request, JsonObject reply)
    {
        var march = March.Of(request.Player);
        march.Rival = 0;
        (reply["userCastle"], reply["eventLeftSecs"]) = (march.ToJson(), SiegeSeason.SecondsLeft(request));
    }

    /// <summary>Checks the road and takes over the goal that a request names.</summary>
    private static March Aim(Request request, JsonObject reply)
    {
        var march = March.Of(request.Player);
        var goal = SiegeMap.Site(request.Int("destination"));
        Refusal.Unless(!goal.IsGate && march.CanWalk(request.Int("from"), request.Int("to")), SiegeError.WrongRoad);
        march.Destination = goal.Id;
        (march.StepsMade, march.StepsInAll) = (request.Int("totalMovedSteps", most: LongestWay), request.Int("totalStepsToDest", most: LongestWay));
        reply["eventLeftSecs"] = SiegeSeason.SecondsLeft(request);
        return march;
    }

    private static int FindRival(Player player)
    {
        int strength = Rivals.StrengthFor(Parties.Strongest(player).Strength, Difficulty.Easy);
        int clan = player.Section<Profile>().Clan;
        return Rivals.Near(player, strength, filter: face => face.Clan != clan) is [var rival] ? rival.Uid : 0;
    }

    private static void ShowRival(Request request, March march, JsonObject reply)
    {
        // A march's reply has only these parts of a versus reply.
        var versus = new JsonObject();
        VersusActions.OfferParties(request, versus);
        var rival = Side.Of(request.Other(march.Rival));
        reply["newSelf"] = versus["newSelf"]!.DeepClone();
        (reply["rivalCastle"], reply["rivalName"], reply["costLimit"]) = (rival.ToJson(), rival.Name, SiegeBattles.Mana);
    }
}
