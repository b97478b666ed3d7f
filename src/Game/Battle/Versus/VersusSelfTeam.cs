namespace Game.Battle.Versus;

/// <summary>A side's leader, large and in its frame.</summary>
public class VersusSelfTeam : Component
{
    public OTA_Texture art = null!;
    public Sprite border = null!;

    public VersusSideVO? selfVO { get; private set; }

    public void SetContent(VersusSideVO side)
    {
        selfVO = side;
        if (side.hero is { } hero)
            Show(hero.imgID, hero.IsFoil, hero.borderType);
    }

    public void Show(int imgID, bool isFoil, int borderType)
    {
        art.SetLatestCardRes(Utils.IntToString(imgID), Card.CardSizeT.SIZE_640_960, AssetPoolId.CARD_640, bFoil: isFoil);
        border.SpriteName = BorderSpriteName.getSpriteByBorderType3(borderType);
    }
}
