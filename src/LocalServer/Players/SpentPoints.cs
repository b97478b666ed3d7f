using LocalServer.Decks;
using LocalServer.Inventory;
using LocalServer.Vip.Ladder;

namespace LocalServer.Players;

/// <summary>The points of new levels that the player has put into stamina and mana. Each raises the limit by one.</summary>
public sealed class SpentPoints
{
    private const int GlassOfSecondThoughts = 17;

    public int Stamina { get; set; }

    public int Mana { get; set; }

    [Action("UserService.allocatePoints", DuringHumanCheck = true)]
    public static void Spend(Request request, JsonObject reply)
    {
        var player = request.Player;
        var progress = player.Section<Progress>();
        int stamina = request.Int("AP");
        int mana = request.Int("BP");
        Refusal.Unless((long)stamina + mana <= progress.FreePoints, ErrorCode.NotEnoughPoints);

        progress.FreePoints -= stamina + mana;
        var spent = player.Section<SpentPoints>();
        spent.Stamina += stamina;
        spent.Mana += mana;
        Move(player, stamina, mana);
    }

    [Action("UserService.reAllocatePoints")]
    public static void TakeBack(Request request, JsonObject reply)
    {
        var player = request.Player;
        var spent = player.Section<SpentPoints>();
        player.Require(Feature.PointReset);
        Refusal.Unless(spent.Stamina + spent.Mana > 0, PlayerError.NoPointsSpent);
        ItemShop.SpendOrBuy(player, GlassOfSecondThoughts);

        player.Section<Progress>().FreePoints += spent.Stamina + spent.Mana;
        Move(player, -spent.Stamina, -spent.Mana);
        (spent.Stamina, spent.Mana) = (0, 0);

        bool isTooCostly = Parties.Current(player).Cost > Parties.ManaLimit(player);
        if (isTooCostly)
            Parties.Arrange(player);
        reply["reStoreDeck"] = isTooCostly;
    }

    private static void Move(Player player, int stamina, int mana)
    {
        var vigour = player.Section<Vigour>();
        vigour.Stamina.MoveLimit(player.Now, Vigour.SecondsPerStamina, stamina);
        vigour.Mana.MoveLimit(player.Now, Vigour.SecondsPerMana, mana);
        // VIP adds a share of the limits.
        VipStanding.ApplyPrivileges(player);
    }
}
