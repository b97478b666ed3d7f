using LocalServer.Guild;
using LocalServer.Siege.Maps;
using LocalServer.World;

namespace LocalServer.Siege.Castles;

/// <summary>
/// What happens to the castles by itself: states end, inhabitants declare wars, strike, mend and vote. Where no player has a stake,
/// it is caught up with when somebody looks, by luck that is fixed for each castle, so the outcome doesn't depend on when that is.
/// </summary>
public sealed class CastleLife(Turn turn, long season)
{
    private const int Clans = 3;
    private const int ShortestPeace = 2 * Calendar.Hour, LongestPeace = 9 * Calendar.Hour;
    private const int BlowSeconds = 160;

    /// <summary>The comrades of a player whose vote stands are asked again this much later. More may have joined since.</summary>
    private const int VotePause = 3 * Calendar.Hour;

    /// <summary>Until a player meets the lord it only counts how much of him is left.</summary>
    private const int WarStrength = 6000;
    private const int PointsForDefending = 15, PointsForTaking = 100, GuildPointsForClaim = 200;

    private IReadOnlyList<GuildRecord>? quietGuilds;

    /// <summary>The guilds that only inhabitants are in.</summary>
    private IReadOnlyList<GuildRecord> QuietGuilds => quietGuilds ??= [.. Guilds.All(turn).Where(guild => !guild.HasRealMember)];

    /// <summary>The second of what happens to it next.</summary>
    public static long NextEvent(Castle castle)
    {
        long next = castle.ComradesVoteAt == 0 ? castle.Until : Math.Min(castle.Until, castle.ComradesVoteAt);
        return castle is { Status: CastleStatus.Combat, War: { } war } ? Math.Min(next, Math.Min(war.NextBlow, war.NextMending)) : next;
    }

    public Castle Found(CastleSite site, long start)
    {
        var castle = new Castle { Id = site.Id, Clan = site.Clan };
        castle.Until = start + Luck(castle).Next(LongestPeace);
        return castle;
    }

    public void CatchUp(Castle castle)
    {
        while (NextEvent(castle) is var now && now <= turn.Now)
        {
            if (now == castle.ComradesVoteAt)
                LetComradesVote(castle, now);
            else if (now == castle.Until)
                EndStatus(castle, now);
            else if (now == castle.War!.NextMending)
                Mend(castle);
            else
                Strike(castle, now);
        }

        if (castle.GuildId != 0 && Guilds.Find(turn, castle.GuildId) == null)
            castle.GuildId = 0;
    }

    /// <summary>The lord has fallen to this clan. Where no player fought, a guild of the inhabitants puts in a claim.</summary>
    public void Take(Castle castle, int clan, long now)
    {
        var attackers = castle.War!.Attackers;
        foreach (int guard in castle.Garrison)
            Mail.Notify(turn.Other(guard), "castle_lost", $"@_castle.name.{castle.Id}", $"@_castle.factionName_{clan:00}");
        (castle.Clan, castle.GuildId, castle.War, castle.ComradesVoteAt) = (clan, 0, null, 0);
        (castle.Defences, castle.Garrison, castle.Votes) = ([new(), new(), new()], [], []);
        castle.Become(CastleStatus.Claiming, now);
        if (attackers.Count == 0 && QuietGuilds.Count > 0)
        {
            var guild = QuietGuilds[Luck(castle).Next(QuietGuilds.Count)];
            castle.Votes[guild.Id] = [guild.Leader.Uid];
        }

        foreach (var player in attackers.Select(turn.Other))
        {
            SiegeSeason.Award(player, PointsForTaking);
            Mail.Send(player, "siege", Loot.Roll("siege.spoils", player.Random));
            player.Did(Deed.CastleTaken);
        }
    }

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("attachment.source.siege", PointsForTaking);

    /// <summary>
    /// Counts a player's vote, in place of one for an earlier guild of theirs. Inhabitants of the guild follow within a minute, and if they
    /// settle it, the claiming ends then.
    /// </summary>
    public void Vote(Castle castle, Player player, GuildRecord guild)
    {
        foreach (var (earlier, theirs) in castle.Votes.ToList())
        {
            if (theirs.Remove(player.Uid) && theirs.Count == 0)
                castle.Votes.Remove(earlier);
        }

        var voters = castle.Votes[guild.Id] = [.. castle.Votes.GetValueOrDefault(guild.Id, []), player.Uid];
        if (voters.Count >= Castle.VotesToClaim)
        {
            Grant(castle, guild, turn.Now);
            return;
        }

        castle.ComradesVoteAt = Inhabitants.Soon(turn);
        if (castle.Status == CastleStatus.Claiming && voters.Union(Comrades(guild)).Count() >= Castle.VotesToClaim)
            castle.Until = castle.ComradesVoteAt = Math.Min(castle.Until, castle.ComradesVoteAt);
    }

    private static IEnumerable<int> Comrades(GuildRecord guild) => guild.Members.Select(member => member.Uid).Where(uid => !Player.IsReal(uid));

    private static void Mend(Castle castle)
    {
        castle.War!.NextMending += Defence.MendSeconds;
        if (castle.Wave != 1 || castle[Defence.Troops].Health() == 0)
            return;
        int mended = Defence.MendingAt(castle[Defence.Troops].Level);
        castle[Defence.Wall].Hit(-mended);
        castle[Defence.Gate].Hit(-mended);
    }

    private static void BeginCombat(Castle castle, long now)
    {
        castle.Become(CastleStatus.Combat, now);
        var war = castle.War!;
        war.Guards = [.. castle.Garrison, .. Enumerable.Repeat(Assault.Levy, Castle.Levies)];
        (war.NextBlow, war.NextMending, war.Lord.Ends) = (now + BlowSeconds, now + Defence.MendSeconds, castle.Until);

        // Tells this lord from all others, for a fight that is continued; the ids of released bosses are positive.
        war.Lord.Id = -(castle.Draws * 1000 + castle.Id);
    }

    private Random Luck(Castle castle) => turn.Server.Luck("siege.castle", turn.Realm, season, castle.Id, castle.Draws++);

    private void EndStatus(Castle castle, long now)
    {
        switch (castle.Status)
        {
            case CastleStatus.Peace:
                DeclareWar(castle, now);
                break;
            case CastleStatus.Prepare:
                BeginCombat(castle, now);
                break;
            case CastleStatus.Combat:
                castle.War = null;
                castle.Defences.ForEach(defence => defence.Damage = 0);
                castle.Become(CastleStatus.Recover, now);
                break;
            case CastleStatus.Claiming:
                castle.Become(CastleStatus.Protection, now);
                if (Claimants(castle).OrderBy(guild => castle.Votes[guild.Id].Count).LastOrDefault() is { } leading)
                    Grant(castle, leading, now);
                break;
            default:
                (castle.Status, castle.Until) = (CastleStatus.Peace, now + Luck(castle).Next(ShortestPeace, LongestPeace));
                break;
        }
    }

    /// <summary>A clan mostly comes back for what was its own.</summary>
    private void DeclareWar(Castle castle, long now)
    {
        var luck = Luck(castle);
        int home = SiegeMap.Site(castle.Id).Clan;
        int[] enemies = [.. Enumerable.Range(1, Clans).Where(clan => clan != castle.Clan)];
        bool comesBack = enemies.Contains(home) && luck.Next(4) > 0;
        double zeal = (comesBack ? 0.9 : 0.55) + 0.5 * luck.NextDouble();
        castle.Declare(comesBack ? home : enemies[luck.Next(enemies.Length)], WarStrength, zeal, now);
    }

    private void Strike(Castle castle, long now)
    {
        var (war, luck) = (castle.War!, Luck(castle));
        war.NextBlow += BlowSeconds;
        double force = war.Zeal * (0.7 + 0.6 * luck.NextDouble());
        switch (castle.Wave)
        {
            case 1:
                var (wall, gate, troops) = (castle[Defence.Wall], castle[Defence.Gate], castle[Defence.Troops]);
                var struck = wall.Health() < gate.Health() ? wall : gate;
                double answer = Defence.AttackAt(struck.Level) / 100.0 * (troops.Health() > 0 ? Defence.AttackAt(troops.Level) / 100.0 : 1);
                struck.Hit((int)(350 * force / answer));
                break;
            case 2 when luck.NextDouble() < force * (Player.IsReal(war.Guards[0]) ? 0.4 : 0.75):
                war.BeatGuard();
                break;
            case 2 when Player.IsReal(war.Guards[0]):
                SiegeSeason.Award(turn.Other(war.Guards[0]), PointsForDefending);
                break;
            case 3:
                // In the first half they leave the last blow to the players.
                int spared = now < castle.Until - Castle.SecondsOf(CastleStatus.Combat) / 2 ? 1 : 0;
                war.Lord.Health = Math.Max(spared, war.Lord.Health - (int)(war.Lord.FullHealth * 0.4 * force));
                if (war.Lord.IsBeaten)
                    Take(castle, war.Clan, now);
                break;
        }
    }

    private List<GuildRecord> Claimants(Castle castle) => [.. castle.Votes.Keys.Select(id => Guilds.Find(turn, id)).OfType<GuildRecord>()];

    private void LetComradesVote(Castle castle, long now)
    {
        if (castle.Status == CastleStatus.Combat)
        {
            // Nobody can claim a castle that is under attack.
            castle.ComradesVoteAt = castle.Until + 1;
            return;
        }

        castle.ComradesVoteAt = castle.HasPlayersVote ? now + VotePause : 0;
        foreach (var guild in Claimants(castle).Where(guild => guild.HasRealMember))
        {
            castle.Votes[guild.Id] = [.. castle.Votes[guild.Id].Union(Comrades(guild))];
            if (castle.Votes[guild.Id].Count < Castle.VotesToClaim)
                continue;
            Grant(castle, guild, now);
            return;
        }
    }

    private void Grant(Castle castle, GuildRecord guild, long now)
    {
        bool isPlayersClaim = castle.Votes[guild.Id].Exists(Player.IsReal);
        (castle.GuildId, castle.Votes, castle.ComradesVoteAt) = (guild.Id, [], 0);
        if (castle.Status == CastleStatus.Claiming)
            castle.Become(CastleStatus.Protection, now);

        // What inhabitants earn by themselves is in the board's ordinary play.
        if (isPlayersClaim)
            Board.Of(turn, SiegeSeason.GuildBoard).Add(guild.Id, GuildPointsForClaim);
    }
}
