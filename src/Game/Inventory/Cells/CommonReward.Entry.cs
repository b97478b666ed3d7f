namespace Game.Inventory.Cells;

// A reward as replies describe it.
public partial class CommonReward
{
    private DeckItemVO? card;

    /// <summary>Shows an entry of a reward list; the cell is empty without one.</summary>
    public void SetContentCustomly(QuestRewardNewVO? entry)
    {
        card = entry?.card;
        if (card is { } shown)
        {
            SetContentCustomly(GDS_TYPE.T_CARD, shown.id, entry!.count);
            ota_icon?.SetLatestCardRes(Utils.IntToString(shown.imgID), Card.CardSizeT.SIZE_126_126);
        }
        else if (entry?.extra is { } thing)
        {
            SetContentCustomly(thing.type, thing.subtype, entry.count);
        }
        else if (entry?.equip is { } equipment)
        {
            SetContentCustomly(GDS_TYPE.T_EQUIPMENT, equipment.id, entry.count);
        }
        else
        {
            Utils.SetLabel(number, "");
            ota_icon?.Release();
        }
    }

    private void OnClick()
    {
        if (openCardProfile && card != null)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, card);
    }
}
