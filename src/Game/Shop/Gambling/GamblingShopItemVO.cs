namespace Game.Shop.Gambling;

/// <summary>A sealed offer.</summary>
public sealed class GamblingShopItemVO
{
    public const int CardPack = 2;
    public const int Equipment = 4;

    public int id;

    /// <summary>Chooses texts and picture.</summary>
    public int type;

    public int star;

    /// <summary>Below 1 it is a surprise.</summary>
    public int count;

    public int gems;

    /// <summary>Above 0 the price is shown in gold.</summary>
    public int golds;

    /// <summary>The cards that a pack may hold.</summary>
    public List<int> cards = [];
}
