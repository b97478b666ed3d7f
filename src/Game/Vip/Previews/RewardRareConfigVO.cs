namespace Game.Vip.Previews;

/// <summary>What an event or an offer can give.</summary>
public sealed class RewardRareConfigVO
{
    public int id;
    public int eventType;
    public int eventId;
    public List<RareItemVO>? RewardRare;
}
