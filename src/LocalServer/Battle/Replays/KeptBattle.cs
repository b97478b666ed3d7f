namespace LocalServer.Battle.Replays;

/// <summary>The records of a battle or a series, kept so that they can be watched again.</summary>
public sealed record KeptBattle(Replay Summary, JsonArray Records, bool IsSeries)
{
    internal const string Last = "last";

    /// <param name="slot">A number of the shelf, or <see cref="Last"/>.</param>
    internal static string IdOf(Player player, object slot) => FormattableString.Invariant($"{player.Uid}/{slot}");
}
