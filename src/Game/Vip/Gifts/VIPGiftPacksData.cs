namespace Game.Vip.Gifts;

/// <summary>Gifts that are renewed together.</summary>
public sealed class VIPGiftPacksData
{
    public List<VIPGiftPackData>? Packs;
    public int LeftTimeInSecs;
}
