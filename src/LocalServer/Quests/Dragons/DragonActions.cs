using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Quests.Dragons;

/// <summary>Runs against one dragon, until the first defeat.</summary>
public static class DragonActions
{
    private const string Mode = "dragon";
    private const int Idle = 0, InBattle = 1;

    /// <summary>Drawn once for each victory beyond the best run.</summary>
    private const string RecordLoot = "dragon.record";

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddTo(Player player, JsonObject worldMap)
    {
        if (!player.HasUnlocked(Feature.Dragons))
            return;
        var map = MapSite.Add(worldMap, "dragons", id: "1", name: "dragonnest.window.01", picture: "dragons");
        if (player.Section<DragonNest>().IsDone(player))
            MapSite.MarkDone(map);
    }

    [Action("DragonService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.Dragons);
        reply["dragons"] = Wire.List(Dragon.All.Select(dragon => Describe(request.Player, dragon)).ToList());
    }

    /// <summary>With "skip" all remaining battles are fought, and only the last one is sent.</summary>
    [Action("DragonService.battle")]
    public static void Fight(Request request, JsonObject reply)
    {
        var player = request.Player;
        var nest = player.Section<DragonNest>();
        int id = request.Int("dragon", least: 1);
        var dragon = Dragon.All.FirstOrDefault(dragon => nest.Of(dragon).BossId == id) ?? throw new Refusal(ErrorCode.NotThere);
        var lair = nest.Of(dragon);
        if (lair.Party == null)
            SetOut(request, dragon, lair);

        Outcome outcome;
        do
        {
            outcome = FightNext(player, dragon, lair);
            reply["battle"] = LastBattle.Keep(player, outcome);
        }
        while (outcome.Won && request.Flag("skip"));

        if (!outcome.Won)
            reply["rewards"] = EndRun(player, dragon, lair);
    }

    /// <summary>The first run of a day is free.</summary>
    private static int TicketsFor(Player player, Dragon dragon) => DailyTries.Used(player, dragon.Mode) == 0 ? 0 : dragon.Tickets;

    private static JsonObject Describe(Player player, Dragon dragon)
    {
        var lair = player.Section<DragonNest>().Of(dragon);

        // Whoever has moved to another realm has left the record behind.
        if (player.Turn.Find<Boss>(lair.BossId) is not { Mode: Mode } boss || boss.Finder != player.Uid || boss.Kind != dragon.Kind)
            lair.BossId = dragon.After(0).Release(player.Turn, Mode, player.Uid, seconds: 0).Id;
        return new JsonObject
        {
            ["bossId"] = dragon.Kind,
            ["cardId"] = dragon.Kind,
            ["battleId"] = lair.BossId,
            ["status"] = lair.Party == null ? Idle : InBattle,
            ["highCnt"] = lair.Best,
            ["total"] = Dragon.RunsADay,
            ["cnt"] = DailyTries.Used(player, dragon.Mode),
            ["ticketId"] = Dragon.Ticket,
            ["ticketCnt"] = TicketsFor(player, dragon),
        };
    }

    private static void SetOut(Request request, Dragon dragon, DragonNest.Lair lair)
    {
        var player = request.Player;
        int tickets = TicketsFor(player, dragon);
        DailyTries.Take(player, dragon.Mode, Dragon.RunsADay);
        if (tickets > 0)
            player.Pay(Goods.Item(Dragon.Ticket, tickets));
        (lair.Party, lair.Victories) = (Side.Of(player, Parties.Chosen(request)), 0);
    }

    private static Outcome FightNext(Player player, Dragon dragon, DragonNest.Lair lair)
    {
        var boss = dragon.After(lair.Victories);
        (boss.Id, boss.Finder, boss.Found) = (lair.BossId, player.Uid, player.Now);
        var outcome = boss.Fight(player, lair.Party!);

        // The counters stand above the battle, so they don't give its end away.
        outcome.Record["dragonInfo"] = new JsonObject { ["highCnt"] = Math.Max(lair.Best, lair.Victories), ["vsCnt"] = lair.Victories };
        if (outcome.Won)
        {
            lair.Victories++;
            player.Did(Deed.DragonBeaten);
        }

        return outcome;
    }

    private static JsonObject EndRun(Player player, Dragon dragon, DragonNest.Lair lair)
    {
        var hoard = player.GiveLoot(dragon.Hoard, lair.Victories);
        var extra = player.GiveLoot(RecordLoot, Math.Max(0, lair.Victories - lair.Best));
        (lair.Best, lair.Party) = (Math.Max(lair.Best, lair.Victories), null);
        return new JsonObject
        {
            ["dragon"] = RewardRecord.Entries(player.World, hoard),
            ["extraDragon"] = RewardRecord.Entries(player.World, extra),
        };
    }
}
