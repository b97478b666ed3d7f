namespace LocalServer.Players;

/// <summary>Puts a player into one of the known states. Each subsystem says by <see cref="StartsWithAttribute"/> what they have there.</summary>
internal static class Newcomer
{
    private static readonly ILookup<StartingState, Action<Player>> Steps = Marked.Methods<StartsWithAttribute, Action<Player>>()
        .OrderBy(step => step.Mark.Order)
        .ToLookup(step => step.Mark.State, step => step.Run);

    public static void Start(Player player, int realm)
    {
        var profile = player.Section<Profile>();
        profile.Name = FormattableString.Invariant($"Wanderer {player.Uid % 10_000}");
        player.EnterRealm(realm);
        profile.Joined = player.Now;
        Take(player, StartingState.New);
    }

    /// <summary>In another realm. The player's gems come along, so those of a newcomer come only once.</summary>
    public static void StartAgain(Player player, int realm)
    {
        Start(player, realm);
        player.Section<Profile>().HasBegunBefore = true;
        player.Section<Purse>().Amounts.Remove(PlayerValue.Gems);
    }

    public static void Become(Player player, StartingState state)
    {
        int realm = player.Section<Profile>().Realm;
        player.LeaveRealm();
        player.StartOver();
        Start(player, realm);
        if (state == StartingState.New)
            return;

        Take(player, StartingState.Settled);
        if (state != StartingState.Settled)
            Take(player, state);
    }

    [Moment("settled")]
    public static void Settle(Journey journey) => journey.Do(player => Become(player, StartingState.Settled));

    [Moment("rich")]
    public static void Enrich(Journey journey) => journey.Do(player => Become(player, StartingState.Rich));

    private static void Take(Player player, StartingState state)
    {
        foreach (var step in Steps[state])
            step(player);
    }
}
