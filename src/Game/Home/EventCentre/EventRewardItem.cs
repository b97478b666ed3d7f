namespace Game.Home.EventCentre;

/// <summary>Something that an event pays. A click on a card opens its profile.</summary>
public sealed class EventRewardItem : Component
{
    public Card cardItem = null!;
    public ViewObject itemGround = null!;
    public Label qnyLabel = null!;
    public EXT_Texture itemIcon = null!;
    public OTA_Texture OTAItemIcon = null!;

    private RewardVO? rvo;

    public void SetContent(RewardVO reward)
    {
        rvo = reward;
        var card = reward.card?.FirstOrDefault();
        cardItem.SetActive(card != null);
        itemGround.Active = card == null;
        if (card != null)
            cardItem.SetContent(card, null);
        else if (reward.extra?.FirstOrDefault() is { } thing)
            ShowThing(thing);
    }

    private void ShowThing(RewardBaseVO thing)
    {
        string name = "", description = "", icon = "";
        ResourcePathConfig.ItemPathConfig(thing.type, thing.subtype, ref name, ref description, ref icon);
        bool isDownloaded = ResourcePathConfig.IsOTAItem(thing.subtype);
        itemIcon.SetActive(!isDownloaded);
        OTAItemIcon.SetActive(isDownloaded);
        if (isDownloaded)
            OTAItemIcon.SetMiscRes(icon);
        else
            itemIcon.setTexturePath(icon);
        qnyLabel.Text = CommonReward.Amount(thing.count);
    }

    private void OnClick()
    {
        if (rvo?.card?.FirstOrDefault() is { } card)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, card);
    }
}
