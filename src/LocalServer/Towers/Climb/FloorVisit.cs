using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Towers.Climb;

/// <summary>A player inside the floor that a request names.</summary>
internal sealed class FloorVisit
{
    /// <summary>The client's types of interaction.</summary>
    private const int AtEntrance = 1, AtStairs = 2, AtBoss = 3, AtChest = 4, AtParty = 5;

    /// <summary>The limit of endurance grows by this when a floor is first left with all its stars.</summary>
    private const int EnduranceForAllStars = 2;

    private readonly Request request;
    private readonly Player player;
    private readonly TowerClimb climb;
    private readonly TowerFloor floor;
    private readonly FloorPlan plan;

    public FloorVisit(Request request)
    {
        (this.request, player) = (request, request.Player);
        climb = player.Section<TowerClimb>();
        floor = TowerFloor.Of(request.Int("floorId"));
        Refusal.Unless(climb.Floor == floor.Id && floor.Plan != null, TowerError.NotInside);
        plan = floor.Plan;
    }

    private (int Done, int All) Chests => Count(Cell.Chest);

    private (int Done, int All) Foes => Count(Cell.Monster, Cell.Guards);

    /// <summary>
    /// Only the ends of a walk and its length are known, so there must be a way of that length. It may have taken hours, in
    /// which points grew back and were spent again: the client's count is believed as far as that is possible.
    /// </summary>
    public void Walk(int from, int to, int steps, int claimedEndurance)
    {
        bool isThere = plan.Distances(climb.Cell, IsFree).TryGetValue(to, out int shortest);
        Refusal.Unless(from == climb.Cell && isThere && steps >= shortest && (steps - shortest) % 2 == 0, TowerError.NoWay);

        int present = climb.EnduranceAt(player.Now);
        long most = climb.Endurance.Value + Math.Max(0, player.Now - climb.Endurance.Since) / TowerClimb.SecondsPerEndurance - steps;
        Refusal.Unless(most >= 0, TowerError.OutOfBreath);
        Spend(present - Math.Clamp(claimedEndurance, Math.Max(0, present - steps), (int)Math.Min(present, most)));
        climb.Cell = to;
        if (steps > 0)
            player.Did(Deed.TowerStepTaken, steps);
    }

    public void Touch(int target, JsonObject reply)
    {
        RequireBeside(target);
        switch (plan.Cells[target], climb.Done.Contains(target))
        {
            case (Cell.Entrance, _):
                reply["type"] = AtEntrance;
                request.Hint("bosstower.entrance");
                break;
            case (Cell.Stairs, true):
                reply["type"] = AtStairs;
                break;
            case (Cell.Chest, false):
                Spend(TowerFloor.CostOf(Cell.Chest));
                reply["type"] = AtChest;
                reply["rewards"] = Clear(target, "tower.chest");
                break;
            default:
                reply["type"] = FoeOn(target).Guard == null ? AtBoss : AtParty;
                break;
        }
    }

    /// <summary>The foe on a cell beside the player, who must have the breath to fight it.</summary>
    public Boss FoeOn(int target)
    {
        RequireBeside(target);
        Refusal.Unless(plan.Cells[target] is Cell.Monster or Cell.Guards or Cell.Stairs && !climb.Done.Contains(target), ErrorCode.NotThere);
        Refusal.Unless(climb.EnduranceAt(player.Now) >= TowerFloor.CostOf(plan.Cells[target]), TowerError.OutOfBreath);
        var foe = floor.FoeOn(target, request);
        foe.Health = climb.Wounded.GetValueOrDefault(target, foe.Health);
        return foe;
    }

    public void Fight(int target, JsonObject reply)
    {
        var foe = FoeOn(target);
        Spend(TowerFloor.CostOf(plan.Cells[target]));
        var outcome = foe.Fight(player, Side.Of(player, Parties.Chosen(request)));
        climb.Wounded[target] = foe.Health;
        reply["battle"] = LastBattle.Keep(player, outcome);
        if (foe.Guard != null)
            (reply["winner"], reply["rivalName"]) = (outcome.Record["winner"]!.DeepClone(), foe.Guard.Name);

        var standing = new JsonObject { ["floorId"] = floor.Id };
        if (outcome.Won)
            standing["rewards"] = Clear(target, target == plan.Stairs ? "tower.keeper" : "tower.foe");
        else if (foe.Guard != null)
            request.Hint("battle.lost");
        Describe(standing);
        reply["bossTowerMapInfo"] = standing;
    }

    public void Leave(JsonObject reply)
    {
        Refusal.Unless(climb.Done.Contains(plan.Stairs), TowerError.KeeperStands);
        RequireBeside(plan.Stairs);
        int stars = 1 + (Chests.Done == Chests.All ? 1 : 0) + (Foes.Done == Foes.All ? 1 : 0);
        int best = climb.Stars.GetValueOrDefault(floor.Id);
        int growth = stars == TowerFloor.MostStars && best < stars ? EnduranceForAllStars : 0;
        var locked = TowerFloor.All.Where(other => !climb.IsOpen(other)).ToList();
        var reward = floor.RewardFor(isFirstTime: best == 0);

        player.Give([.. reward]);
        climb.Stars[floor.Id] = Math.Max(best, stars);
        climb.Endurance.MoveLimit(player.Now, TowerClimb.SecondsPerEndurance, growth);
        reply["floorId"] = floor.Id;
        reply["star"] = stars;
        reply["rewards"] = RewardRecord.Entries(player.World, reward);
        reply["nextRewards"] = RewardRecord.Entries(player.World, floor.RewardFor(isFirstTime: false));
        reply["state"] = State();
        reply["maxEnduranceAdd"] = growth;
        reply["unlock"] = Wire.List(locked.Where(climb.IsOpen).Select(other => other.Id));
        reply["next"] = TowerFloor.All.Last(other => other.Kind == FloorKind.Door && climb.IsOpen(other)).Id;
        reply["starCount"] = climb.StarCount;
        climb.Leave();

        // Home's button leads to the first floor only.
        if (best == 0 && floor == TowerFloor.All[0])
            request.Hint("bosstower.higher");
    }

    public void Describe(JsonObject record)
    {
        record["playerIndex"] = climb.Cell;
        record["state"] = State();
        record["indexState"] = Wire.List(climb.Done.Select(cell => new JsonObject { ["index"] = cell, ["state"] = 1 }));
    }

    private JsonObject State()
    {
        var state = climb.Describe(player);
        (state["treasureNum"], state["treasureNumMax"]) = (Chests.Done, Chests.All);
        (state["bossNum"], state["bossNumMax"]) = (Foes.Done, Foes.All);
        return state;
    }

    private (int Done, int All) Count(params Cell[] kinds) =>
        (climb.Done.Count(cell => kinds.Contains(plan.Cells[cell])), plan.Cells.Count(kinds.Contains));

    private bool IsFree(int cell) => plan.Cells[cell] == Cell.Free || (climb.Done.Contains(cell) && cell != plan.Stairs);

    private void RequireBeside(int target) => Refusal.Unless(plan.Beside(climb.Cell).Contains(target), TowerError.NoWay);

    private void Spend(int endurance)
    {
        Refusal.Unless(climb.EnduranceAt(player.Now) >= endurance, TowerError.OutOfBreath);
        climb.Endurance.Change(player.Now, TowerClimb.SecondsPerEndurance, -endurance);
    }

    private JsonArray Clear(int cell, string loot)
    {
        climb.Done.Add(cell);
        var won = Goods.Sum([floor.Gold(1), .. Loot.Roll(loot, player.Random)]);
        player.Give(won);
        return RewardRecord.Entries(player.World, won);
    }
}
