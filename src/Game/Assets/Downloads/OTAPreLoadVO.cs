namespace Game.Assets.Downloads;

/// <summary>The art that a reply needs.</summary>
public sealed class OTAPreLoadVO
{
    public OTAPreLoadCard? card;
    public OTAPreLoadBoss? boss;
    public List<string>? misc;
    public List<string>? scene;
}
