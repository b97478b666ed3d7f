using LocalServer.Battle;
using LocalServer.Guild.Feed;

namespace LocalServer.Guild.Raids;

/// <summary>A guild's scrolls and its latest raid, under the guild's id. One raid runs at a time, and a rest follows it.</summary>
public sealed class GuildRaids
{
    public const int ScrollItem = 15;
    public const int RollSeconds = 5 * Calendar.Minute;
    public const int RestSeconds = 20 * Calendar.Minute;

    private const string Escape = "raid.escape", PayOut = "raid.pay";
    private const string RollNotice = "raid_roll";
    private const int DailyScrolls = 3, MostScrolls = 20;
    private const int HighestRoll = 100;

    /// <summary>Once everybody has rolled, the loot follows this soon.</summary>
    private const int AfterLastRoll = 10;

    private const int MightOfVictory = 40;

    public int Scrolls { get; set; }

    /// <summary>The last day whose scrolls have come.</summary>
    public long ScrollDay { get; set; }

    public Raid? Latest { get; set; }

    public static GuildRaids Of(Turn turn, GuildRecord guild)
    {
        var raids = turn.Record<GuildRaids>(guild.Id);
        if (raids.ScrollDay == turn.Today)
            return raids;

        // Those of the days on which nobody looked have come as well.
        int days = raids.ScrollDay == 0 ? 1 : (int)Math.Clamp(turn.Today - raids.ScrollDay, 1, MostScrolls);
        (raids.ScrollDay, raids.Scrolls) = (turn.Today, Math.Min(MostScrolls, raids.Scrolls + days * DailyScrolls));
        return raids;
    }

    public int RestLeft(long now) => Latest is { IsOver: true } raid ? (int)Math.Max(0, raid.EndedAt + RestSeconds - now) : 0;

    public bool IsReady(long now) => Latest is not { IsOver: false } && RestLeft(now) == 0;

    public static Raid Unleash(Player player, RaidBoss line)
    {
        var turn = player.Turn;
        var guild = Guilds.Require(player, GuildRank.Officer);
        var raids = Of(turn, guild);
        Refusal.Unless(raids.Latest is not { IsOver: false }, RaidError.Running);
        // A new raid takes the place of the last one, whose loot may be late after a fault.
        Refusal.Unless(raids.RestLeft(turn.Now) == 0 && turn.Agenda.When(PayOut, guild.Id) == null, RaidError.Resting);
        Refusal.Unless(raids.Scrolls >= line.Scrolls, RaidError.TooFewScrolls);
        raids.Scrolls -= line.Scrolls;

        var boss = line.Make(guild.Members.Count);
        (boss.Id, boss.Finder, boss.Found, boss.Ends) = (turn.NewId<Boss>(), player.Uid, turn.Now, turn.Now + Raid.Seconds);
        turn.Agenda.Plan(boss.Ends, Escape, guild.Id);
        RaidLife.Rally(turn, guild);
        GuildFeed.Tell(player, FeedEvent.BossUnleashed, boss.Kind, "");
        return raids.Latest = new Raid { Boss = boss };
    }

    /// <summary>
    /// The boss has fallen or left. If it fell, all who have won a fight roll for its card: inhabitants at once, and players who may be elsewhere
    /// are told to.
    /// </summary>
    public static void End(Turn turn, GuildRecord guild, Raid raid)
    {
        raid.EndedAt = turn.Now;
        turn.Agenda.Cancel(Escape, guild.Id);
        GuildFeed.Tell(turn, guild, FeedEvent.BossEnded, raid.Boss.Kind, raid.Result);
        foreach (var raider in raid.Raiders)
        {
            if (!raid.Boss.IsBeaten || !raider.HasWon)
                raider.Roll = Raider.Missed;
            else if (!Player.IsReal(raider.Uid))
                raider.Roll = RollDie(turn.Random);
        }

        raid.PaysAt = turn.Now + (raid.Raiders.Exists(raider => raider.Roll == 0) ? RollSeconds : 0);
        turn.Agenda.Plan(raid.PaysAt, PayOut, guild.Id);

        // Whoever struck the last blow is looking at the die.
        foreach (var member in guild.Members.Where(member => member.Uid != raid.Boss.Slayer && raid.Find(member.Uid) is { Roll: 0 }))
            Mail.Notify(turn.Other(member.Uid), RollNotice, $"guildBoss_{raid.Boss.Kind}", RollSeconds / Calendar.Minute);
    }

    public static void Roll(Player player, GuildRecord guild, Raid raid)
    {
        var raider = raid.Find(player.Uid);
        Refusal.Unless(raider is { Roll: 0 } && player.Now < raid.PaysAt, RaidError.NoRoll);
        raider.Roll = RollDie(player.Random);
        DropNotice(player, raid);
        if (raid.Raiders.Exists(other => other.Roll == 0))
            return;
        raid.PaysAt = Math.Min(raid.PaysAt, player.Now + AfterLastRoll);
        player.Turn.Agenda.Plan(raid.PaysAt, PayOut, guild.Id);
    }

    [Hears(Deed.DailyQuestDone)]
    public static void FindScroll(Player player, Done done)
    {
        if (Guilds.Of(player) is not { } guild || Of(player.Turn, guild) is not { Scrolls: < MostScrolls } raids)
            return;
        raids.Scrolls++;
        GuildFeed.Tell(player, FeedEvent.ItemFound, ScrollItem);
    }

    /// <summary>Whoever leaves the realm has no part in a raid that still runs.</summary>
    [OnLeaving]
    public static void Withdraw(Player player)
    {
        foreach (var raids in player.Turn.Records<GuildRaids>())
        {
            if (raids.Latest is not { IsOver: false } raid)
                continue;
            raid.Raiders.RemoveAll(raider => raider.Uid == player.Uid);
            raid.Boss.DamageByPlayer.Remove(player.Uid);
        }
    }

    /// <summary>The guild is no more. What is left of a raid goes with its last agenda entry.</summary>
    public static void Forget(Turn turn, int guildId)
    {
        if (turn.Agenda.When(Escape, guildId) == null && turn.Agenda.When(PayOut, guildId) == null)
            turn.Delete<GuildRaids>(guildId);
    }

    [OnAgenda(Escape)]
    public static void LetEscape(Turn turn, AgendaEntry entry)
    {
        var raid = turn.Record<GuildRaids>(entry.Id).Latest!;
        if (Guilds.Find(turn, entry.Id) is { } guild)
        {
            End(turn, guild, raid);
            return;
        }

        raid.EndedAt = turn.Now;
        HandOut(turn, entry);
    }

    [OnAgenda(PayOut)]
    public static void HandOut(Turn turn, AgendaEntry entry)
    {
        var raid = turn.Record<GuildRaids>(entry.Id).Latest!;
        // Nobody has to be there in these few minutes: the die rolls by itself for whoever hasn't touched it.
        foreach (var raider in raid.Raiders.Where(raider => raider.Roll == 0))
            raider.Roll = raid.Boss.IsBeaten ? RollDie(turn.Random) : Raider.Missed;
        foreach (var group in raid.Raiders.Where(raider => !raider.IsGuest).GroupBy(raid.GroupOf))
        {
            var luckiest = group.Where(raider => raider.HasWon).MaxBy(raider => raider.Roll);
            foreach (var raider in group)
                Reward(turn, raid, raider, winsPrize: raid.Boss.IsBeaten && raider == luckiest && raider.Roll > 0);
        }

        if (Guilds.Find(turn, entry.Id) == null)
            Forget(turn, entry.Id);
    }

    private static int RollDie(Random luck) => luck.Next(HighestRoll) + 1;

    /// <summary>
    /// A victory brings three shares to the gold group, two to silver and one to bronze; a lost raid one to each. Whoever hasn't won a
    /// fight gets a small one, or beginners would live on a scratch a day at the bosses of the strongest guilds.
    /// </summary>
    private static void Reward(Turn turn, Raid raid, Raider raider, bool winsPrize)
    {
        int size = raider.HasWon ? raid.Line.Stars : 1;
        int shares = raid.Boss.IsBeaten && raider.HasWon ? 3 - raid.GroupOf(raider) : 1;
        var prize = winsPrize ? Loot.Roll(FormattableString.Invariant($"raid.prize.{raid.Line.PrizeTier}"), turn.Random) : [];
        var loot = Goods.Sum([.. prize, .. Loot.Roll(FormattableString.Invariant($"raid.share.{size}"), turn.Random, shares)]);
        raider.Rewards = Array.ConvertAll(loot, goods => goods with { Count = goods.Count * Raid.Factor(turn.World, raider) });
        if (!Player.IsReal(raider.Uid) || turn.FindOther(raider.Uid) is not { } player)
            return;

        DropNotice(player, raid);
        Mail.Send(player, "raid", raider.Rewards);
        if (!raid.Boss.IsBeaten)
            return;
        player.Did(Deed.RaidWon);
        player.Did(Deed.MightEarned, MightOfVictory * shares);
    }

    /// <summary>The player can't roll in this raid any more. They may have been called to another guild's as well.</summary>
    private static void DropNotice(Player player, Raid raid) =>
        player.Section<Mailbox>().Notices.RemoveAll(notice => notice.Key == RollNotice && notice.Sent == raid.EndedAt);
}
