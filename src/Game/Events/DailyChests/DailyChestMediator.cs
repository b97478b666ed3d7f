namespace Game.Events.DailyChests;

[StartupMediator(157, DailyChestModule.PanelKey)]
public sealed class DailyChestMediator(DailyChestModule moduleView) : ModuleMediator(NAME, moduleView)
{
    public const string NAME = "DailyChestMediator";
    public const string GET_DAILY_CHEST_INFO = "get_daily_chest_info";
    public const string CLAIM_CHEST = "daily_chest_claim_chest";

    private const float Depth = -300;

    private static DailyChestProxy Chests => ProxyManager.GetProxy<DailyChestProxy>()!;

    public override string GetModuleName() => NAME;

    public override void OnRegister() => moduleView.OnCloseClick = () => Pop();

    public override void OnModuleSwitchedIn() => moduleView.LocalPosition = moduleView.LocalPosition with { Z = Depth };

    protected override void LoadAgain() => Chests.GetInfo();

    [Hears(GET_DAILY_CHEST_INFO)]
    private void Open(object? answer)
    {
        if (answer is not DailyChest.DailyChestVO info)
        {
            Chests.GetInfo();
            return;
        }

        if (!isActive)
            Push(needBottom: true);
        moduleView.SetContent(info);
    }

    [Hears(CLAIM_CHEST)]
    private void ShowClaim(DailyChest.ClaimVO claim) => moduleView.ClaimSuccess(claim);

    [Hears(CLAIM_CHEST)]
    private void Claim(int day)
    {
        if (moduleView.freeChance)
        {
            Chests.ClaimChest(day);
            return;
        }

        ConfirmationExtension.GetConfirmationVO("shardChest.hint.buyConfirm", Utils.IntToString(moduleView.Price))
            .SetOkClickHandler(() => Chests.ClaimChest(day))
            .ShowConfirmView();
    }
}
