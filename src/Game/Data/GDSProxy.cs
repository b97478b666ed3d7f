namespace Game.Data;

/// <summary>The game's static data. It registers itself when first used and is dropped with the facade.</summary>
public partial class GDSProxy() : Proxy(NAME)
{
    public const string NAME = "gds_proxy";
}
