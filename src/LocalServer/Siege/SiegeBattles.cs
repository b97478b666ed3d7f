using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Siege;

/// <summary>What the battles on the road and at a castle have in common.</summary>
internal static class SiegeBattles
{
    /// <summary>The most mana that one costs.</summary>
    public const int Mana = 10;

    public const int PointsForTrying = 2;

    private const int PointsPerSquad = 3;

    /// <summary>Takes the mana, fights with the party that the request names, awards the points and fills the reply.</summary>
    public static Outcome Fight(Request request, Side rival, int pointsForVictory, JsonObject reply)
    {
        var player = request.Player;
        var party = Parties.Chosen(request);
        player.Pay(Goods.Of(PlayerValue.Mana, Math.Min(Mana, party.Cost)));
        var outcome = Resolver.Fight(Side.Of(player, party), rival, Rules.Usual, player.Random.Next());

        int points = outcome.Won ? pointsForVictory : PointsForTrying;
        int forSurvivors = outcome.Won ? PointsPerSquad * outcome.SelfHealth.Count(health => health > 0) : 0;
        SiegeSeason.Award(player, points + forSurvivors);

        reply["battle"] = LastBattle.Keep(player, outcome);
        (reply["combatSucc"], reply["winner"], reply["rivalName"]) = (outcome.Won, outcome.Won ? "self" : "rival", rival.Name);
        reply["thirdResult"] = new JsonArray(
            new JsonObject { ["type"] = "basePoint", ["point"] = points },
            new JsonObject { ["type"] = "dominationPoints", ["point"] = forSurvivors },
            new JsonObject { ["point"] = points + forSurvivors });
        return outcome;
    }
}
