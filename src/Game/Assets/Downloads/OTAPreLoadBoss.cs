namespace Game.Assets.Downloads;

public sealed class OTAPreLoadBoss
{
    public List<int>? size2;

    /// <summary>The bosses whose art is wanted.</summary>
    public List<int>? size3;
}
