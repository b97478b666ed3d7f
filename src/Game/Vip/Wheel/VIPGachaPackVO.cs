namespace Game.Vip.Wheel;

public sealed class VIPGachaPackVO
{
    public int exchangeId;

    /// <summary>Seconds until the exchange offers another card.</summary>
    public int timeLeft;

    public List<QuestRewardNewVO>? reward;

    /// <summary>The slots of the wheel, or what the exchange asks.</summary>
    public List<QuestRewardNewVO>? items;

    private readonly long arrival = Utils.getUnixTime_UTC_NOW();

    /// <summary>What is left of <see cref="timeLeft"/> now.</summary>
    public int SecondsLeft => (int)Math.Max(0, arrival + timeLeft - Utils.getUnixTime_UTC_NOW());
}
