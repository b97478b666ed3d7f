namespace Game.Inventory.Cells;

/// <summary>Names and draws reward entries, and brings them into the shape of reward pop-ups.</summary>
public sealed class QuestRewardsUtility : BaseSingleton<QuestRewardsUtility>
{
    public void SetContent(ItemIcon icon, QuestRewardNewVO? reward) => icon.Show(reward);

    public string? GetItemName(QuestRewardNewVO? reward) => reward switch
    {
        { card: { } card } => Names.OfCard(card.id),
        { extra: { } thing } => NameOf(thing),
        { equip: { } equipment } => NameOf(equipment),
        _ => null,
    };

    /// <summary>The cards and the other things apart. Equipment has no place there.</summary>
    public RewardVO ConvertToRewardVO(IReadOnlyCollection<QuestRewardNewVO>? rewards)
    {
        List<DeckItemVO> cards = [.. (rewards ?? []).Select(reward => reward.card).OfType<DeckItemVO>()];
        List<RewardBaseVO> others = [.. (rewards ?? []).Where(reward => reward.card == null).Select(reward => reward.extra).OfType<RewardBaseVO>()];
        return new RewardVO { card = cards.Count > 0 ? cards : null, extra = others.Count > 0 ? others : null };
    }

    private static string? NameOf(RewardBaseVO thing)
    {
        thing.fixData();
        return thing.fix_name;
    }
}
