namespace Game.Vip.Histories;

/// <summary>A past summon: its card, which a tap opens, and its time.</summary>
public abstract class SummonHistoryRow<TEntry> : Component where TEntry : GachaEventVO
{
    public ItemIcon icon = null!;
    public Label lableTime = null!;

    private DeckItemVO? card;

    public static string GetDateSpan(long seconds) => Utils.TimeOrDaysAgo(seconds);

    public void SetContent(TEntry entry)
    {
        card = GDSProxy.Instance.gds_GetDeckItemVO(entry.cardId);
        icon.Show(card);
        lableTime.Text = GetDateSpan(entry.time);
        Describe(entry, Names.OfCard(entry.cardId));
    }

    protected abstract void Describe(TEntry entry, string cardName);

    protected void OnClick()
    {
        if (card != null)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, card);
    }
}
