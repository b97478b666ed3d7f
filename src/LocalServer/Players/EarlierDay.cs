using LocalServer.Storage;

namespace LocalServer.Players;

/// <summary>
/// A player as an earlier version has saved them, in the middle of a day that this one goes on with. <see cref="Today"/> counts what there is only
/// so often a day; the first versions did so in each mode's own section.
/// </summary>
public sealed class EarlierDay
{
    internal EarlierDay(Player player) => Player = player;

    public Player Player { get; }

    /// <summary>The section as the earlier version has stored it, or null.</summary>
    public JsonNode? Section<T>() => Read(Owner.OfPlayer(Player.Uid), Owner.KindOf<T>());

    /// <summary>Brings a whole section along whose class has another name now.</summary>
    public void Rename<T>(string earlier) where T : class => Player.RenameSection<T>(earlier);

    /// <summary>The realm's record under the player's uid, likewise.</summary>
    public JsonNode? Record<T>() => Read(Owner.OfRecords<T>(Player.Turn.Realm), Turn.Key(Player.Uid));

    /// <summary>The state if it is of this day, otherwise null.</summary>
    /// <param name="day">The member that has its day.</param>
    public JsonNode? OfToday(JsonNode? state, string day = "Day") => (long?)state?[day] == Player.Today ? state : null;

    /// <summary>What there is once a day was had if the section is of this day.</summary>
    public void CountGift<T>(string what, string day = "Day")
    {
        if (OfToday(Section<T>(), day) != null)
            Player.Section<Today>().Counts[what] = 1;
    }

    /// <summary>Takes over the number of tries if the state is of this day.</summary>
    public void Count(string what, JsonNode? state, string number = "Count")
    {
        if (OfToday(state) is { } tries)
            Player.Section<Today>().Counts[what] = Number(tries, number);
    }

    public static int Number(JsonNode state, string name) => (int?)state[name] ?? 0;

    private JsonNode? Read(string owner, string name) =>
        Player.Server.Rows.Of(owner).TryGetValue(name, out byte[]? json) ? JsonNode.Parse(json) : null;
}
