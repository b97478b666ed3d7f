namespace Game.Events.DailyChests;

[StartupMediator(157, DailyChestModule.PanelKey)]
public class DailyChestMediator(DailyChestModule moduleView) : ModuleMediator(NAME, moduleView)
{
    public const string NAME = "DailyChestMediator";
    public const string GET_DAILY_CHEST_INFO = "get_daily_chest_info";
    public const string CLAIM_CHEST = "daily_chest_claim_chest";

    private const float Depth = -300;

    private static DailyChestProxy Chests => ProxyManager.GetProxy<DailyChestProxy>()!;

    public override string GetModuleName() => NAME;

    public override void OnRegister() => moduleView.OnCloseClick = () => Pop();

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), GET_DAILY_CHEST_INFO, CLAIM_CHEST];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (GET_DAILY_CHEST_INFO, DailyChest.DailyChestVO info):
                if (!isActive)
                    Push(needBottom: true);
                moduleView.SetContent(info);
                break;
            case (GET_DAILY_CHEST_INFO, _):
                Chests.GetInfo();
                break;
            case (CLAIM_CHEST, DailyChest.ClaimVO claim):
                moduleView.ClaimSuccess(claim);
                break;
            case (CLAIM_CHEST, int day) when moduleView.freeChance:
                Chests.ClaimChest(day);
                break;
            case (CLAIM_CHEST, int day):
                ConfirmationExtension.GetConfirmationVO("shardChest.hint.buyConfirm", Utils.LongNumber(moduleView.Price))
                    .SetOkClickHandler(() => Chests.ClaimChest(day))
                    .ShowConfirmView();
                break;
        }
    }

    public override void OnModuleSwitchedIn() => moduleView.LocalPosition = moduleView.LocalPosition with { Z = Depth };

    protected override void LoadAgain() => Chests.GetInfo();
}
