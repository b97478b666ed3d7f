namespace Game.Events.Zodiacs;

[StartupMediator(145, ApplicationFacade.MODULE_ZODIAC_SEAL)]
public class ZodiacSealMediator(ZodiacSealView mInnerView) : GameModuleMediator("ZodiacSealMediator", mInnerView)
{
    private ZodiacSealVO? mInnerData;

    /// <summary>The star was opened by a fight that still covers this screen.</summary>
    private bool isJustOpened;

    public override string GetModuleName() => ApplicationFacade.MODULE_ZODIAC_SEAL;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_ZODIAC_SEAL, ApplicationFacade.MODULE_ZODIAC_SEAL_DONE, ApplicationFacade.MODULE_ZODIAC_HELP,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_ZODIAC_SEAL, ZodiacSealVO seal):
                (mInnerData, isJustOpened) = (seal, false);
                mInnerView.sealDetail.SetActive(false);
                SoundHelper.PlaySFX(SoundName.ZODIAC_STAR);
                Push();
                break;
            case (ApplicationFacade.MODULE_ZODIAC_SEAL_DONE, ZodiacSealVO done) when done.id == mInnerData?.id && done.star == mInnerData.star:
                mInnerData.status = ZodiacSealStatus.Done;
                isJustOpened = true;
                break;
            case (ApplicationFacade.MODULE_ZODIAC_HELP, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.ZODIAC);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetOTABackground(ZodiacMediator.Background);
        if (mInnerData != null)
            mInnerView.SetContent(mInnerData);
        if (isJustOpened)
            SoundHelper.PlaySFX(SoundName.ZODIAC_OPEN);
        isJustOpened = false;
    }
}
