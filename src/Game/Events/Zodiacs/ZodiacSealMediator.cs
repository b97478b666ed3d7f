namespace Game.Events.Zodiacs;

[StartupMediator(145, ApplicationFacade.MODULE_ZODIAC_SEAL)]
public sealed class ZodiacSealMediator(ZodiacSealView mInnerView) : GameModuleMediator("ZodiacSealMediator", mInnerView)
{
    private ZodiacSealVO? mInnerData;

    /// <summary>The star was opened by a fight that still covers this screen.</summary>
    private bool isJustOpened;

    public override string GetModuleName() => ApplicationFacade.MODULE_ZODIAC_SEAL;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetOTABackground(ZodiacMediator.Background);
        if (mInnerData != null)
            mInnerView.SetContent(mInnerData);
        if (isJustOpened)
            SoundHelper.PlaySFX(SoundName.ZODIAC_OPEN);
        isJustOpened = false;
    }

    [Hears(ApplicationFacade.MODULE_ZODIAC_SEAL)]
    private void Open(ZodiacSealVO seal)
    {
        (mInnerData, isJustOpened) = (seal, false);
        mInnerView.sealDetail.SetActive(false);
        SoundHelper.PlaySFX(SoundName.ZODIAC_STAR);
        Push();
    }

    [Hears(ApplicationFacade.MODULE_ZODIAC_SEAL_DONE)]
    private void MarkOpened(ZodiacSealVO done)
    {
        if (done.id != mInnerData?.id || done.star != mInnerData.star)
            return;
        mInnerData.status = ZodiacSealStatus.Done;
        isJustOpened = true;
    }

    [Hears(ApplicationFacade.MODULE_ZODIAC_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.ZODIAC);
}
