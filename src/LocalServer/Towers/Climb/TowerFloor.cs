using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.World;

namespace LocalServer.Towers.Climb;

/// <summary>A floor of the boss tower: a line of "floors.table", which explains the values.</summary>
public sealed record TowerFloor(int Id, FloorKind Kind, IReadOnlyList<Goods> Prize)
{
    public const int Token = 10037;
    public const int MostStars = 3;
    public const int SideEntriesADay = 2;

    private const double MonsterShare = 0.7, GuardShare = 0.65, KeeperLives = 1.3;
    private const int GoldPerFloor = 100;

    /// <summary>
    /// Above it, rewards grow half as fast: what lies there is climbed for its own sake. Only the prize for first passing a door goes on as
    /// before.
    /// </summary>
    private const int LastSteepFloor = 30;

    public static IReadOnlyList<TowerFloor> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Towers", "floors.table")).Select(Read)];

    /// <summary>Null for a chest.</summary>
    public FloorPlan? Plan { get; private init; }

    public int Strength { get; private init; }

    public int Monster { get; private init; }

    public int Captain { get; private init; }

    public int Keeper { get; private init; }

    /// <summary>The item that entering costs, or 0.</summary>
    public int Key { get; private init; }

    public string Mode => ModeOf(Id);

    private int Wealth => Math.Min(Id, (Id + LastSteepFloor) / 2);

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (var rooms in All.Where(floor => floor.Key > 0).GroupBy(floor => floor.Key, floor => (object)floor.Id))
            texts.Fill(FormattableString.Invariant($"bosstower.keyinfo.{rooms.Key}"), [.. rooms]);
    }

    /// <summary>Under which a floor's tries of the day are counted.</summary>
    public static string ModeOf(int id) => FormattableString.Invariant($"tower {id}");

    public static TowerFloor Of(int id) => All.FirstOrDefault(floor => floor.Id == id) ?? throw new Refusal(ErrorCode.NotThere);

    /// <summary>Endurance for opening or fighting what stands on a cell.</summary>
    public static int CostOf(Cell cell) => cell switch
    {
        Cell.Chest => 1,
        Cell.Monster or Cell.Guards => 3,
        Cell.Stairs => 5,
        _ => 0,
    };

    /// <summary>What reaching the stairs brings. A side room pays its prize each time, for it costs a key.</summary>
    public IReadOnlyList<Goods> RewardFor(bool isFirstTime) =>
        isFirstTime || Kind != FloorKind.Door ? Prize : [Gold(2), Goods.Item(Token, 2 + Wealth / 3)];

    public Goods Gold(int shares) => Goods.Gold(shares * Wealth * GoldPerFloor);

    /// <summary>The foe on a cell, unhurt. It is the same one whenever it is asked for.</summary>
    public Boss FoeOn(int cell, Request request)
    {
        switch (Plan!.Cells[cell])
        {
            case Cell.Stairs:
                return Boss.Of(Keeper, Id, Strength, KeeperLives);
            case Cell.Monster:
                return Boss.Of(Monster, Id, (int)(Strength * MonsterShare));
            default:
                var foe = Boss.Of(Captain, Id, Strength);
                var luck = request.Server.Luck("tower.guards", Id, cell);
                var party = PartyMaker.Recruit((int)(Strength * GuardShare), openSquads: Id < 4 ? 2 : 3, luck, foe.Clan, leader: Captain);
                foe.Guard = new Side(party) { Name = request.World.TextOf("bosstower.guards", request.Language) };
                return foe;
        }
    }

    private static TowerFloor Read(DataRow row)
    {
        var floor = new TowerFloor(row.Number("id"), row.Choice<FloorKind>("kind"), Goods.List(row["prize"]));
        return floor.Kind == FloorKind.Chest ? floor : floor with
        {
            Plan = new FloorPlan(floor.Id, row.Number("rows"), row.Number("columns"), row.Number("chests"), row.Number("foes")),
            Strength = row.Number("strength"),
            Monster = row.Number("monster"),
            Captain = row.Number("captain"),
            Keeper = row.Number("keeper"),
            Key = floor.Kind == FloorKind.Side ? row.Number("key") : 0,
        };
    }
}
