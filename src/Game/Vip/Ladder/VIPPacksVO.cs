namespace Game.Vip.Ladder;

/// <summary>The packs of VIP time. The first is the one that the player owns; its price is negative.</summary>
public sealed class VIPPacksVO : ItemsVO
{
    public bool CanClaimGift;
}
