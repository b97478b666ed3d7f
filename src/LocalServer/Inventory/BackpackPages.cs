namespace LocalServer.Inventory;

/// <summary>How many pages of the backpack the player has got for good.</summary>
public sealed class BackpackPages
{
    public const int SlotsOfPage = 16;
    public const int Most = 10;

    private const int GemsOfPage = 20;

    public int Count { get; set; } = 3;

    /// <summary>How many there are at present. What always finds room fills further ones, and the rest of those can be used too.</summary>
    public static int Of(Player player)
    {
        int filled = (player.Section<Backpack>().StacksIn(player) + SlotsOfPage - 1) / SlotsOfPage;
        return Math.Max(player.Section<BackpackPages>().Count, filled);
    }

    /// <summary>The gems that one more page costs somebody with this many.</summary>
    public static int PriceAfter(int pages) => pages * GemsOfPage;
}
