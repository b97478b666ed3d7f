namespace Game.Pvp.Arenas;

/// <summary>The price of an arena's fee or of a battle.</summary>
/// <param name="Type">1 arena tickets, 2 gold, 3 gems, 4 nothing; any other number is an item.</param>
public readonly record struct ArenaCost(int Type, int Value)
{
    private const int Tickets = 1, Gold = 2, Gems = 3, Free = 4;

    public bool IsFree => Type is Free or < Tickets;

    public bool CanPay => IsFree || Owned >= Value;

    private string Currency => Type switch
    {
        Tickets => "item:" + Utils.IntToString(UseItemConfirmationVO.arenaTicketID),
        Gold => "gold",
        Gems => "gems",
        _ => "item:" + Utils.IntToString(Type),
    };

    private int Owned => PlayerInfoProxy.Instance?.GetResourceByName(Currency) ?? 0;

    /// <summary>Writes the price with a minus before it, red when the player can't pay it.</summary>
    public void Show(ItemIcon icon, Label amount)
    {
        icon.Show(IsFree ? null : new ItemCost($"{Currency}:{Utils.IntToString(Value)}"));
        amount.Text = Utils.IntToString(-Value);
        amount.Color = CanPay ? Color.White : Means.Lacking;
    }

    /// <summary>Tells the player what they lack, or offers it.</summary>
    /// <param name="goOn">Runs when they agree to buy the missing tickets, which the server then does with the next request.</param>
    public void ShowShortage(Action goOn)
    {
        switch (Type)
        {
            case Tickets:
                OfferTickets(goOn);
                break;
            case Gold:
                ConfirmationExtension.Tell("playerInfo.gold.confirmation");
                break;
            case Gems:
                ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
                break;
            default:
                string item = Names.OfItem(Type);
                ConfirmationExtension.Tell("error.10152", item);
                break;
        }
    }

    private void OfferTickets(Action goOn)
    {
        new UseItemConfirmationVO("", UseItemConfirmationVO.arenaTicketID, Value - Owned, bItemCanUse: false, Answered, UseItemType.NormalType)
        {
            bForceConfirm = true,
            ignoreHave = true,
            buttonText = DataStr.getString("confirmDialog.buyAnduse"),
        }.Ask();

        void Answered(bool yes)
        {
            if (yes)
                goOn();
        }
    }
}
