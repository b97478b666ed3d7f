namespace Game.Inventory.Prompts;

/// <summary>Asks the player to use an item; the body of "module_use_item_prompt".</summary>
public sealed class UseItemConfirmationVO(
    string? description, int itemID, int costCount, bool bItemCanUse, string? btnText, ConfirmCallback? callBack, UseItemType tp)
{
    public const int bpItemID = 1;
    public const int apItemID = 2;
    public const int arenaTicketID = 3;
    public const int gachaTicketID = 4;
    public const int nameItemID = 5;
    public const int streak_1day_ItemId = 9;
    public const int miniGameToken = 12;
    public const int crestItemID = 14;
    public const int pointResetItemID = 17;
    public const int nbpItemID = 33;
    public const int napItemID = 34;
    public const int enduranceItemID = 10038;
    public const int equipmentCommonMaterialId = 10080;
    public const int equipmentRareMaterialId = 10081;
    public const int gvgMaterialId = 10098;

    public static IReadOnlyList<int> foilMarkItemsID { get; } = [1, 2, 3, 4, 5, 6, 7];

    public string? description = description;

    /// <summary>Hears whether the player agreed.</summary>
    public ConfirmCallback? confirmCallBack = callBack;

    public int itemID = itemID;

    /// <summary>The units that are needed.</summary>
    public int costCount = costCount;

    /// <summary>The prompt uses the item itself; else it only asks.</summary>
    public bool bItemCanUse = bItemCanUse;

    /// <summary>The button's caption and the description; empty for the usual ones.</summary>
    public string? buttonText = btnText;

    public string? contentText;

    /// <summary>Ask even when nothing is missing.</summary>
    public bool bForceConfirm;

    /// <summary>Agree at once without asking.</summary>
    public bool bForceConfirm_fixed;

    /// <summary>Offer to buy all units, whatever the player has.</summary>
    public bool ignoreHave;

    public UseItemType itemType = tp;

    public UseItemConfirmationVO(
        string? description, int itemID, int costCount, bool bItemCanUse, ConfirmCallback? callBack, UseItemType tp)
        : this(description, itemID, costCount, bItemCanUse, "", callBack, tp)
    {
    }

    /// <summary>Hands the request to the prompt.</summary>
    public void Ask() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_USE_ITEM_PROMPT, this);
}
