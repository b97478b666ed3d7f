namespace LocalServer.Home;

/// <summary>New levels open new places, and the steward says a word about each when the player comes home.</summary>
public sealed class LevelNews
{
    /// <summary>Who has done this has found all that she would speak of. At other levels she names several things, such as a second squad.</summary>
    private static readonly (Feature Feature, Deed Deed)[] Discoveries =
    [
        (Feature.Events, Deed.DailyChestOpened), (Feature.SlotMachine, Deed.SlotMachineSpun), (Feature.Guild, Deed.GuildJoined),
        (Feature.Auction, Deed.BidPlaced), (Feature.Adverts, Deed.AdvertWatched),
    ];

    /// <summary>The level up to which she has spoken; 0 for those who were there before she began to.</summary>
    public int Level { get; set; }

    [StartsWith(StartingState.New)]
    [StartsWith(StartingState.Rich)]
    public static void Begin(Player player) => player.Section<LevelNews>().Level = player.Section<Progress>().Level;

    /// <summary>Whoever has risen by several levels hears of one at a time.</summary>
    public void Tell(Player player, JsonObject home)
    {
        int level = player.Section<Progress>().Level;
        int next = Level == 0 ? 0 : Unlocks.Between(Level, level).FirstOrDefault(opened => !IsKnown(player, opened));
        if (next > 0)
            home["newLevel"] = next;
        Level = next > 0 ? next : level;
    }

    private static bool IsKnown(Player player, int level) =>
        Discoveries.Any(way => Unlocks.LevelOf(way.Feature) == level && player.Tally(way.Deed) > 0);
}
