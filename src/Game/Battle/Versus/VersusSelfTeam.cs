namespace Game.Battle.Versus;

/// <summary>A side's leader, large and in its frame.</summary>
public class VersusSelfTeam : Component
{
    public OTA_Texture art = null!;

    public VersusSideVO? selfVO { get; private set; }

    public void SetContent(VersusSideVO side)
    {
        selfVO = side;
        if (side.hero is { } hero)
            Show(hero.imgID, hero.IsFoil);
    }

    public void Show(int imgID, bool isFoil) =>
        art.SetLatestCardRes(Utils.IntToString(imgID), Card.CardSizeT.SIZE_640_960, AssetPoolId.CARD_640, bFoil: isFoil);
}
