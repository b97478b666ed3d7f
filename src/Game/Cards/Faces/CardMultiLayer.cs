using System.Collections;

namespace Game.Cards.Faces;

/// <summary>
/// A card whose art lies in layers that move against each other. The art comes as a bundle and is there only while the
/// widget is shown.
/// </summary>
public sealed class CardMultiLayer : Component
{
    /// <summary>The full art shown at the middle size.</summary>
    private const float MiddleZoom = 0.5625f;

    /// <summary>Every size takes the full art.</summary>
    public static bool useBigResForAll;

    /// <summary>Shown until the art is there.</summary>
    public Picture? defaultImg;

    public Sprite? clanSprite;
    public Sprite? border;

    /// <summary>What the art hangs under.</summary>
    public ViewObject cardPanel = null!;

    private readonly EffectCardHelper m_effectCardHelper = new();
    private string? cardImgID_;
    private ViewObject? cardObject_;
    private bool isFoil;

    public Card.CardSizeT cardSize { get; set; } = Card.CardSizeT.SIZE_360_540;

    /// <summary>The art's id. A hidden widget loads it when it is shown.</summary>
    [SetByCode]
    public string? cardImgID
    {
        get => cardImgID_;
        set
        {
            if (value == cardImgID_)
            {
                UpdateFoilEffect();
                return;
            }

            cardImgID_ = value;
            if (IsRunning)
                Load();
        }
    }

    public static string GetCardMultiLayerURL(string cardID, Card.CardSizeT size)
    {
        string prefix = useBigResForAll || size == Card.CardSizeT.SIZE_640_960 ? "s4_" : "s3_";
        return AssetBundlePathHelper.GetPathFromRoot($"card/cardPrefab_{prefix}{cardID}", true);
    }

    public void SetContent(DeckItemVO data)
    {
        isFoil = data.IsFoil;
        cardImgID = Utils.IntToString(data.imgID);
        CardSimple.ShowEmblem(clanSprite, data.clan);
        if (border != null)
            border.SpriteName = BorderSpriteName.getSpriteByBorderType2(data.borderType);
    }

    public void ReleaseRes()
    {
        if (cardObject_.IsAlive())
        {
            FoilCoverEffect.DeleteFoilCoverEffect(cardPanel);
            cardObject_.DestroyNow();
        }

        cardObject_ = null;
        m_effectCardHelper.Release(unload: true);
    }

    /// <summary>Gives the art exactly one shine, or none.</summary>
    public void UpdateFoilEffect()
    {
        if (!cardObject_.IsAlive())
            return;
        FoilCoverEffect.DeleteFoilCoverEffect(cardPanel);
        if (isFoil)
            FoilCoverEffect.AddFoilCoverEffect(cardPanel);
    }

    protected override void Created()
    {
        m_effectCardHelper.RequestSuccess += (_, _) => ShowArt();
        if (defaultImg != null)
        {
            defaultImg.Texture = cardSize switch
            {
                Card.CardSizeT.SIZE_640_960 => OTA_Texture.default_card_s4,
                Card.CardSizeT.SIZE_360_540 => OTA_Texture.default_card_s3,
                _ => null,
            };
        }
    }

    protected override void Enabled() => Load();

    protected override void Disabled() => ReleaseRes();

    private void Load()
    {
        StopRoutines();
        ReleaseRes();
        defaultImg?.SetActive(true);
        clanSprite?.SetActive(false);
        if (!string.IsNullOrEmpty(cardImgID_))
            StartRoutine(Download(cardImgID_));
    }

    /// <summary>A frame later, for widgets that are shown and filled at once.</summary>
    private IEnumerator Download(string id)
    {
        yield return null;
        m_effectCardHelper.Url = GetCardMultiLayerURL(id, cardSize);
        m_effectCardHelper.Request();
    }

    private void ShowArt()
    {
        if (m_effectCardHelper.MakeArt(cardImgID_!, cardPanel) is not { } art)
            return;

        cardObject_ = art;
        if (useBigResForAll && cardSize == Card.CardSizeT.SIZE_360_540)
            art.LocalScale = new Vector3(MiddleZoom, MiddleZoom, 1);
        art.Add<CardLayers>().margin = new Vector2(56.25f);
        defaultImg?.SetActive(false);
        clanSprite?.SetActive(true);
        UpdateFoilEffect();
    }
}
