using System.Text.Json.Serialization;

namespace LocalServer.Inventory;

/// <summary>How many pages the player's backpack has.</summary>
public sealed class BackpackPages
{
    public const int SlotsOfPage = 16;
    public const int Most = 10;

    private const int GemsOfPage = 20;

    public int Count { get; set; } = 3;

    /// <summary>As many stacks find room.</summary>
    [JsonIgnore]
    public int Slots => Count * SlotsOfPage;

    /// <summary>The gems that one more page costs somebody with so many.</summary>
    public static int PriceAfter(int pages) => pages * GemsOfPage;
}
