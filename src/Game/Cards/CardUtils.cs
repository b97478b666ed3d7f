namespace Game.Cards;

/// <summary>Built-in card art on plain pictures, the cards of a notification, and the combos worth showing.</summary>
public static class CardUtils
{
    public static void SetShader(Picture ut) => ut.Material = Material.Find(Material.Tinted);

    public static void SetArgs(Picture ut, Pivot pivot, bool bMakePixelPerfect)
    {
        if (bMakePixelPerfect)
            ut.MakePixelPerfect();
        ut.Pivot = pivot;
    }

    public static void SetCard_126(Picture ut, string cardId, Pivot pivot, bool bMakePixelPerfect) =>
        Show(ut, TextureManager.Instance.GetSmallCard(cardId), pivot, bMakePixelPerfect);

    public static void SetCard_195(Picture ut, string cardId, Pivot pivot, bool bMakePixelPerfect) =>
        Show(ut, TextureManager.Instance.GetCard(cardId), pivot, bMakePixelPerfect);

    public static void SetCard_360(Picture ut, string cardId, Pivot pivot, bool bMakePixelPerfect) =>
        Show(ut, TextureManager.Instance.GetMiddleCard(cardId), pivot, bMakePixelPerfect);

    /// <summary>Shows no card.</summary>
    public static void SetCardNull(Picture ut) => ut.Material = null;

    /// <summary>The combos that don't consist of a single card; null when there are none at all.</summary>
    public static ComboItemVO[]? FilterCombos(ComboItemVO[]? combos) =>
        combos is { Length: > 0 } ? [.. combos.Where(combo => combo.cards is { Count: not 1 })] : null;

    /// <summary>The cards that a notification brings: several, or one by its id.</summary>
    public static IEnumerable<DeckItemVO> CardsOf(object? body) => body switch
    {
        IEnumerable<DeckItemVO> cards => cards,
        string id when GDSProxy.Instance.GetCardDeckItemVO(id) is { } card => [card],
        _ => [],
    };

    private static void Show(Picture ut, Texture? texture, Pivot pivot, bool bMakePixelPerfect)
    {
        SetShader(ut);
        ut.Texture = texture;
        SetArgs(ut, pivot, bMakePixelPerfect);
    }
}
