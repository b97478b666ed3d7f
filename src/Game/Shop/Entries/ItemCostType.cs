namespace Game.Shop.Entries;

public enum ItemCostType
{
    /// <summary>A value of the player, such as gold.</summary>
    Normal = 0,
    Item = 1,
    Card = 2,
    Jeton = 3,
}
