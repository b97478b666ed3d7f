using LocalServer.World;

namespace LocalServer.Home;

/// <summary>
/// The buttons of the home screen. A new player has what the first lessons teach; the others come one at a time, each with a word from
/// the steward.
/// </summary>
public sealed class HomeWays
{
    private static readonly Way[] Later = [.. DataRow.Read(DataFiles.PathOf("Home", "ways.table"))
        .Select(row => new Way(row["way"], row.Number("level"), row.Choice<News>("news"), row["waits"]))];

    private enum News { Level, Own }

    /// <summary>The level up to which the steward has spoken; 0 for those who played when all buttons were there from the start.</summary>
    public int Level { get; set; }

    /// <summary>The buttons that have come, but for those that need only their level.</summary>
    public HashSet<string> Met { get; set; } = [];

    [StartsWith(StartingState.New)]
    [StartsWith(StartingState.Rich)]
    public static void Begin(Player player) => player.Section<HomeWays>().Level = player.Section<Progress>().Level;

    [StartsWith(StartingState.Settled)]
    public static void Settle(Player player) => player.Section<HomeWays>().Met = [.. Later.Select(way => way.Name)];

    /// <summary>The player comes home, where one more button may have come.</summary>
    /// <param name="home">What the home screen shows otherwise; gets the news.</param>
    public void Visit(Player player, JsonObject home)
    {
        int level = player.Section<Progress>().Level;
        if (Level == 0)
        {
            Met.UnionWith(Later.Where(way => way.Level <= level).Select(way => way.Name));
            Level = level;
            return;
        }

        // A new level is news enough. Whoever has risen by several hears of one at a time.
        if (Level != level)
        {
            int next = Unlocks.Between(Level, level).FirstOrDefault();
            if (next > 0)
                home["newWay"] = $"level{next}";
            Level = next > 0 ? next : level;
            return;
        }

        Way[] due = [.. Later.Where(way => way.News == News.Own && !Met.Contains(way.Name) && (way.Level <= Level || way.IsWaiting(home)))];
        if ((due.FirstOrDefault(way => way.IsWaiting(home)) ?? due.FirstOrDefault()) is not { } come)
            return;
        Met.Add(come.Name);
        home["newWay"] = come.Name;
    }

    /// <summary>Tells the home screen which buttons it doesn't show yet.</summary>
    public void AddTo(Player player, JsonObject home)
    {
        int level = player.Section<Progress>().Level;
        home["laterWays"] = Wire.List(Later
            .Where(way => !Met.Contains(way.Name) && (way.News == News.Own || way.Level > level))
            .Select(way => way.Name));
    }

    /// <param name="Waits">The member of the home data that tells whether something waits behind the button.</param>
    private sealed record Way(string Name, int Level, News News, string Waits)
    {
        public bool IsWaiting(JsonObject home) => Waits != "" && home[Waits] is JsonValue value && value.ToJsonString() is not ("false" or "0");
    }
}
