using LocalServer.Guild;
using LocalServer.Guild.Feed;
using LocalServer.World;

namespace LocalServer.GuildWar.Buildings;

/// <summary>What a war and a season bring to those who took part and are still in the guild. All but the feats goes by mail.</summary>
public static class LeagueRewards
{
    public const string Season = "leaguewar.season";

    private const string Settling = "leaguewar.settle";
    private const int FeatsPerMight = 5;
    private const int GoldPerFeat = 10;

    private static readonly Dictionary<int, Goods[]> ByStage = DataRow.Read(DataFiles.PathOf("GuildWar", "leagueRewards.table"))
        .ToDictionary(row => row.Number("stage"), row => Goods.List(row["rewards"]));

    [Action("GuildService.getguildwarreward")]
    public static void Describe(Request request, JsonObject reply)
    {
        reply["id"] = LeagueStanding.Of(request, Guilds.Require(request.Player)).Stage;
        reply["rewards"] = Wire.List(ByStage.Select(league =>
        {
            var rewards = RewardRecord.Set(request.World, league.Value);
            rewards["id"] = league.Key;
            return rewards;
        }));
    }

    public static void Plan(Turn turn, LeagueWar war, int warId) =>
        turn.Agenda.Plan(LeagueWar.PeriodOf(war.Edition, WarPhase.Reward).Start, Settling, warId);

    /// <summary>Earlier versions counted a member's fights with the rewards, so those of a war that still has them to come are missing.</summary>
    [MendsRealm("LeagueWar.Fought")]
    public static void CountFights(Turn turn)
    {
        var unpaid = turn.Records<LeagueWar>().Where(war => turn.Agenda.When(Settling, war.Camps[0].GuildId) != null);
        foreach (var (uid, warrior) in unpaid.SelectMany(war => war.Camps).SelectMany(camp => camp.Warriors))
        {
            if (Player.IsReal(uid) && warrior.Feats > 0)
                turn.FindOther(uid)?.Did(Deed.WarFought);
        }
    }

    /// <summary>More feats win; a draw is a defeat for both.</summary>
    [OnAgenda(Settling)]
    public static void Settle(Turn turn, AgendaEntry entry)
    {
        var war = turn.Record<LeagueWar>(entry.Id);
        foreach (var camp in war.Camps)
        {
            if (Guilds.Find(turn, camp.GuildId) is { } guild)
                Settle(turn, guild, camp, war.RivalOf(camp.GuildId));
        }
    }

    [OnAgenda(Season)]
    public static void EndSeason(Turn turn, AgendaEntry entry)
    {
        if (Guilds.Find(turn, entry.Id) is not { } guild)
            return;

        var standing = LeagueStanding.Of(turn, guild);
        foreach (var member in guild.Members.Where(member => standing.Veterans.Contains(member.Uid)))
            Mail.Send(turn.Other(member.Uid), "leaguewar_season", ByStage[standing.Stage]);
        standing.Veterans.Clear();
    }

    private static void Settle(Turn turn, GuildRecord guild, WarCamp camp, WarCamp rival)
    {
        bool hasWon = camp.Feats > rival.Feats;
        var standing = LeagueStanding.Of(turn, guild);
        int stage = standing.Stage;
        standing.Count(hasWon, camp.Feats);
        if (standing.Stage != stage)
            GuildFeed.Tell(turn, guild, FeedEvent.LeagueChanged, stage, standing.Stage);

        foreach (var member in guild.Members.Where(member => camp.TookPart(member.Uid)))
        {
            int feats = camp.WarriorOf(member.Uid).Feats;
            member.Exploits.Add(turn, feats);
            if (!Player.IsReal(member.Uid))
                continue;

            Reward(turn.Other(member.Uid), camp, rival, hasWon, feats);
            standing.Veterans.Add(member.Uid);
            turn.Agenda.Plan(Calendar.At(Season, turn.Now).End, Season, guild.Id);
        }
    }

    private static void Reward(Player player, WarCamp camp, WarCamp rival, bool hasWon, int feats)
    {
        string result = hasWon ? "leaguewar_won" : "leaguewar_lost";
        Mail.Notify(player, result, rival.Name, camp.Feats, rival.Feats, feats);
        Mail.Send(player, result, [.. Loot.Roll(hasWon ? "leaguewar.won" : "leaguewar.lost", player.Random), Goods.Gold(GoldPerFeat * feats)]);
        player.Give(Goods.Of(PlayerValue.Feats, feats));
        player.Did(Deed.MightEarned, feats / FeatsPerMight);
        if (hasWon)
            player.Did(Deed.WarWon);
    }
}
