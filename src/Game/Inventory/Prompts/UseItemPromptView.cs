namespace Game.Inventory.Prompts;

/// <summary>Shows an item with a button to use it, or to buy what is missing.</summary>
[StartupView(38, ApplicationFacade.MODULE_USE_ITEM_PROMPT)]
public sealed class UseItemPromptView : Component
{
    private const float StepPerDigit = 5;

    // The price leaves room on its left for the old one while there is a discount.
    private static readonly Vector3 costLableDiscountPos = new(150, 0, 0);
    private static readonly Vector3 costLabelNormalPos = new(100, 0, 0);

    public ItemIcon icon = null!;
    public Label name = null!;
    public Label desc = null!;
    public Label num = null!;
    public ViewObject UseButton = null!;
    public Label buttonDesc = null!;
    public ViewObject BuyAndUseButton = null!;
    public Label BuyAndUseButtonDesc = null!;
    public PriceTag costObj = null!;
    public Advertisement advertisement = null!;

    [SetByCode] public Action? useItemHandler;
    [SetByCode] public Action? closeHandler;

    private ItemVO? data;
    private int unitsToBuy;

    public void SetContent(
        ItemVO item, int count, bool bItemCanUse, UseItemType type, string? buttonText, string? contentText, bool ignoreHave)
    {
        data = item;
        bool buys = ignoreHave || item.itemCount < count;
        unitsToBuy = ignoreHave ? count : count - item.itemCount;
        UseButton.Active = !buys;
        BuyAndUseButton.Active = buys;
        costObj.SetActive(buys);
        if (buys)
        {
            BuyAndUseButtonDesc.Text = TextOr(buttonText, bItemCanUse ? "confirmDialog.buyAnduse" : "confirmDialog.buy");
            advertisement.TimeUpEvent -= AdvertisementTimeUp;
            advertisement.TimeUpEvent += AdvertisementTimeUp;
            advertisement.ShowAD(item, unitsToBuy);
            ShowCost(item);
        }
        else
        {
            buttonDesc.Text = TextOr(buttonText, "confirmDialog.use");
            advertisement.ShowAD(false);
        }

        var thing = new RewardBaseVO(GDS_TYPE.T_ITEM, item.itemId, count);
        icon.Show(thing);
        name.Text = thing.fix_name!;
        desc.Text = string.IsNullOrEmpty(contentText) ? thing.fix_desc! : contentText;
        num.Text = CommonReward.Amount(type == UseItemType.PlayInfoType ? count - item.itemCount : count);
    }

    public void ButtonClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        useItemHandler?.Invoke();
    }

    public void AdvertisementTimeUp()
    {
        if (data != null)
            ShowCost(data);
    }

    private static string TextOr(string? text, string key) => string.IsNullOrEmpty(text) ? DataStr.getString(key) : text;

    private void CloseClick() => closeHandler?.Invoke();

    private void ShowCost(ItemVO item)
    {
        costObj.Show(item, unitsToBuy);
        var costAmount = costObj.amount;
        costAmount.LocalPosition = item.AtDiscount
            ? costLableDiscountPos
            : costLabelNormalPos + Vector3.UnitX * StepPerDigit * costAmount.Text.Length;
    }
}
