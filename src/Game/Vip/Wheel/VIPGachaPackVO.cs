namespace Game.Vip.Wheel;

public class VIPGachaPackVO
{
    public int exchangeId;

    /// <summary>Seconds until the exchange offers another card.</summary>
    public int timeLeft;

    public List<QuestRewardNewVO>? reward;

    /// <summary>The slots of the wheel, or what the exchange asks.</summary>
    public List<QuestRewardNewVO>? items;
}
