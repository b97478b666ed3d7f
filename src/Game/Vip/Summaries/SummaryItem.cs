namespace Game.Vip.Summaries;

/// <summary>A card or a piece of equipment in the summary.</summary>
public sealed class SummaryItem : Component
{
    public Card card = null!;
    public NewReward equipment = null!;
    public Sprite focusSprite = null!;

    public object? Data { get; private set; }

    public void SetContent(object thing)
    {
        Data = thing;
        card.SetActive(thing is DeckItemVO);
        card.SetDecorator(thing as DeckItemVO);
        equipment.SetActive(thing is EquipmentData);
        if (thing is EquipmentData piece)
            equipment.SetContent(new QuestRewardNewVO { equip = piece, count = 1 });
    }

    public void OnClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, Data);
}
