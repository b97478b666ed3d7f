namespace Game.Upgrades.Foil;

/// <summary>Materials that make a card foil, by star. Tiers 1 to 4 are evolve levels, tier 5 is a recast.</summary>
public sealed class GDS_FoilVO
{
    public int foilTier;
    public int CommonStar1, CommonStar2, CommonStar3, CommonStar4, CommonStar5;
    public int CommonStar6, CommonStar7, CommonStar8, CommonStar9;
    public int RareStar1, RareStar2, RareStar3, RareStar4, RareStar5;
    public int RareStar6, RareStar7, RareStar8, RareStar9;
}
