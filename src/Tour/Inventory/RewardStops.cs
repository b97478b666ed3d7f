namespace Tour.Inventory;

public sealed class RewardStops
{
    private const string Mixed = "2_15:1,1_2:3,1_10080:120,3_4:25000,3_6:50,1_1004:1,4_18001:1,3_5:200";

    [Stop("rewards.cells")]
    private static void Cells(Visit visit) => visit.Show("Gallery/Rewards");

    [Stop("rewards.tiers")]
    private static void Tiers(Visit visit) => visit.Show("Gallery/RewardTiers");

    [Stop("rewards.tips")]
    private static void Tips(Visit visit) => visit.Show("Gallery/RewardTips");

    [Stop("rewards.crests")]
    private static void Crests(Visit visit) => visit.Show("Gallery/GuildCrests");

    [Stop("rewards.chest")]
    private static void Chest(Visit visit)
    {
        visit.See<HomePanelView>();
        new GiftVO(ItemHelper.ConvertToBaseItemVoArray(Mixed)!).Show("home.event.10");
        visit.OpenGift().Film(3).WaitFor("@gift.tap.close");
    }

    [Stop("rewards.chest.closed")]
    private static void ClosedChest(Visit visit)
    {
        visit.See<HomePanelView>();
        new GiftVO(ItemHelper.ConvertToBaseItemVoArray(Mixed)!).Show("home.event.10");
        visit.WaitFor("@gift.tap.open").Wait(1);
    }

    [Stop("rewards.stay")]
    private static void Stay(Visit visit) => visit.See<HomePanelView>().Wait(301).OpenGift().See<ConfirmDialogView>();

    [Stop("rewards.catalog")]
    private static void Catalog(Visit visit) =>
        visit.Menu("catalog").Menu(ApplicationFacade.CATALOG_REWARD).OpenGift().WaitFor("@gift.tap.close");

    [Stop("rewards.advert")]
    private static void Advert(Visit visit) =>
        visit.Send(ApplicationFacade.MODULE_REWARD_DETAILS, new WatchAdInfoVO { rewards = "3_6:5,1_2:1,2_15:1" }).See<RewardDetailsView>();

    [Stop("rewards.dialog")]
    private static void Dialog(Visit visit)
    {
        var dialog = Add<TierGachaRewardDialog>(visit);
        dialog.setRewards(RewardEntries.Of("2_15:1,1_4:2,3_6:50"));
        dialog.show(true);
    }

    [Stop("rewards.dialog.back")]
    private static void BackFromCard(Visit visit)
    {
        Dialog(visit);
        visit.Tap<ExtraReward>(slot => slot.reward.IsCard).See<CardBrowser>().Wait(1).Back().See<TierGachaRewardDialog>()
            .Wait(1).WaitFor(() => visit.Find<TierGachaRewardDialog>().rewards[0].reward.ota_icon!.texture!.Texture is { IsDiscarded: false });
    }

    [Stop("rewards.score")]
    private static void Score(Visit visit)
    {
        visit.See<HomePanelView>();
        MainContainer.ShowCityEventScoreReward(RewardEntries.Of("1_1004:1")[0], 500, 10052, MainContainer.instance!.RootPanel.Object);
        visit.See<TierGachaRewardDialog>();
    }

    /// <summary>A hidden copy of a dialog that screens keep for themselves.</summary>
    internal static T Add<T>(Visit visit) where T : Component
    {
        visit.See<HomePanelView>();
        var dialog = MainContainer.instance!.AddView("Views/" + typeof(T).Name, isShown: false, keepsDepth: true)!;
        dialog.SetParent(visit.Find<HomePanelView>().Object);
        return dialog.Get<T>()!;
    }
}
