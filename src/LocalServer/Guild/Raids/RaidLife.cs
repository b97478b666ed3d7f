using LocalServer.Battle;

namespace LocalServer.Guild.Raids;

/// <summary>What inhabitants do about the raids of a guild that has a real player.</summary>
public static class RaidLife
{
    private const string Call = "raid.call", Strike = "raid.strike";

    /// <summary>Seconds between two blows in a guild of the size that theirs begin with. A larger one strikes more often.</summary>
    private const int ShortestPause = 100, LongestPause = 220;

    /// <summary>A leader who is an inhabitant unleashes a boss when a member comes looking for one. Returns them if they will.</summary>
    public static Face? CallLeader(Turn turn, GuildRecord guild)
    {
        var raids = GuildRaids.Of(turn, guild);
        if (Player.IsReal(guild.Leader.Uid) || !raids.IsReady(turn.Now) || Choose(turn, guild, raids) == null)
            return null;
        if (turn.Agenda.When(Call, guild.Id) == null)
            turn.Agenda.Plan(Inhabitants.Soon(turn), Call, guild.Id);
        return Faces.Find(turn, guild.Leader.Uid);
    }

    /// <summary>Until the called leader has unleashed it.</summary>
    public static int SecondsToCall(Turn turn, GuildRecord guild) => (int)(turn.Agenda.When(Call, guild.Id)!.Value - turn.Now) + 1;

    /// <summary>The first of them strikes within a minute.</summary>
    public static void Rally(Turn turn, GuildRecord guild) => turn.Agenda.Plan(Inhabitants.Soon(turn), Strike, guild.Id);

    [OnAgenda(Call, MayLapse = true)]
    public static void Unleash(Turn turn, AgendaEntry entry)
    {
        if (Guilds.Find(turn, entry.Id) is { } guild && !Player.IsReal(guild.Leader.Uid)
            && Choose(turn, guild, GuildRaids.Of(turn, guild)) is { } boss)
            GuildRaids.Unleash(turn.Other(guild.Leader.Uid), boss);
    }

    [OnAgenda(Strike)]
    public static void StrikeBoss(Turn turn, AgendaEntry entry)
    {
        if (Guilds.Find(turn, entry.Id) is not { HasRealMember: true } guild || GuildRaids.Of(turn, guild).Latest is not { IsOver: false } raid)
            return;

        var comrades = guild.Members.FindAll(member => !Player.IsReal(member.Uid));
        if (comrades.Count > 0)
            Fight(turn, raid, comrades[turn.Random.Next(comrades.Count)]);
        if (raid.Boss.IsBeaten)
        {
            GuildRaids.End(turn, guild, raid);
        }
        else
        {
            int pause = turn.Random.Next(ShortestPause, LongestPause) * Roster.GuildSize / Math.Max(Roster.GuildSize, comrades.Count);
            turn.Agenda.Plan(turn.Now + pause, Strike, guild.Id);
        }
    }

    /// <summary>The strongest boss that the guild can pay for and is a match for; the weakest is always one.</summary>
    private static RaidBoss? Choose(Turn turn, GuildRecord guild, GuildRaids raids)
    {
        long strength = Guilds.StrengthOf(turn, guild) / guild.Members.Count;
        return RaidBoss.All.LastOrDefault(boss => boss.Scrolls <= raids.Scrolls && (boss.Stars == 1 || boss.Strength <= strength));
    }

    private static void Fight(Turn turn, Raid raid, GuildMember comrade)
    {
        var face = Faces.Find(turn, comrade.Uid)!;
        var levels = raid.Line.Levels;
        var level = levels[Math.Min(raid.Find(face.Uid)?.OpenLevel() ?? 1, levels.Count) - 1];
        bool hasWon = Rivals.Beats(face.Strength, level.Strength, turn.Random);
        double share = hasWon ? 1 : 0.8 * Math.Min(1, face.Strength / (double)level.Strength);
        int damage = (int)(Boss.Of(raid.Boss.Kind, raid.Boss.Level, level.Strength).FullHealth * share);

        // In the first half they leave the last blow to the players.
        bool holdsBack = turn.Now < raid.Boss.Found + Raid.Seconds / 2;
        if (holdsBack && damage >= raid.Boss.Health)
            return;
        damage = Math.Min(damage, raid.Boss.Health);
        raid.Boss.Wound(face.Uid, damage);
        raid.Book(face, level.Number, damage, hasWon);
        comrade.LastFight = turn.Now;
    }
}
