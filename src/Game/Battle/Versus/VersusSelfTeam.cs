namespace Game.Battle.Versus;

/// <summary>A side's leader, large and in its frame.</summary>
public sealed class VersusSelfTeam : Component
{
    public OTA_Texture art = null!;
    public Sprite border = null!;

    public VersusSideVO? selfVO { get; private set; }

    public void SetContent(VersusSideVO side)
    {
        selfVO = side;
        if (side.hero is { } hero)
            Show(hero.imgID, hero.borderType, hero.IsFoil);
    }

    /// <param name="borderType">Null leaves the border as it is.</param>
    public void Show(int imgID, int? borderType, bool isFoil = false)
    {
        art.SetLatestCardRes(Utils.IntToString(imgID), Card.CardSizeT.SIZE_640_960, AssetPoolId.CARD_640, bFoil: isFoil);
        if (borderType != null)
            border.SpriteName = BorderSpriteName.getSpriteByBorderType2(borderType.Value);
    }
}
