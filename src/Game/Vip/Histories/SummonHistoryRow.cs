using System.Globalization;

namespace Game.Vip.Histories;

/// <summary>A past summon: its card, which a tap opens, and its time.</summary>
public abstract class SummonHistoryRow<TEntry> : Component where TEntry : GachaEventVO
{
    public ItemIcon icon = null!;
    public Label lableTime = null!;

    private DeckItemVO? card;

    /// <summary>Whole days once one has passed, else the time of day.</summary>
    public static string GetDateSpan(long seconds)
    {
        var time = DateTimeOffset.FromUnixTimeSeconds(seconds);
        int days = (Clock.UtcNow - time).Days;
        return days >= 1
            ? DataStr.getString("guild.members.lastLogin_ago", days)
            : TimeZoneInfo.ConvertTime(time, Clock.Source.Zone).ToString("t", CultureInfo.CurrentCulture);
    }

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
