namespace LocalServer.Pvp.Arenas;

public static class ArenaMoments
{
    /// <summary>The Crown Games have just ended, and the lobby counts down to the next ones.</summary>
    [Moment("arena.crown.closed")]
    public static void BetweenGames(Journey journey) => journey.WaitUntil(journey.WaitFor("arena.crown").End);

    /// <summary>The last hour of the shard hunt.</summary>
    [Moment("arena.shards.late")]
    public static void EndOfHunt(Journey journey) => journey.WaitUntil(journey.WaitFor(ShardHunt.Key).End - Calendar.Hour);
}
