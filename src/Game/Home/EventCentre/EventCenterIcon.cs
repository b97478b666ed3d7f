namespace Game.Home.EventCentre;

/// <summary>An event on the home screen: its picture, its name and the time left, with the cards that it pays.</summary>
public sealed class EventCenterIcon : Component
{
    public OTA_Texture tex = null!;
    public Label eventName = null!;
    public Label countDownLbl = null!;
    public ViewObject countDownObj = null!;

    private List<Card> arr_cards = [];
    private EventItemInfo? data;
    private Color usualColor;

    public void SetContent(EventItemInfo info)
    {
        data = info;
        tex.SetEventCenterIcon(info.img1);
        eventName.Text = info.name;
        UpdateTime();
        SetCards(info);
    }

    /// <summary>Each place shows the first card of the reward with its number.</summary>
    public void SetCards(EventItemInfo? info)
    {
        for (int i = 0; i < arr_cards.Count; i++)
            SetCards(i, info?.rewards?.ElementAtOrDefault(i)?.card?.FirstOrDefault());
    }

    public void SetCards(int place, DeckItemVO? card)
    {
        arr_cards[place].SetActive(card != null);
        if (card != null)
            arr_cards[place].SetContent(card, null);
    }

    public void UpdateTime()
    {
        if (data == null)
            return;
        long left = data.endTime - Utils.getUnixTime_UTC_NOW();
        bool isCounting = left >= 0 && !data.isAlways;
        countDownObj.Active = isCounting;
        countDownLbl.Text = !isCounting ? ""
            : left >= 2 * Utils.secondsPerDay ? Utils.GetDays(left) + DataStr.getString("arena.listitem.downcount.day")
            : Utils.FormatDowncountByHour(left);
        countDownLbl.Color = left < Utils.secondsPerHour ? EventCenterButton.LastHour : usualColor;
    }

    protected override void Created()
    {
        arr_cards = Object.GetAll<Card>(hiddenToo: true);
        usualColor = countDownLbl.Color;
        SetCards(null);
    }

    protected override void FirstShown() => CallLater(UpdateTime, 1, 1);
}
