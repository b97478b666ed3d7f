using System.Collections.Frozen;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace LocalServer.Time;

/// <summary>
/// A player's section that lasts for a day, or for an edition of a calendar line. After that there is a new one, and what the old one
/// still owed comes by mail.
/// </summary>
/// <param name="line">The calendar's, and the source that the mail names; none for a day.</param>
/// <param name="after">For how many seconds it outlives the edition's last phase.</param>
public abstract class ExpiringSection(string? line = null, int after = 0) : IJsonOnDeserialized
{
    private const string Ending = "section.end";

    /// <summary>By name.</summary>
    internal static readonly FrozenDictionary<string, Type> Kinds = typeof(ExpiringSection).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(ExpiringSection)) && !type.IsAbstract).ToFrozenDictionary(type => type.Name);

    /// <summary>The first second of the next one.</summary>
    public long Until { get; set; }

    /// <summary>What the player has won or paid for and not taken yet.</summary>
    [JsonIgnore]
    public virtual IEnumerable<Goods> Owed => [];

    /// <summary>Members that a class no longer has.</summary>
    [JsonExtensionData]
    public Dictionary<string, JsonElement>? Older { get; set; }

    public int Left(long now) => (int)(Until - now);

    /// <summary>Older versions stored the day, the edition or its end. What has none of these begins when it is next asked for.</summary>
    public void OnDeserialized()
    {
        if (Until == 0 && Older != null)
        {
            if (line != null && Older.TryGetValue("Edition", out var edition))
                Until = EndOf(edition.GetInt64());
            else if (Older.TryGetValue("Day", out var day))
                Begin(day.GetInt64() * Calendar.Day);
            else if (Older.TryGetValue("Ends", out var end))
                Until = end.GetInt64() + after;
        }

        Older = null;
    }

    internal void Begin(long now) => Until = line == null ? now - now % Calendar.Day + Calendar.Day
        : Calendar.At(line, now).Edition is var edition && EndOf(edition) is var end && end > now ? end
        : EndOf(edition + 1);

    /// <summary>The section's time is over.</summary>
    internal virtual void End(Player player) => Mail.Send(player, line ?? "", Owed);

    /// <summary>The player gives this hero up, of whom only the gems remain.</summary>
    internal virtual void BreakOff(Player player) => End(player);

    /// <summary>Whoever doesn't come back gets what they are owed all the same.</summary>
    internal void PlanEnd(Player player)
    {
        if (!Owed.Any())
            return;
        string id = FormattableString.Invariant($"{player.Uid} {GetType().Name}");
        if (player.Turn.Agenda.When(Ending, id) != Until)
            player.Turn.Agenda.Plan(Until, Ending, id);
    }

    [OnAgenda(Ending)]
    public static void WhenOver(Turn turn, AgendaEntry entry)
    {
        string[] id = entry.Key.Split(' ');
        turn.FindOther(int.Parse(id[0], CultureInfo.InvariantCulture))?.EndIfOver(Kinds[id[1]]);
    }

    private long EndOf(long edition) => Calendar.Line(line!).EndOf(edition) + after;
}
