namespace Game.Events.Festivals;

[StartupMediator(134, ApplicationFacade.MODULE_HALLOWEEN)]
public class HalloweenMediator(HalloweenView view) : FestivalBoardMediator("HalloweenMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_HALLOWEEN;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_HALLOWEEN, ApplicationFacade.MODULE_HALLOWEEN_REFRESH_REQ, ApplicationFacade.MODULE_HALLOWEEN_REFRESH_REP,
        ApplicationFacade.MODULE_HALLOWEEN_FLIP_REQ, ApplicationFacade.MODULE_HALLOWEEN_FLIP_REP, ApplicationFacade.MODULE_HALLOWEEN_HELP,
        ApplicationFacade.MODULE_HALLOWEEN_BACK, ApplicationFacade.RESULT_ERROR_POP_FINISHED,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_HALLOWEEN, FestivalInfoVO info):
                Open(info);
                break;
            case (ApplicationFacade.MODULE_HALLOWEEN_REFRESH_REQ, _):
                if (CanPay(mInnerInfo?.refreshCostGems))
                    Festival.RefreshHalloween();
                break;
            case (ApplicationFacade.MODULE_HALLOWEEN_REFRESH_REP, FestivalInfoVO info):
                view.SetRewardContent(info, reset: false);
                break;
            case (ApplicationFacade.MODULE_HALLOWEEN_FLIP_REQ, int tile):
                if (CanPay(mInnerInfo?.gemCost))
                    Festival.FlipHalloweenItem(tile);
                break;
            case (ApplicationFacade.MODULE_HALLOWEEN_FLIP_REP, FestivalFlipVO flip):
                Flip(flip);
                break;
            case (ApplicationFacade.MODULE_HALLOWEEN_HELP, _):
                ShowHelp();
                break;

            // The end of either festival leads home.
            case (ApplicationFacade.RESULT_ERROR_POP_FINISHED, BaseVO { code: ServerErrorCode.FESTIVAL_OUT_OF_TIME }):
            case (ApplicationFacade.MODULE_HALLOWEEN_BACK, _):
                GoHome();
                break;
        }
    }

    protected override void OnNewDay() => Festival.RequestHalloween();
}
