using LocalServer.Events;
using LocalServer.Home;
using LocalServer.World;

namespace LocalServer.MiniGames.Snow;

/// <summary>
/// The snowball fight: three throws up a column, then the monsters' turn. What falls pays at once, and the ranks are paid by
/// mail, so nothing is lost when the event ends in the middle of a board.
/// </summary>
public static class SnowActions
{
    private const int IconType = 5;
    private const int FreeSnowballs = 3;
    private const int HealthForSale = 50;
    private const int HealthPrice = 10;

    private const int PointsForMonster = 5;
    private const int PointsForHeap = 1;

    private static readonly string[] BoardsByType = ["snow.turn", "snow.points"];

    /// <summary>One background an edition: the client's own one, and a downloaded one.</summary>
    private static readonly string[] Backgrounds = ["", "snow_fight_dusk"];

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        texts.Fill("snowfight.rank.desc", PointsForMonster, PointsForHeap);
        foreach (var weapon in Enum.GetValues<SnowWeapon.Kind>())
            texts.Fill($"snowfight.weapon.{(int)weapon}", SnowWeapon.PowerOf(weapon));
    }

    [Action("SnowFightService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var player = request.Player;
        var fight = SnowFight.Of(player);
        if (player.IsFirstToday(SnowFight.Line))
            request.HandOut(Goods.Item(SnowFight.ReadyMade, FreeSnowballs), "snowfight.hint.daily");
        fight.TakeRest(player);
        fight.Arsenal.Refill(player);
        Describe(player, fight, reply);
    }

    /// <summary>A client that has missed the next board gets it again.</summary>
    [Action("SnowFightService.next")]
    public static void GoOn(Request request, JsonObject reply)
    {
        var fight = SnowFight.Of(request.Player);
        if (fight is { IsOver: false, Board.Things.Count: 0 })
            fight.GoOn(request.Player);
        fight.TakeRest(request.Player);
        Describe(request.Player, fight, reply);
    }

    /// <summary>Costs nothing if the player has come to rest while the client was asking them.</summary>
    [Action("SnowFightService.boughtHP")]
    public static void BuyHealth(Request request, JsonObject reply)
    {
        var player = request.Player;
        var fight = SnowFight.Of(player);
        if (!fight.TakeRest(player))
        {
            Refusal.Unless(fight.Health == 0, SnowError.StillStanding);
            player.Pay(Goods.Gems(HealthPrice));
            fight.Health = HealthForSale;
        }

        Describe(player, fight, reply);
    }

    [Action("SnowFightService.attack")]
    public static void Attack(Request request, JsonObject reply)
    {
        var player = request.Player;
        var fight = SnowFight.Of(player);
        int column = request.Int("bottomIndex", most: SnowBoard.Columns - 1);
        Refusal.Unless(fight.Health > 0, SnowError.KnockedOut);
        if (fight.Board.Things.Count == 0)
        {
            reply["finished"] = 1;
            return;
        }

        var round = new SnowRound(player, fight);
        foreach (var weapon in fight.Arsenal.Take(player, request.Json<int[]>("weapons"), request.Json<int[]>("buy")))
            round.Throw(weapon.Type, column);
        fight.Arsenal.Refill(player);
        round.Finish(reply);
        reply["weapons"] = Wire.List(fight.Arsenal.Weapons.Select(weapon => weapon.ToJson()));

        player.Did(Deed.GamePlayed, subject: IconType);
        int points = round.Fallen.Sum(thing => thing.IsMonster ? PointsForMonster : PointsForHeap);
        if (points > 0)
        {
            Board.Of(request, "snow.points").Add(player.Uid, points);
            Board.Of(request, "snow.turn").Raise(player.Uid, points);
        }
    }

    /// <summary>Brings all that the board holds, but no points.</summary>
    [Action("SnowFightService.clear")]
    public static void Clear(Request request, JsonObject reply)
    {
        var player = request.Player;
        var fight = SnowFight.Of(player);
        Refusal.Unless(fight.Board.Things.Count > 0, ErrorCode.NotThere);
        player.Pay(Goods.Item(SnowFight.Plough));

        var round = new SnowRound(player, fight);
        round.Plough();
        round.Finish(reply);
    }

    [Action("SnowFightService.getRankList")]
    public static void Rank(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.MiniGames);
        Board.Of(request, BoardsByType[request.Int("type", least: 1, most: BoardsByType.Length) - 1]).Describe(request.Player, reply);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => HomeIcons.AddWhileRunning(player, home, Feature.MiniGames, SnowFight.Line, IconType);

    /// <summary>Seven boards on, thanks to as many ploughs.</summary>
    [Moment("snowball.late")]
    public static void ReachLateBoard(Journey journey)
    {
        const int Boards = 7;
        journey.Attend(SnowFight.Line);
        journey.Do(player => player.Give(Goods.Item(SnowFight.Plough, Boards)));
        for (int board = 0; board < Boards; board++)
        {
            journey.Post("SnowFightService.clear");
            journey.Post("SnowFightService.next");
        }
    }

    private static void Describe(Player player, SnowFight fight, JsonObject reply)
    {
        int edition = (int)(Calendar.At(SnowFight.Line, player.Now).Edition % Backgrounds.Length);
        reply["level"] = fight.BoardNumber;
        reply["allFinished"] = fight.IsOver ? 1 : 0;
        reply["map"] = Wire.List(Enumerable.Range(0, SnowBoard.Cells).Select(fight.Board.Describe));
        reply["HP"] = new JsonObject
        {
            ["current"] = fight.Health, ["max"] = SnowFight.MostHealth, ["shield"] = fight.Shield,
            ["add"] = HealthForSale, ["addPrice"] = HealthPrice,
        };
        reply["weapons"] = Wire.List(fight.Arsenal.Weapons.Select(weapon => weapon.ToJson()));
        reply["usefulCards"] = Wire.List(SnowArsenal.CardsOf(player).Select(card => FormattableString.Invariant($"{card.Key}_{card.Value}")));
        reply["weaponItem"] = SnowFight.ReadyMade;
        reply["weaponPrice"] = 1;
        reply["clearItem"] = SnowFight.Plough;
        reply["eventCountDown"] = Calendar.At(SnowFight.Line, player.Now).Left(player.Now);
        reply["respawnCountDown"] = SnowFight.UntilRest(player.Now);
        reply["artsType"] = edition;
        reply["bg"] = Backgrounds[edition];
    }
}
