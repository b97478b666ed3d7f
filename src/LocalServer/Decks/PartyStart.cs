namespace LocalServer.Decks;

public static class PartyStart
{
    /// <summary>Late, so that it chooses from all cards that other subsystems give.</summary>
    [StartsWith(StartingState.New, Order = 10)]
    [StartsWith(StartingState.Rich, Order = 10)]
    public static void Arrange(Player player) => Parties.Arrange(player);
}
