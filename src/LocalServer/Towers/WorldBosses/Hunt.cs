using LocalServer.Battle;
using LocalServer.Guild;

namespace LocalServer.Towers.WorldBosses;

/// <summary>What the realm knows of a world boss beyond its <see cref="Boss"/> record, under the same id. Both go when the event ends.</summary>
public sealed class Hunt
{
    public const string Mode = "world", Event = "worldBoss";
    public const string ChestBoard = "worldboss.chests", BlowBoard = "worldboss.blows", GuildBoard = "worldboss.guilds";
    public const int Seal = 10042;

    private const string Ending = "worldboss.end", Tidying = "worldboss.tidy";
    private const int StaysSeconds = 2 * Calendar.Hour;
    private const int LowestCode = 100_000, HighestCode = 999_999;
    private const int GoldPerChestAndLevel = 60, AbyssChests = 3;

    /// <summary>A boss that takes this many battles is more than its finder's mana can pay for at once.</summary>
    private const double Lives = 8, AbyssLives = 2;

    public int Id { get; set; }

    /// <summary>The number that others search for. It can't be guessed from the id, for whoever knows it may join.</summary>
    public int Code { get; set; }

    /// <summary>The guild that it was released to, or 0.</summary>
    public int GuildId { get; set; }

    public bool IsPublic { get; set; }

    /// <summary>Called up with seals, for its finder alone.</summary>
    public bool IsFromAbyss { get; set; }

    public Dictionary<int, int> Battles { get; set; } = [];

    /// <summary>By uid, from the end of the fight until they are claimed.</summary>
    public Dictionary<int, int> Chests { get; set; } = [];

    public static Hunt Begin(Player finder, HuntingGround ground, bool isFromAbyss = false)
    {
        var turn = finder.Turn;
        var period = Calendar.Running(Event, turn.Now);
        var boss = ground.BossOf(isFromAbyss ? AbyssLives : Lives).Release(turn, Mode, finder.Uid, Math.Min(StaysSeconds, period.Left(turn.Now)));
        var taken = turn.Records<Hunt>().Select(hunt => hunt.Code).ToHashSet();
        int code;
        do
            code = turn.Random.Next(LowestCode, HighestCode + 1);
        while (taken.Contains(code));

        turn.Agenda.Plan(boss.Ends, Ending, boss.Id);
        turn.Agenda.Plan(period.End + 1, Tidying, boss.Id);
        return turn.Keep(boss.Id, new Hunt { Id = boss.Id, Code = code, IsFromAbyss = isFromAbyss });
    }

    public Boss BossIn(Turn turn) => turn.Find<Boss>(Id)!;

    /// <summary>What was released stays so.</summary>
    public void Release(Player finder, bool toGuild, bool toWorld)
    {
        var boss = BossIn(finder.Turn);
        Refusal.Unless(boss.Finder == finder.Uid && !IsFromAbyss && boss.IsHere(finder.Now) && (toGuild || toWorld), HuntError.CannotRelease);
        if (toGuild && GuildId == 0)
            GuildId = Guilds.Require(finder).Id;
        if (toWorld)
            (IsPublic, boss.Guests) = (true, null);
        Hunters.Call(finder.Turn, this);
    }

    /// <summary>Lets a player join who has seen it in the guild's list or knows its number.</summary>
    public void Admit(Player player)
    {
        var boss = BossIn(player.Turn);
        if (!boss.Admits(player.Uid))
            boss.Guests!.Add(player.Uid);
    }

    /// <summary>Counts a battle whose damage the boss has taken.</summary>
    public void Book(Turn turn, int uid)
    {
        Battles[uid] = Battles.GetValueOrDefault(uid) + 1;
        if (!BossIn(turn).IsBeaten)
            return;
        turn.Agenda.Cancel(Ending, Id);
        Board.Of(turn, BlowBoard).Add(uid, 1);
        ShareOut(turn);
    }

    /// <summary>Opens the player's chests; the caller hands over what was in them.</summary>
    public Goods[] Open(Player player)
    {
        Refusal.Unless(Chests.Remove(player.Uid, out int chests), ErrorCode.NothingToClaim);
        return [Goods.Gold(chests * BossIn(player.Turn).Level * GoldPerChestAndLevel), .. Loot.Roll("worldboss.chest", player.Random, chests)];
    }

    public JsonObject ToJson(Player player, bool withLogs = false)
    {
        var turn = player.Turn;
        var boss = BossIn(turn);
        var record = boss.ToJson(turn.Now);
        var best = boss.DamageByPlayer.OrderByDescending(blow => blow.Value).ToList();
        bool mayRelease = boss.Finder == player.Uid && !IsFromAbyss;
        if (boss.IsBeaten)
            record["downCountInt"] = 0;
        record["code"] = Code;
        record["guildRelease"] = GuildId != 0 ? 1 : mayRelease && Guilds.Of(player) != null ? 0 : -1;
        record["worldRelease"] = IsPublic ? 1 : mayRelease ? 0 : -1;
        record["finderName"] = NameOf(boss.Finder);
        record["costLimit"] = Boss.MostMana;
        record["totalJoined"] = Battles.Count;
        record["totalBattles"] = boss.Battles;
        record["myBattles"] = Battles.GetValueOrDefault(player.Uid);
        record["myDamage"] = boss.DamageByPlayer.GetValueOrDefault(player.Uid);
        record["claimReward"] = boss.IsHere(turn.Now) || Chests.ContainsKey(player.Uid) ? 0 : 1;
        record["result"] = boss.IsBeaten;
        if (best is [var first, ..])
            (record["mvp"], record["mvpBattles"], record["mvpDamage"]) = (NameOf(first.Key), Battles[first.Key], first.Value);
        if (withLogs)
            record["logs"] = Wire.List(
                best.Select(blow => new JsonObject { ["name"] = NameOf(blow.Key), ["damage"] = blow.Value, ["battles"] = Battles[blow.Key] }));
        return record;

        string NameOf(int uid) => Faces.Find(turn, uid)?.Name ?? "?";
    }

    [OnAgenda(Ending)]
    public static void Escape(Turn turn, AgendaEntry entry) => turn.Find<Hunt>(entry.Id)!.ShareOut(turn);

    /// <summary>Whoever leaves the realm can't come back for their chests, so they go along.</summary>
    [OnLeaving]
    public static void Withdraw(Player player)
    {
        foreach (var hunt in player.Turn.Records<Hunt>().Where(hunt => hunt.Battles.Remove(player.Uid)))
        {
            hunt.BossIn(player.Turn).DamageByPlayer.Remove(player.Uid);
            if (hunt.Chests.ContainsKey(player.Uid))
                Mail.Send(player, "worldboss", hunt.Open(player));
        }
    }

    /// <summary>The lists have left the map with the event, so what nobody claimed comes by mail.</summary>
    [OnAgenda(Tidying)]
    public static void Tidy(Turn turn, AgendaEntry entry)
    {
        var hunt = turn.Find<Hunt>(entry.Id)!;
        // After a fault the boss's end is still to come.
        if (turn.Agenda.When(Ending, entry.Id) != null)
        {
            turn.Agenda.Cancel(Ending, entry.Id);
            hunt.ShareOut(turn);
        }

        foreach (var player in hunt.Chests.Keys.ToList().Select(turn.FindOther).OfType<Player>())
            Mail.Send(player, "worldboss", hunt.Open(player));
        turn.Delete<Hunt>(entry.Id);
        turn.Delete<Boss>(entry.Id);
    }

    /// <summary>A chest for everybody who fought; if the boss fell, one more each for that, for finding it and for the most damage.</summary>
    private void ShareOut(Turn turn)
    {
        var boss = BossIn(turn);
        List<int> earners = [.. Battles.Keys];
        if (boss.IsBeaten)
            earners.AddRange([.. Battles.Keys, boss.Finder, boss.DamageByPlayer.MaxBy(blow => blow.Value).Key]);
        if (boss.IsBeaten && IsFromAbyss)
            earners.AddRange(Enumerable.Repeat(boss.Finder, AbyssChests));

        foreach (var (uid, chests) in earners.CountBy(uid => uid))
        {
            if (Faces.Find(turn, uid) is not { } face)
                continue;
            if (!face.IsInhabitant)
                Chests[uid] = chests;

            // A boss that leaves with the event comes too late for its rankings.
            if (Board.Of(turn, ChestBoard).SecondsLeft == 0)
                continue;
            Board.Of(turn, ChestBoard).Add(uid, chests);
            if (face.GuildId != 0)
                Board.Of(turn, GuildBoard).Add(face.GuildId, chests);
        }
    }
}
