namespace LocalServer.Players;

/// <summary>A section of a player's state that keeps one type of goods.</summary>
public interface IGoodsKeeper
{
    /// <summary>How many of it the player can spend.</summary>
    int Count(Player player, int id);

    void Add(Player player, Goods goods);

    /// <summary>Takes goods that are known to be there.</summary>
    void Take(Player player, Goods goods);
}
