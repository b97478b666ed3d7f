using LocalServer.Battle.Replays;

namespace LocalServer.Battle;

/// <summary>Every battle that a player fights and watches goes through here: it can then be saved as a replay, and counts as a deed.</summary>
public static class LastBattle
{
    /// <summary>Returns what a reply has under "battle".</summary>
    public static JsonObject Keep(Player player, Outcome outcome)
    {
        Keep(player, [outcome], isSeries: false);
        return outcome.Record;
    }

    /// <summary>Returns what a reply has under "battles".</summary>
    public static JsonArray Keep(Player player, IReadOnlyList<Outcome> series)
    {
        Keep(player, series, isSeries: true);
        return Wire.List(series.Select(outcome => outcome.Record));
    }

    private static void Keep(Player player, IReadOnlyList<Outcome> battles, bool isSeries)
    {
        bool won = battles[^1].Won;
        var records = Wire.List(battles.Select(outcome => outcome.Record.DeepClone()));
        player.Turn.Keep(KeptBattle.IdOf(player, KeptBattle.Last), new KeptBattle(Replay.Of(battles[0].Self.Party, won), records, isSeries));
        player.Section<BattleNews>().IsBattleOn = true;
        player.Did(Deed.BattleFought);
        if (won)
            player.Did(Deed.BattleWon);
    }
}
