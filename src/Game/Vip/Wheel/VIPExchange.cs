namespace Game.Vip.Wheel;

/// <summary>A card for a set of items.</summary>
public sealed class VIPExchange : Component
{
    public Card card = null!;

    /// <summary>Items beyond these slots are neither shown nor tested.</summary>
    public List<VipGachaItem> ExchangeItemList = [];

    public Label EndTime = null!;

    /// <summary>Darkens the card and says what to do, while something is missing.</summary>
    public ViewObject CardMask = null!;

    public PictureButton ExchangeBtn = null!;

    private int ExchangeIndex;
    private VIPGachaPackVO? pack;

    public void SetContent(VIPGachaPackVO? offer)
    {
        pack = offer;
        Show();
    }

    public void updateLeftTime(int seconds) => EndTime.Text =
        DataStr.getString("vip.summon.text.reset", (seconds <= Utils.secondsPerDay ? "[FF0000]" : "[4C2916]") + Utils.ts2DHM(seconds));

    protected override void Created() => this.FollowMeans(Show);

    private void Show()
    {
        var offered = pack?.reward?.FirstOrDefault()?.card;
        card.SetActive(offered != null);
        card.SetDecorator(offered);

        bool canExchange = pack?.items != null;
        foreach ((int index, var slot) in ExchangeItemList.Index())
        {
            var asked = pack?.items?.ElementAtOrDefault(index);
            slot.SetActive(asked != null);
            if (asked == null)
                continue;
            slot.SetContent(asked, onDial: false);
            canExchange &= slot.isAmountEnough;
        }

        CardMask.Active = !canExchange;
        ExchangeBtn.isEnabled = canExchange;
        if (pack == null)
            return;
        ExchangeIndex = pack.exchangeId;
        updateLeftTime(pack.SecondsLeft);
    }

    private void OnExchange() => VIPProxy.Instance.VipExchange(ExchangeIndex);

    private void OnHelp() =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_REPLAY_MSG, "fte_command_vip_gacha_exchange_help");
}
