namespace Game.Shop;

/// <summary>The shop.</summary>
public partial class ShopView
{
    /// <summary>The tab on which it opens next.</summary>
    public static int openIdx;
}
