using System.Collections.Concurrent;
using System.Globalization;

namespace LocalServer.People;

/// <summary>Plans the inhabitants' habits an hour ahead, for as long as a real player has been here lately.</summary>
public static class Habits
{
    private const string NextHour = "habits.hour";
    private const string Occasion = "habits.occasion";
    private const int HoursPerDay = Calendar.Day / Calendar.Hour;

    /// <summary>By name. Tests add their own.</summary>
    internal static ConcurrentDictionary<string, (double TimesADay, Action<Player> Run)> All { get; } = new(
        Marked.Methods<HabitAttribute, Action<Player>>().ToDictionary(habit => habit.Mark.Name, habit => (habit.Mark.TimesADay, habit.Run)));

    [Hears(Deed.SignedIn)]
    public static void Wake(Player player, Done done)
    {
        if (player.Turn.Agenda.When(NextHour, player.Uid) == null)
            PlanHour(player);
    }

    [OnAgenda(NextHour)]
    public static void GoOn(Turn turn, AgendaEntry entry)
    {
        var player = turn.Other(entry.Id);
        if (player.Turn.Realm == turn.Realm && turn.Now - player.Section<Profile>().LastSeen < Calendar.Day)
            PlanHour(player);
    }

    [OnAgenda(Occasion, MayLapse = true)]
    public static void Act(Turn turn, AgendaEntry entry)
    {
        string[] key = entry.Key.Split(' ');
        All[key[1]].Run(turn.Other(int.Parse(key[0], CultureInfo.InvariantCulture)));
    }

    private static void PlanHour(Player player)
    {
        // Not the player's own luck, or a new habit would change what every summon brings.
        var luck = player.Server.Luck(NextHour, player.Uid, player.Now);
        var agenda = player.Turn.Agenda;
        foreach (var (name, habit) in All.OrderBy(habit => habit.Key, StringComparer.Ordinal))
        {
            int times = (int)(habit.TimesADay / HoursPerDay + luck.NextDouble());
            for (int i = 0; i < times; i++)
                agenda.Plan(player.Now + luck.Next(1, Calendar.Hour), Occasion, FormattableString.Invariant($"{player.Uid} {name} {i}"));
        }

        agenda.Plan(player.Now + Calendar.Hour, NextHour, player.Uid);
    }
}
