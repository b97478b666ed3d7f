namespace Game.Data;

/// <summary>The static data and the texts, each left out when the client's copy is current.</summary>
public sealed class UpgradeVO : BaseVO
{
    public UP_GDSVO? gds;
    public UP_STRVO? str;
}
