namespace Game.Quests.CityEvents;

/// <summary>How the player stands in a city event.</summary>
public partial class CityEventCityDetailsView : Component
{
    /// <summary>Shows the alert in place of a reply that says the event is over; false for any other reply.</summary>
    public static bool AlertsOf(BaseVO reply, bool bIsInMapArea)
    {
        if (reply.logicCode is not (ELogicCode.CITY_EVENT_END_ERROR or ELogicCode.CITY_EVENT_HIDE_ERROR))
            return false;
        ShowTimeOutAlert(reply.logicCode == ELogicCode.CITY_EVENT_HIDE_ERROR, bIsInMapArea);
        return true;
    }

    /// <param name="hideTimeOut">The event has left the map, so the player returns there.</param>
    /// <param name="bIsInMapArea">The event's areas are on screen already.</param>
    public static void ShowTimeOutAlert(bool hideTimeOut, bool bIsInMapArea)
    {
        var alert = ConfirmationExtension.GetConfirmationVOWithOneButton("common.cityevent.timeout");
        alert.bIngoreMask = true;
        if (hideTimeOut)
            alert.SetOkClickHandler(
                () => ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST));
        else if (!bIsInMapArea)
            alert.SetOkClickHandler(() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_QUEST_AREA));
        alert.ShowConfirmView();
    }
}
