namespace LocalServer.Inventory;

/// <summary>Things that belong to the player's account and wait here until they are taken into this realm.</summary>
public sealed class CardVault
{
    /// <summary>Written as goods are: "1_33:2".</summary>
    public List<string> Content { get; set; } = [];

    public void Store(params ReadOnlySpan<Goods> goods)
    {
        foreach (var one in goods)
            Content.Add(one.ToString());
    }
}
