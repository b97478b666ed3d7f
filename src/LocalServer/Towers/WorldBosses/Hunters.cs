using LocalServer.Decks;
using LocalServer.Guild;

namespace LocalServer.Towers.WorldBosses;

/// <summary>The inhabitants' part in the hunt: they strike what is released, and release finds of their own.</summary>
public static class Hunters
{
    private const string Strike = "worldboss.strike";
    private const int ShortestPause = 2 * Calendar.Minute, LongestPause = 8 * Calendar.Minute;
    private const int PublicFinds = 2;

    /// <summary>A battle does about this much damage for each point of a party's strength.</summary>
    private const double DamagePerStrength = 3;

    /// <summary>The strong leave something for the others.</summary>
    private const double MostOfABoss = 0.12;

    public static void Call(Turn turn, Hunt hunt) => turn.Agenda.Plan(Inhabitants.Soon(turn), Strike, hunt.Id);

    /// <summary>Inhabitants of about the player's strength release what they have found since the player last looked.</summary>
    public static void ShareFinds(Player player)
    {
        var ground = HuntingGround.For(Parties.Current(player).Strength);
        var fitting = Rivals.Near(player, ground.Strength, count: 12, face => face.IsInhabitant && face.HasUnlocked(Feature.WorldBoss));
        for (int i = 0; i < PublicFinds; i++)
        {
            var finder = player.Turn.Other(fitting[player.Random.Next(fitting.Count)].Uid);
            Hunt.Begin(finder, HuntingGround.All[Math.Max(0, ground.Number - 1 - i)]).Release(finder, toGuild: false, toWorld: true);
        }

        if (Guilds.Of(player) is { } guild
            && Inhabitants.Pick(player.Turn, face => face.GuildId == guild.Id && face.HasUnlocked(Feature.WorldBoss)) is { } comrade)
            Hunt.Begin(comrade, ground).Release(comrade, toGuild: true, toWorld: false);
    }

    [OnAgenda(Strike)]
    public static void Attack(Turn turn, AgendaEntry entry)
    {
        if (turn.Find<Hunt>(entry.Id) is not { } hunt || hunt.BossIn(turn) is var boss && !boss.IsHere(turn.Now))
            return;
        var faces = Faces.All(turn)
            .Where(face => face.IsInhabitant && face.HasUnlocked(Feature.WorldBoss) && (hunt.IsPublic || face.GuildId == hunt.GuildId)).ToList();
        if (faces.Count == 0)
            return;

        var hunter = faces[turn.Random.Next(faces.Count)];
        int damage = (int)(Math.Min(hunter.Strength * DamagePerStrength, boss.FullHealth * MostOfABoss) * (0.5 + turn.Random.NextDouble() / 2));

        // In the first half of its time the last blow is left to the players.
        if (damage < boss.Health || turn.Now >= (boss.Found + boss.Ends) / 2)
        {
            boss.Wound(hunter.Uid, damage);
            hunt.Book(turn, hunter.Uid);
        }

        if (!boss.IsBeaten)
            turn.Agenda.Plan(turn.Now + turn.Random.Next(ShortestPause, LongestPause), Strike, hunt.Id);
    }
}
