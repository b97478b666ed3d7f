using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Guild;
using LocalServer.GuildWar.Battlegrounds;
using LocalServer.MiniGames.Harvest;
using LocalServer.MiniGames.Snow;
using LocalServer.Pace;
using LocalServer.Pvp.Runs;
using LocalServer.Pvp.Teams;
using LocalServer.Quests.CityEvents;
using LocalServer.Quests.Mazes;
using LocalServer.Siege;
using LocalServer.Siege.Castles;
using LocalServer.Siege.Maps;
using LocalServer.Siege.Marches;
using LocalServer.Towers.Climb;
using LocalServer.Towers.WorldBosses;

namespace LocalServer.Tests.Pace;

/// <summary>A way to play one mode for a few minutes, which says whether it went well.</summary>
internal sealed record Mode(string Name, Feature Feature, Func<Beginner, Task<bool>> Play)
{
    public static IReadOnlyList<Mode> All { get; } =
    [
        new("guild", Feature.Guild, JoinGuild),
        new("daily chest", Feature.Events, OpenDailyChest),
        new("festival", Feature.Festivals, Celebrate),
        new("donation", Feature.Events, PutCardUp),
        new("boat", Feature.Events, FuseCards),
        new("forest", Feature.Events, Explore),
        new("hut", Feature.Events, Brew),
        new("back room", Feature.Events, Trade),
        new("city event", Feature.Events, WalkTheFair),
        new("zodiac", Feature.Events, BreakSeal),
        new("harvest", Feature.MiniGames, Harvest),
        new("slot machine", Feature.SlotMachine, async hero =>
            (await hero.Try("SlotMachineService.getLottery", ("cost", 100)))["SlotMachineRewards"] != null),
        new("snowball fight", Feature.MiniGames, ThrowSnowballs),
        new("bingo", Feature.MiniGames, CatchCard),
        new("scratch cards", Feature.MiniGames, Scratch),
        new("guess", Feature.MiniGames, async hero => Went(await hero.Try("GuessCardsService.enter"))
            && Went(await hero.Try("GuessCardsService.claim", ("target", 0)))),
        new("wheel", Feature.MiniGames, async hero => Went(await hero.Try("TurntableService.turntableInfo"))
            && Went(await hero.TryTrade("TurntableService.getWorldGems"))),
        new("arena", Feature.Arena, FightInArena),
        new("duel", Feature.Duels, Duel),
        new("maze", Feature.Maze, WalkMaze),
        new("dragons", Feature.Dragons, FightDragon),
        new("secret area", Feature.SecretArea, ExploreSecretArea),
        new("world boss", Feature.WorldBoss, HuntWorldBoss),
        new("raid", Feature.Raids, Raid),
        new("tower", Feature.Tower, ClimbTower),
        new("auction", Feature.Auction, Bid),
        new("league", Feature.Leagues, hero => FightInLeague(hero, isWheelWar: false)),
        new("wheel war", Feature.Wars, hero => FightInLeague(hero, isWheelWar: true)),
        new("graded arena", Feature.Leagues, FightInGradedArena),
        new("random arena", Feature.Leagues, FightInRandomArena),
        new("three against three", Feature.Leagues, FightInTeam),
        new("battleground", Feature.Wars, FightOnBattleground),
        new("building war", Feature.Wars, StormBuildings),
        new("class", Feature.Classes, async hero => Went(await hero.Try("UserClassService.switchToClass", ("classId", 1)))),
        new("siege", Feature.Siege, Besiege),
        new("equipment", Feature.Equipment, PutOnEquipment),
    ];

    private static bool Went(JsonObject reply) => (bool)reply["success"]!;

    private static bool Won(JsonNode? reply) => (string?)reply?["winner"] == "self";

    private static async Task<bool> OpenDailyChest(Beginner hero)
    {
        var calendar = await hero.Do("DailyChestService.getInfo");
        return (int)calendar["toFree"]! == 0 && Went(await hero.Try("DailyChestService.claim", ("testOffset", calendar["todayId"]!)));
    }

    private static async Task<bool> Celebrate(Beginner hero)
    {
        bool hasWon = false;
        foreach (var pumpkin in (await hero.Try("HalloweenEventService.getAvailable"))["list"]?.AsArray() ?? [])
            hasWon |= Went(await hero.Try("HalloweenEventService.claim", ("pumpkinId", pumpkin!["id"]!), ("pumpkinVersion", 0)));
        var board = await hero.Try("FestivalGameService.getGameInfo", ("gameId", 2));
        for (int tile = 1; Went(board) && tile <= 3 && hero.Now.Section<Backpack>()[10176] > 0; tile++)
            hasWon |= (await hero.Do("FestivalGameService.playGame", ("gameId", 2), ("select", tile)))["card"] != null;
        return hasWon;
    }

    private static async Task<bool> PutCardUp(Beginner hero)
    {
        var offers = await hero.Try("DonateCardsService.getCardInfo");
        if (!Went(offers))
            return false;
        var cheapest = offers["donateCards"]!.AsArray().MinBy(offer => (int)offer!["gems"]!)!;
        int card = (int)cheapest["cardId"]!;
        await hero.Try("DonateCardsService.start", ("cardId", card), ("pos", 0));

        // What the player can't give, the neighbours may.
        bool hasGiven = false;
        while (hero.Now.Has(Goods.Gems((int)cheapest["gems"]!)) && Went(await hero.Try("DonateCardsService.donate", ("cardId", card))))
        {
            hasGiven = true;
            if (Went(await hero.Try("DonateCardsService.claim", ("cardId", card))))
                break;
        }

        return hasGiven;
    }

    private static async Task<bool> FuseCards(Beginner hero)
    {
        var spare = hero.Spare(card => card.Data.Star == 1).Take(6).Select(card => card.Gid).ToList();
        if (spare.Count < 6 || !Went(await hero.Try("CardService.fuseCards", ("star", 2), ("gids", string.Join(',', spare)))))
            return false;
        hero.Pass(60);
        return Went(await hero.Do("CardService.getFuseCard", ("star", 2)));
    }

    private static async Task<bool> Explore(Beginner hero)
    {
        bool isBack = Went(await hero.Try("ForestCollectService.claimReward", ("forestType", "forestOne")));
        await hero.Try("ForestCollectService.editParty", ("deck", string.Join(',', Parties.Current(hero.Now).Gids)));
        await hero.Try("ForestCollectService.setCollectInfo", ("forestType", "forestOne"));
        return isBack;
    }

    private static async Task<bool> Brew(Beginner hero)
    {
        bool hasBrewed = false;
        foreach (int recipe in new[] { 3, 1, 2, 4 })
            hasBrewed |= Went(await hero.Try("MagicCabinService.magicCabinItem", ("magicCabinId", recipe)));
        return hasBrewed;
    }

    private static async Task<bool> Trade(Beginner hero)
    {
        bool hasBought = false;
        foreach (var offer in (await hero.Do("PirateboatService.getPirateInfo"))["items"]!.AsArray())
        {
            if ((int)offer!["golds"]! is > 0 and int gold && hero.Now.Has(Goods.Gold(gold + Errands.SavedGold)))
                hasBought |= Went(await hero.Do("PirateboatService.buy", ("id", offer["id"]!)));
        }

        return hasBought;
    }

    private static async Task<bool> WalkTheFair(Beginner hero)
    {
        if (CityEvent.Running(hero.Now)?.Id is not { } id)
            return false;
        (string, object) area = ("id", id + "_0");
        int score = 0;
        for (int step = 0; step < 20 && await hero.Has(PlayerValue.Stamina, CityEventArea.All[0].Cost); step++)
        {
            var walk = await hero.Do("CityEventService.move", area);
            score = (int?)walk["extraCityEventMove"]?["score"] ?? score;
            if (walk["drop"]?["bossList"]?[0] is { } boss && await hero.Has(PlayerValue.Mana, Boss.MostMana))
                await hero.Do("PVEService.battle", ("battleId", boss["battleId"]!));
        }

        return score >= Grade.Above(0).Score;
    }

    private static async Task<bool> BreakSeal(Beginner hero)
    {
        const int ready = 1;
        foreach (var sign in (await hero.Do("CardService.getZodiac"))["zod"]!.AsArray())
        {
            foreach (var star in sign!["star"]!.AsArray().Where(star => (int)star!["status"]! == ready))
            {
                var seal = await hero.Do("CardService.getZodiacStar", ("zod", sign["id"]!), ("star", star!["id"]!));
                if ((await hero.Do("PVEService.battle", ("battleId", seal["boss"]!)))["rewards"] != null)
                    return true;
            }
        }

        return false;
    }

    private static async Task<bool> Harvest(Beginner hero)
    {
        var home = new JsonObject();
        HarvestActions.AddTo(hero.Now, home);
        var game = ("gameId", (object)(int)home["miniGame"]!["id"]!);
        await hero.Try("MiniGameService.getMiniGame", game);
        return hero.Now.Section<Backpack>()[12] > 1
            && Went(await hero.Try("MiniGameService.playMiniGame", game, ("position", 1), ("batch", 0)))
            && Went(await hero.Do("MiniGameService.keepReward", game));
    }

    private static async Task<bool> ThrowSnowballs(Beginner hero)
    {
        var shown = await hero.Try("SnowFightService.enter");
        for (int turn = 0; Went(shown) && turn < 12; turn++)
        {
            var held = shown["usefulCards"]!.AsArray().Select(card => ((string)card!).Split('_')[0]).ToHashSet();

            // Bottled snowballs stand in where cards are missing.
            int bottles = hero.Now.Section<Backpack>()[SnowFight.ReadyMade];
            var weapons = shown["weapons"]!.AsArray()
                .Select(weapon => (Id: (int)weapon!["id"]!, IsHeld: weapon["cards"]!.AsArray().All(card => held.Contains($"{card}"))))
                .Where(weapon => weapon.IsHeld || bottles-- > 0)
                .Take(3)
                .ToList();
            string
                own = string.Join(',', weapons.Select(weapon => weapon.IsHeld ? weapon.Id : 0)),
                bought = string.Join(',', weapons.Select(weapon => weapon.IsHeld ? 0 : weapon.Id));
            var round = await hero.Try("SnowFightService.attack", ("bottomIndex", turn % 4), ("weapons", $"[{own}]"), ("buy", $"[{bought}]"));
            if (!Went(round))
                return turn > 3;
            shown = await hero.Do("SnowFightService.enter");
        }

        return Went(shown);
    }

    private static async Task<bool> CatchCard(Beginner hero)
    {
        var board = await hero.Try("CardsBingoService.getCards");
        if (!Went(board))
            return false;
        var fitting = (await hero.Do("CardsBingoService.getCaptureInfo"))["captureCards"]!.AsArray();
        var cells = board["map"]!.AsArray();
        return fitting.FirstOrDefault() is { } card
            && Went(await hero.Try(
                "CardsBingoService.capture",
                ("pos", cells.Index().First(cell => (int)cell.Item!["id"]! == (int)card["id"]!).Index), ("gid", card["gid"]!)));
    }

    private static async Task<bool> Scratch(Beginner hero)
    {
        if (!Went(await hero.Try("ScratchCardsService.getInfo")))
            return false;
        for (int cell = 0; hero.Now.Section<Backpack>()[10191] > 0 && cell < 30; cell++)
            await hero.Try("ScratchCardsService.scratch", ("target", cell));
        return true;
    }

    private static async Task<bool> FightInArena(Beginner hero)
    {
        int wins = 0;
        var list = await hero.Do("ArenaService.getBigArena");
        (string, object) big = ("bigArena", list["bigArenaId"]!), small = ("childArena", list["children"]![0]!["childId"]!);
        for (int battle = 0; battle < 5; battle++)
        {
            var rivals = (await hero.Do("ArenaService.enterSmallArena", big, small))["rivals"]!.AsArray();
            if (rivals.FirstOrDefault(rival => (int)rival!["status"]! == 0) is not { } rival)
                break;
            var fight = await hero.Try("ArenaService.battle", big, small, ("rival", rival["uid"]!), ("deckId", -1));
            wins += Won(fight) ? 1 : 0;
        }

        return wins > 1;
    }

    private static async Task<bool> Duel(Beginner hero)
    {
        var knights = (await hero.Do("DuelService.duelList")).Where(entry => entry.Value is JsonArray)
            .SelectMany(entry => entry.Value!.AsArray()).ToList();
        (string, object) deck = ("deckInfoStr", $"[{string.Join(',', Parties.Current(hero.Now).Gids.Select(gid => Math.Max(0, gid)))}]");
        int thrown = 0;
        foreach (var knight in knights)
        {
            if (thrown < 3 && Went(await hero.Try("DuelService.challenge", ("rival", knight!["uid"]!), ("gems", 0), ("gold", 1000), deck)))
                thrown++;
            else if (thrown == 3)
                break;
        }

        return hero.Now.Tally(Deed.DuelWon) > 0;
    }

    private static async Task<bool> WalkMaze(Beginner hero)
    {
        foreach (var kind in MazeKind.All.Where(kind => kind.Strength < Parties.Current(hero.Now).Strength))
        {
            for (int entry = 0; entry < kind.EntriesADay; entry++)
            {
                var room = (await hero.Do("MazeService.init"))["room"]?.AsObject() ?? await hero.Try("MazeService.enter", ("type", kind.Type));
                while (room["available"] is JsonArray { Count: > 0 } doors)
                {
                    room = await hero.Try("MazeService.move", ("direct", doors[0]!));
                    if (room["drop"]?["bossList"]?[0] is { } boss && await hero.Has(PlayerValue.Mana, Boss.MostMana))
                        await hero.Do("PVEService.battle", ("battleId", boss["battleId"]!));
                }
            }
        }

        return hero.Now.Tally(Deed.MazeFinished, DeedSpan.Day) > 0;
    }

    private static async Task<bool> FightDragon(Beginner hero)
    {
        var dragon = (await hero.Do("DragonService.enter"))["dragons"]![0]!;
        int best = 0;
        while (await hero.Try("DragonService.battle", ("dragon", dragon["battleId"]!), ("skip", "True")) is var run && Went(run))
            best = Math.Max(best, (int)run["battle"]!["dragonInfo"]!["vsCnt"]!);
        return best > 0;
    }

    private static async Task<bool> ExploreSecretArea(Beginner hero)
    {
        int guards = 0;
        while (await hero.Try("MysteriesService.enter") is var board && Went(board))
        {
            foreach (var thing in board["grids"]!.AsArray())
            {
                if ((int)thing!["rivalUid"]! == 0)
                {
                    await hero.Try("MysteriesService.openTreasure");
                    continue;
                }

                JsonObject fight;
                do
                    fight = await hero.Try("MysteriesService.battle");
                while (Went(fight) && !Won(fight));
                if (!Went(fight))
                    break;
                guards++;
            }

            await hero.Do("MysteriesService.drawAllRewards");
        }

        return guards > 0;
    }

    private static async Task<bool> HuntWorldBoss(Beginner hero)
    {
        var bosses = await hero.Try("WorldBossService.getBosses");
        if (!Went(bosses))
            return false;
        JsonNode? found = null;
        for (int step = 0; step < 12 && found == null && await hero.Has(PlayerValue.Stamina, HuntingGround.All[0].Cost); step++)
        {
            var walk = await hero.Try("WorldBossService.move", ("id", "9_1"));
            if (!Went(walk))
                break;
            found = walk["drop"]?["bossList"]?[0];
        }

        int boss = (int?)found?["battleId"] ?? (int?)bosses["worldReleased"]!.AsArray().LastOrDefault()?["battleId"] ?? 0;
        if (found != null)
            await hero.Do("WorldBossService.release", ("battleId", boss), ("isWorld", 1));
        bool hasFought = boss != 0 && Went(await hero.Try("WorldBossService.battle", ("battleId", boss), ("deckId", -1)));
        if (await hero.Try("WorldBossService.challengeAbyssBoss", ("bossId", HuntingGround.All[0].Number)) is var abyss && Went(abyss))
            await hero.Try("WorldBossService.battle", ("battleId", abyss["battleId"]!), ("deckId", -1));
        await hero.Try("WorldBossService.claimAllRewards");
        return hasFought;
    }

    private static async Task<bool> JoinGuild(Beginner hero)
    {
        if (Guilds.Of(hero.Now) == null)
        {
            var guilds =
                (await hero.Do("GuildService.lookupGuild", ("prefix", ""), ("page", 0), ("count", 20), ("searchType", 4)))["guilds"]!.AsArray();
            foreach (var guild in guilds)
            {
                if (Went(await hero.Try("GuildService.join", ("guildId", guild!["id"]!))) && Guilds.Of(hero.Now) != null)
                    break;
            }
        }

        return Guilds.Of(hero.Now) != null;
    }

    private static async Task<bool> Raid(Beginner hero)
    {
        if (Guilds.Of(hero.Now) == null)
            return false;
        (string, object) map = ("id", "raid");
        await hero.Do("GuildService.getGuildBoss", map);
        hero.Pass(60);
        var raid = (await hero.Do("GuildService.getGuildBoss", map))["bosses"]!.AsArray().FirstOrDefault(row => (int)row!["status"]! == 1);
        if (raid == null)
            return false;
        var fight = await hero.Try("GuildService.battle", ("battleId", raid["battleId"]!), ("childId", 1), ("continue", 0));
        return Went(fight);
    }

    private static async Task<bool> ClimbTower(Beginner hero)
    {
        var open = (await hero.Do("TowerService.getTower"))["floors"]!.AsArray()
            .Where(floor => (int)floor!["locked"]! == 0)
            .Select(floor => TowerFloor.Of((int)floor!["floorId"]!))
            .ToLookup(floor => floor.Kind);
        foreach (var chest in open[FloorKind.Chest])
            await hero.Try("TowerService.claim", ("floorId", chest.Id));
        bool hasClimbed = await ClimbFloor(hero, open[FloorKind.Door].Last());
        foreach (var side in open[FloorKind.Side].GroupBy(room => room.Key).Select(rooms => rooms.Last())
            .Where(room => hero.Now.Section<Backpack>()[room.Key] > 0))
            await ClimbFloor(hero, side);
        return hasClimbed;
    }

    private static async Task<bool> ClimbFloor(Beginner hero, TowerFloor floor)
    {
        (string, object) floorId = ("floorId", floor.Id);
        await hero.Try("TowerService.enter", floorId);
        var plan = floor.Plan!;
        for (int turn = 0; turn < 40; turn++)
        {
            var climb = hero.Now.Section<TowerClimb>();
            var ways = plan.Distances(climb.Cell, cell => plan.Cells[cell] == Cell.Free || (climb.Done.Contains(cell) && cell != plan.Stairs));
            var (to, target) = ways.Keys.SelectMany(plan.Beside, (cell, other) => (cell, other))
                .Where(pair => pair.other == plan.Stairs || (TowerFloor.CostOf(plan.Cells[pair.other]) > 0 && !climb.Done.Contains(pair.other)))
                .MinBy(pair => (pair.other == plan.Stairs, ways[pair.cell]));
            var reply = await hero.Try(
                "TowerService.interact", floorId, ("from", climb.Cell), ("to", to),
                ("target", target), ("count", ways[to]), ("endurance", climb.EnduranceAt(hero.Now.Now) - ways[to]));
            if (!Went(reply))
                return false;
            if ((int)reply["type"]! == 2)
                return Went(await hero.Do("TowerService.exitFloor", floorId));
            if (plan.Cells[target] != Cell.Chest && !Went(await hero.Try("TowerService.battle", floorId, ("target", target), ("deckId", -1))))
                return false;
        }

        return false;
    }

    private static async Task<bool> Bid(Beginner hero)
    {
        var auction = await hero.Try("AuctionService.getAuction");
        return Went(auction) && Went(await hero.Try("AuctionService.bid", ("id", auction["cards"]!.AsArray().Last()!["id"]!), ("gems", 50)));
    }

    private static async Task<bool> FightInLeague(Beginner hero, bool isWheelWar)
    {
        var leagues = (await hero.Do("ArenaService.getTournamentArena"))["leagues"]!.AsArray();
        (string, object) league = ("arenaId", leagues.First(row => (int?)row!["roundsAtk"] == (isWheelWar ? 1 : 0))!["id"]!);
        await hero.Try("ArenaService.enrollParty", league);
        int wins = 0;
        for (int battle = 0; battle < 3; battle++)
        {
            var field = await hero.Do("ArenaService.enterTournamentArena", league);
            if (field["rivals"]?[0] is { } rival)
                wins += Won(await hero.Try("ArenaService.battleTournamentArena", league, ("rival", rival["uid"]!))) ? 1 : 0;
        }

        return wins > 0;
    }

    /// <summary>There is one free seal a day for both kinds of run, so they take turns.</summary>
    private static bool DraftsToday(Beginner hero) => hero.Time.Day % 2 == 0;

    private static async Task<bool> FightInGradedArena(Beginner hero)
    {
        if (DraftsToday(hero))
            return false;
        var field = await hero.Try("GradeArenaService.enroll", ("useGems", 0));
        int wins = 0;
        while (Went(field) && (bool)field["enroll"]! && (int)field["battlefield"]!["lose"]! < 3)
        {
            wins += Won(await hero.Try("GradeArenaService.battle", ("rival", field["battlefield"]!["rivals"]![0]!["uid"]!))) ? 1 : 0;
            field = await hero.Do("GradeArenaService.enter");
        }

        return wins > 1;
    }

    private static async Task<bool> FightInRandomArena(Beginner hero)
    {
        if (!DraftsToday(hero))
            return false;
        var field = await hero.Try("RandomArenaService.enroll", ("useGems", 0));
        while (Went(field) && field["cards"] == null && field["battlefield"] == null)
            field = await hero.Do(
                "RandomArenaService.choose", ("type", field["status"]!), ("targetId", field["candidates"]?[0] ?? field["options"]![0]!["id"]!));
        if (!Went(field))
            return false;
        field = await hero.Do("RandomArenaService.editParty", ("deck", string.Join(',', field["deck"]!.AsArray())));
        int wins = 0;
        while (field["battlefield"] is { } run && (int)run["lose"]! < RunMode.LoseLimit && (int)run["win"]! < RunMode.Random.WinLimit)
        {
            wins += Won(await hero.Try("RandomArenaService.battle", ("rival", run["rivals"]![0]!["uid"]!))) ? 1 : 0;
            field = await hero.Do("RandomArenaService.enter");
        }

        return wins > 1;
    }

    private static async Task<bool> FightInTeam(Beginner hero)
    {
        (string, object) league = ("arenaId", TeamLeague.Id);
        if (!Went(await hero.Try("ArenaService.enterTournamentArena", league)))
            return false;
        await hero.Try("ArenaService.enrollParty", league);
        int wins = 0;
        for (int battle = 0; battle < TeamBattles.MostBattles; battle++)
        {
            var field = await hero.Try("ArenaService.enterTournamentArena", league);
            if (field["rivals"]?[0] is { } rival)
                wins += Won(await hero.Try("ArenaService.battleTournamentArena", league, ("rival", rival["uid"]!))) ? 1 : 0;
        }

        return wins > 0;
    }

    private static async Task<bool> FightOnBattleground(Beginner hero)
    {
        if (!Went(await hero.Try("GuildBaseService.getWarGuildBaseInfo", ("CompletedData", 1))))
            return false;
        var enemy = Attendance.Of(hero.Now).Enemy;
        foreach (var rival in enemy.Members.Where(member => member.Life > 0 && enemy.IsExposed(enemy.At(member.Post.Building)))
            .OrderBy(member => member.Face.Strength))
        {
            if (Won(await hero.Try("GVGService.battle", ("rival", rival.Face.Uid), ("deckId", -1))))
                return true;
        }

        var undefended = enemy.Strongholds.Find(building => building.Life > 0 && enemy.IsExposed(building) && enemy.DefenderOf(building) == null);
        return undefended != null && Went(await hero.Try("GVGService.battleBuild", ("rivalBuildId", undefended.Building.Index)));
    }

    private static async Task<bool> StormBuildings(Beginner hero)
    {
        var war = await hero.Try("GVGService.getTarBuildingInfo");
        foreach (var building in war["buildings"]?.AsArray() ?? [])
        {
            (string, object) target = ("tarBuilding", building!["id"]!), against = ("buildingId", building["id"]!);
            var entry = await hero.Try("GVGService.enterBuilding", target);
            if (!Went(entry))
                continue;
            for (int steps = (int)entry["totalStep"]!; steps > 0; steps--)
            {
                var step = await hero.Try("GVGService.move", target);
                if (Went(step) && (int)step["bIndex"]! >= 0)
                    return Won((await hero.Try("GVGService.battle", against))["battle"]);
            }
        }

        return false;
    }

    /// <summary>Marches to the nearest castle of another clan, as far as it is at peace, and attacks its gate.</summary>
    private static async Task<bool> Besiege(Beginner hero)
    {
        for (int steps = 0; steps < 20 && await hero.Has(PlayerValue.Stamina, MarchActions.Stamina); steps++)
        {
            var now = hero.Now;
            var march = March.Of(now);
            var castles = SiegeSeason.Of(now.Turn).Castles.Where(castle => castle.Status == CastleStatus.Peace && !castle.IsOfClanOf(now))
                .Select(castle => castle.Id).ToList();
            if (castles.Exists(march.IsAt))
                break;
            int to = march.From != march.To
                ? march.To
                : SiegeMap.Roads.Select(road => road.From.Id == march.From ? road.To : road.To.Id == march.From ? road.From : null)
                .OfType<CastleSite>().Where(site => !site.IsGate).MaxBy(site => (castles.Contains(site.Id), site.Id != march.Destination))!.Id;
            var step = await hero.Do(
                "CastleService.move", ("from", march.From), ("to", to), ("destination", to), ("totalMovedSteps", 0), ("totalStepsToDest", 8));
            if (step["rivalCastle"] != null && await hero.Has(PlayerValue.Mana, SiegeBattles.Mana))
                await hero.Do("CastleService.encounterBattle", ("deckId", -1));
        }

        (string, object) castle = ("castleId", March.Of(hero.Now).From);
        await hero.Try("CastleService.declareWar", castle);
        hero.Pass(Castle.SecondsOf(CastleStatus.Prepare));
        int wins = 0;
        for (int battle = 0; battle < 3; battle++)
            wins += Won(
                (await hero.Try("CastleService.castleBattle0", castle, ("defenseType", 2), ("difficulty", 1), ("deckId", -1)))["battle"]) ? 1 : 0;
        return wins > 0;
    }

    private static async Task<bool> PutOnEquipment(Beginner hero)
    {
        await hero.Do("EquipmentService.getEquips");
        var piece = hero.Now.Section<LocalServer.Inventory.Armoury>().Pieces[0];
        int nails = Math.Min(hero.Now.Section<Backpack>()[10080], piece.DataIn(hero.Now.World).CommonMaterialFor(piece.Level) - piece.CommonProgress);
        return nails > 0
            && Went(await hero.Try("EquipmentService.upgradeEquip", ("gid", piece.Gid), ("deltaCommonProgress", nails), ("deltaRareProgress", 0)));
    }
}
