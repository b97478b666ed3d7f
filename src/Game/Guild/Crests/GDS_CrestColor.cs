namespace Game.Guild.Crests;

public sealed class GDS_CrestColor
{
    public int CrestColorID;

    /// <summary>0 a base colour, 1 a primary colour.</summary>
    public int CrestColorType;

    public bool IsPremium;

    // 0 to 255.
    public int CrestColorR;
    public int CrestColorG;
    public int CrestColorB;
}
