namespace Game.Data;

/// <summary>A card that gives fixed experience or levels when it is fed to another.</summary>
public sealed class GDS_SpecialEnhanceVO
{
    public int switchSpecial;
    public int addExp;

    /// <summary>Levels given; takes precedence over <see cref="addExp"/>.</summary>
    public int addLvl;
}
