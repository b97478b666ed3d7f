namespace Game.Vip.Wheel;

/// <summary>What a turn of the wheel has brought: the first card of the drop, and the prize of a slot.</summary>
public sealed class VIPGachaResultVO : GachaResultVO
{
    public List<QuestRewardNewVO>? item;
    public VIPGachaPackVO? SummonPack;
}
