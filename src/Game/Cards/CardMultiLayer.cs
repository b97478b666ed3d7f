namespace Game.Cards;

/// <summary>A card whose art lies in several layers that move against each other.</summary>
public partial class CardMultiLayer : Component
{
    /// <summary>Every size takes the largest art.</summary>
    public static bool useBigResForAll;

    public EXT_Texture? defaultImg;
    public Sprite? clanSprite;
    public EXT_TiledSprite? border;
    public Panel cardPanel = null!;

    public Card.CardSizeT cardSize { get; set; } = Card.CardSizeT.SIZE_360_540;

    [SetByCode] public string? cardImgID { get; set; }

    public static string GetCardMultiLayerURL(string cardID, Card.CardSizeT size) =>
        AssetBundlePathHelper.GetPathFromRoot($"card/cardPrefab_{(useBigResForAll || size == Card.CardSizeT.SIZE_640_960 ? "s4" : "s3")}_{cardID}", true);

    public void SetContent(DeckItemVO data) { }

    public void ReleaseRes() { }

    public void UpdateFoilEffect() { }
}
