namespace Game.Vip.Boxes;

/// <summary>The cards of a box, drawn or not.</summary>
public sealed class BoxGachaRewardVO : BaseVO
{
    /// <summary>Only id, level and the mark "collected" count.</summary>
    public List<DeckItemVO>? box;

    public List<RewardItemVO>? fixedRewards;

    [NotOnWire] public GachaItemVO? gachaItem;

    /// <summary>The same cards as whole records, without those that the static data lacks.</summary>
    [NotOnWire] public List<DeckItemVO> finalDeck = [];

    public void BuildDeck()
    {
        finalDeck = [];
        foreach (var entry in box ?? [])
        {
            if (GDSProxy.Instance.gds_GetDeckItemVO(entry.id) is not { } card)
                continue;
            (card.collected, card.level) = (entry.collected, entry.level);
            GDSProxy.Instance._Update_HP_ATK(card);
            finalDeck.Add(card);
        }
    }
}
