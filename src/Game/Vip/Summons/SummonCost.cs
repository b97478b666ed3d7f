namespace Game.Vip.Summons;

/// <summary>What a press takes of one kind of payment.</summary>
/// <param name="Type">As the offer names it.</param>
/// <param name="IsShort">The player holds less.</param>
public sealed record SummonCost(string Type, int Total, bool IsShort)
{
    public const string SummonStone = "item:4";

    /// <summary>The type in small letters.</summary>
    public string Kind => Type.ToLowerInvariant();

    public bool IsGems => Kind == StringCommon.GEMS;

    /// <summary>One summon by this way to pay, against what the player holds.</summary>
    public static SummonCost Of(GachaCostVO option)
    {
        int amount = Utils.NumberOf(option.costCount) ?? 0;
        return new(option.costType ?? "", amount, (PlayerInfoProxy.Instance?.GetResourceByName(option.costType) ?? 0) < amount);
    }

    /// <summary>
    /// Adds up the summons of one press, each paid in the first way that the player can. What nothing pays is charged to the
    /// last way, unless the offer stops there after one summon at least.
    /// </summary>
    public static List<SummonCost> Tally(GachaItemVO offer, Func<string, int> held)
    {
        var tally = new List<SummonCost>();
        string[] times = (offer.keepTimes ?? "").Split(',');
        bool isPartial = times[0] == "1";
        for (int paid = 0; paid < Utils.NumberOf(times[^1]); paid++)
        {
            if (!Charge(tally, offer.cost ?? [], held, mayOwe: paid == 0 || !isPartial) && isPartial)
                break;
        }

        return tally;
    }

    /// <summary>Tells the player what is missing, or offers to buy it. Gems are left to the gem shop.</summary>
    public static void TellMissing(string kind)
    {
        if (Currency.Named(kind) == Currency.FriendPoints)
            ConfirmationExtension.Tell("playerInfo.friendPoint.confirmation");
        else if (kind == SummonStone)
            ApplicationFacade.Instance.SendNotification(
                ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(UseItemConfirmationVO.gachaTicketID));
        else if (kind.StartsWith(StringCommon.ITEM_TAG, StringComparison.Ordinal))
            ConfirmationExtension.Tell("error.10152", Names.OfItem(kind[StringCommon.ITEM_TAG.Length..]));
    }

    /// <param name="itemIcon">Takes the icon's place for an item that has no sprite.</param>
    public void Show(Sprite icon, Label amount, ItemIcon? itemIcon)
    {
        string? sprite = Kind == SummonStone ? "common_icon_summon_stone" : Currency.Named(Type)?.Icon;
        icon.SetActive(sprite != null);
        if (sprite != null)
        {
            icon.SpriteName = sprite;
        }
        else if (itemIcon != null && Type.StartsWith(StringCommon.ITEM_TAG, StringComparison.Ordinal))
        {
            itemIcon.LocalPosition = icon.LocalPosition;
            itemIcon.SetActive(true);
            itemIcon.ShowItem(Utils.NumberOf(Type[StringCommon.ITEM_TAG.Length..]) ?? 0);
        }

        amount.SetActive(true);
        amount.Text = Utils.IntToString(Total);
        amount.Color = IsShort ? Means.Lacking : Color.White;
    }

    /// <returns>Whether the player can pay this summon.</returns>
    private static bool Charge(List<SummonCost> tally, List<GachaCostVO> options, Func<string, int> held, bool mayOwe)
    {
        foreach (var option in options)
        {
            string type = option.costType ?? "";
            if (!tally.Exists(cost => cost.Type == type))
                tally.Add(new SummonCost(type, 0, false));

            int index = tally.FindIndex(cost => cost.Type == type);
            int total = tally[index].Total + (Utils.NumberOf(option.costCount) ?? 0);
            bool isCovered = total <= held(type);
            if (isCovered || (mayOwe && option == options[^1]))
                tally[index] = new SummonCost(type, total, !isCovered);
            if (isCovered)
                return true;
        }

        return false;
    }
}
