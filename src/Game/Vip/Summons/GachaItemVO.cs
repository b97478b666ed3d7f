namespace Game.Vip.Summons;

/// <summary>An offer to summon cards.</summary>
public sealed class GachaItemVO
{
    private const float RateUnit = 10_000;

    public string? name;
    public string? gachaId;

    /// <summary>The ways to pay one summon, tried in this order.</summary>
    public List<GachaCostVO>? cost;

    /// <summary>How many summons one press pays for: "1," and the most, for as many as the player can pay, or "0," and the number.</summary>
    public string? keepTimes;

    public string? desc;

    /// <summary>The stars to show; below 1 they get another caption.</summary>
    public int stars;

    public string? pic;

    public List<string>? cards;

    /// <summary>Names the preview of rewards; empty without one.</summary>
    public string? rewardPreviewId;

    /// <summary>Seconds until the offer ends.</summary>
    public long count;

    /// <summary>The same as a moment, in Unix seconds.</summary>
    [NotOnWire] public long iEndTime;

    /// <summary>The offer is one of several tiers, each of which follows the one before.</summary>
    public bool isTireSommon;

    public string? tierId;
    public string? tierStr;
    public string? tierCardName;
    public string? tierDropRateStrUp;
    public string? tierDropRateStrDown;
    public List<QuestRewardNewVO>? tierRewards;
    public int tierCountDown;

    /// <summary>The player may mark a card that then comes more often.</summary>
    public bool targetable;

    /// <summary>How much more often a marked card comes. It arrives in ten-thousandths.</summary>
    public float addRate;

    [NotOnWire] public DeckItemVO? targetCardVO;

    [NotOnWire] public bool isInVipGacha;

    /// <summary>The cards are drawn from a box without being put back.</summary>
    public bool isBoxGacha;

    /// <summary>The box isn't empty yet.</summary>
    public bool canDoGacha;

    public int leftCardCount;

    /// <summary>For emptying the box.</summary>
    public List<QuestRewardNewVO>? finalReward;

    private long arrivedAt;

    /// <summary>The id as the number by which offers are ordered.</summary>
    public int Number => Utils.NumberOf(gachaId) ?? 0;

    /// <summary>Names the offer's page in the event centre, and the offer from there.</summary>
    public string TierKey => "ProcessGacha_" + tierId;

    /// <summary>Its time is up. What stays on offer has no end.</summary>
    public bool HasEnded => (count > 0 || isBoxGacha) && Utils.getUnixTime_UTC_NOW() > iEndTime;

    public long TierSecondsLeft => tierCountDown - (Utils.getUnixTime_UTC_NOW() - arrivedAt);

    /// <summary>The marked card as requests name it.</summary>
    public string TargetId => targetCardVO is { } card ? Utils.IntToString(card.id) : "";

    /// <summary>Once, when the offer arrives: turns its rate into a factor and its seconds into a moment.</summary>
    public void Prepare()
    {
        addRate /= RateUnit;
        arrivedAt = Utils.getUnixTime_UTC_NOW();
        iEndTime = arrivedAt + count;
    }
}
