namespace Game.Vip.Targets;

/// <summary>The cards of an offer among which the player may mark one.</summary>
public sealed class TargetGachaVO : BaseVO
{
    public List<string>? cardIds;

    [NotOnWire] public List<DeckItemVO> cards = [];

    [NotOnWire] public string? gachaID;

    /// <summary>How much more often the marked card comes.</summary>
    [NotOnWire] public float targetAddRate;

    /// <summary>The card that is marked already; empty for none.</summary>
    [NotOnWire] public string? targetCardID;

    [NotOnWire] public int stars;

    [NotOnWire] public bool isInVipGacha;

    public void fixData(string? gachaid, float addrate, string targetid, int star)
    {
        cards = [.. (cardIds ?? []).Select(GDSProxy.Instance.GetCardDeckItemVO).OfType<DeckItemVO>()];
        (gachaID, targetAddRate, targetCardID, stars) = (gachaid, addrate, targetid, star);
    }

    public void Clear()
    {
        cards.Clear();
        (gachaID, targetAddRate, targetCardID) = (null, 0, null);
    }
}
