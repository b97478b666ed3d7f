using System.Globalization;

namespace Game.Shop.Subscriptions;

/// <summary>The monthly card: its gift of the day, and how long it still runs.</summary>
[StartupView(109, ApplicationFacade.MODULE_MONTHLY_CARD)]
public sealed class MonthlyCardView : Component
{
    public const string ACTION_CLOSE = "action_close";
    public const string ACTION_COLLECT = "action_collect";
    public const string ACTION_BUY_MORE = "action_buy_more";

    /// <summary>With fewer days left the player is told that it ends soon.</summary>
    private const int FewDays = 4;

    public PictureButton collectButton = null!;
    public PictureButton buyMoreButton = null!;
    public Label description = null!;
    public Label dailyGems = null!;
    public Label time = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    public void SetContent(PlayerInfoProxy player)
    {
        int wait = player.SecondsLeftByMonthVIPCollect();
        int days = player.DaysLeftByMonthVIP();
        bool canBuy = player.CanBuyMonthVIP();
        time.Text = wait < 1 ? DataStr.getString("mc.collect.collectButton") : TimeSpan.FromSeconds(wait).ToString("c", CultureInfo.InvariantCulture);
        buyMoreButton.SetActive(canBuy);
        collectButton.isEnabled = wait == 0;
        collectButton.LocalPosition = buyMoreButton.LocalPosition with { X = canBuy ? -buyMoreButton.LocalPosition.X : 0 };
        if (GDSProxy.Instance.gdsVO?.monthCard is { } card)
            dailyGems.Text = Utils.IntToString(card.num2);
        description.Text = DataStr.getString(days < FewDays ? "mc.collect.text3" : "mc.collect.text2", days);
    }

    private void Choose(string action)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(action, null, this);
    }
}
