using LocalServer.Guild;

namespace LocalServer.GuildWar.Buildings;

/// <summary>The inhabitants' part in the battle: each attacks one building, at a time of their own.</summary>
public static class WarSorties
{
    private const string Due = "leaguewar.sorties";

    /// <summary>Those whose time has come set out together, so that a war takes few turns.</summary>
    private const int Interval = 15 * Calendar.Minute;

    /// <summary>How steeply the turnout falls with a guild's lead in strength.</summary>
    private const double Complacency = 4;

    public static void Plan(Turn turn, LeagueWar war, GuildRecord host, GuildRecord rival)
    {
        var battle = LeagueWar.PeriodOf(war.Edition, WarPhase.Battle);
        int occasions = (int)(battle.End - battle.Start) / Interval;

        // A small guild isn't beaten by numbers alone: both send as many inhabitants as the one that has fewer.
        List<Face>[] troops = [[.. WarCamp.InhabitantsOf(turn, host)], [.. WarCamp.InhabitantsOf(turn, rival)]];
        int most = Math.Max(1, troops.Min(troop => troop.Count));
        foreach (var (camp, troop, enemies) in war.Camps.Zip(troops, troops.Reverse()))
        {
            int count = (int)Math.Ceiling(most * Turnout(troop, enemies));
            camp.Sorties =
            [
                .. troop.OrderBy(_ => turn.Random.Next()).Take(count)
                    .Select((face, place) =>
                        new WarCamp.Sortie(face.Uid, face.Strength, battle.Start + (2L * place + 1) * occasions / (2 * count) * Interval)),
            ];
        }

        PlanNext(turn, war, host.Id);
    }

    [OnAgenda(Due)]
    public static void SetOut(Turn turn, AgendaEntry entry)
    {
        var war = turn.Record<LeagueWar>(entry.Id);
        var battle = LeagueWar.PeriodOf(war.Edition, WarPhase.Battle);
        foreach (var camp in war.Camps)
        {
            // Whoever is ahead rests on it, so that a war stays open to its end.
            var (guild, rival) = (Guilds.Find(turn, camp.GuildId), war.RivalOf(camp.GuildId));
            foreach (var sortie in camp.Sorties.Where(sortie => sortie.At <= turn.Now && camp.Feats <= rival.Feats))
            {
                Attack(turn.Random, sortie, camp, rival, mayConquer: sortie.At >= (battle.Start + battle.End) / 2);
                guild?.Member(sortie.Uid)?.LastFight = turn.Now;
            }

            camp.Sorties.RemoveAll(sortie => sortie.At <= turn.Now);
        }

        PlanNext(turn, war, entry.Id);
    }

    /// <summary>Guilds lie far apart in strength. The stronger one sends fewer, so that it is the players who decide a war.</summary>
    private static double Turnout(List<Face> troop, List<Face> enemies) => troop.Count == 0 || enemies.Count == 0
        ? 1
        : Math.Min(1, Math.Pow(Guilds.UsualStrength(enemies) / (double)Guilds.UsualStrength(troop), Complacency));

    private static void PlanNext(Turn turn, LeagueWar war, int warId)
    {
        if (war.Camps.SelectMany(camp => camp.Sorties).MinBy(sortie => sortie.At) is { } next)
            turn.Agenda.Plan(next.At, Due, warId);
    }

    private static void Attack(Random luck, WarCamp.Sortie sortie, WarCamp own, WarCamp rival, bool mayConquer)
    {
        var attack = new WarAttack(sortie.Uid, own, rival, rival.Buildings[luck.Next(rival.Buildings.Count)]) { MayConquer = mayConquer };
        attack.Enter();
        while (attack.Warrior.Walk != null && !attack.IsDone)
        {
            if (attack.Barring is { } defender)
                attack.Fought(Rivals.Beats(sortie.Strength, defender.Strength, luck));
            else
                attack.Step(luck);
        }
    }
}
