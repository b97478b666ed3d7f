namespace Game.Quests.Dragons;

/// <summary>Lists the dragons, and leads to a run against one of them.</summary>
[StartupMediator(146, ApplicationFacade.MODULE_DRAGON_NEST)]
public sealed class DragonNestMediator(DragonNestView view) : GameModuleMediator("DragonNestMediator", view)
{
    private DragonNestItemVO? mCurDragon;

    /// <summary>A run may have changed the counts.</summary>
    private bool mNeedRefresh;

    public override string GetModuleName() => ApplicationFacade.MODULE_DRAGON_NEST;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_boss");
        if (mNeedRefresh)
            DragonNestProxy.Instance?.RequestDragonNest();
    }

    protected override void LoadAgain() => DragonNestProxy.Instance?.RequestDragonNest();

    [Hears(ApplicationFacade.MODULE_DRAGON_NEST)]
    private void Open(DragonNestVO nest)
    {
        view.SetContent(nest);
        mNeedRefresh = false;
        if (!isActive)
            Push();
    }

    [Hears(ApplicationFacade.MODULE_DRAGON_NEST_VS)]
    private void LoadRival()
    {
        mNeedRefresh = true;
        DragonNestProxy.Instance?.GetVSInfo(mCurDragon);
    }

    [Hears(ApplicationFacade.MODULE_DRAGON_NEST_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.DRAGON_NEST);

    [Hears(ApplicationFacade.MODULE_DRAGON_NEST_ENTER)]
    private void Choose(DragonNestItemVO dragon)
    {
        mCurDragon = dragon;
        if (dragon.status == DragonNestStatus.InBattle)
            Resume(dragon);
        else if (ItemProxy.IsItemEnough(dragon.ticketId, dragon.ticketCnt, showBuy: false))
            SendNotification(ApplicationFacade.MODULE_DRAGON_NEST_VS);
        else
            OfferTickets(dragon);
    }

    private void Resume(DragonNestItemVO dragon)
    {
        var boss = new BossItemVO { bossId = dragon.bossId, battleId = dragon.battleId, finder = PlayerInfoProxy.OwnUid };
        DragonNestProxy.Instance?.Battle(boss, VersusSideVO.CurrentParty, mutipleSkip: false);
        mNeedRefresh = true;
    }

    private void OfferTickets(DragonNestItemVO dragon) =>
        new UseItemConfirmationVO("", dragon.ticketId, dragon.ticketCnt, bItemCanUse: false, OnBuyItem, UseItemType.NormalType)
        {
            contentText = DataStr.getString("dragonnest.window.07"),

            // All are bought, so the prompt has to name the price of all.
            ignoreHave = true,
        }.Ask();

    private void OnBuyItem(bool yes)
    {
        if (yes && mCurDragon is { } dragon)
            CommonProxyProvider.ItemProxy?.BuyItems(dragon.ticketId, dragon.ticketCnt, shopIndex: 0, ApplicationFacade.MODULE_DRAGON_NEST_VS);
    }
}
