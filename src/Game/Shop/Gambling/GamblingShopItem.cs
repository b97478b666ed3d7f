namespace Game.Shop.Gambling;

/// <summary>An offer of the random shop.</summary>
public sealed class GamblingShopItem : Component
{
    public Label labelName = null!;
    public Label labelDesc = null!;
    public Label labelCount = null!;
    public OTA_Texture otaIcon = null!;
    public Sprite spriteCurrency = null!;
    public Label labelPrice = null!;
    public List<Sprite> stars = [];
    public Table starRow = null!;

    /// <summary>Shows what a card pack may hold.</summary>
    public TouchBox itemCollider = null!;

    public GamblingShopItemVO mData { get; private set; } = new();

    public void SetContent(GamblingShopItemVO offer)
    {
        mData = offer;
        string type = Utils.IntToString(offer.type);
        labelName.Text = DataStr.getString("gamblingshop.item.name." + type);
        labelDesc.Text = DataStr.getString($"gamblingshop.item.desc.{type}_{(offer.count == 1 ? "1" : "2")}", offer.star);
        labelCount.Text = offer.count < 1 ? "?" : Utils.IntToString(offer.count);
        otaIcon.SetMiscRes("gamblingshop_item_" + type);
        labelPrice.Text = Utils.IntToString(offer.golds > 0 ? offer.golds : offer.gems);
        spriteCurrency.SpriteName = (offer.golds > 0 ? Currency.Gold : Currency.Gems).Icon;
        foreach ((int place, var star) in stars.Index())
        {
            star.SetActive(place < offer.star);
            star.SpriteName = offer.type == GamblingShopItemVO.Equipment ? "common_icon_star_equipment" : "common_icon_star_small";
        }

        starRow.Reposition();
        itemCollider.On = offer is { type: GamblingShopItemVO.CardPack, cards.Count: > 0 };
    }

    private void OnClickBuy()
    {
        if (PlayerInfoProxy.GetPlayerInfo()!.gold < mData.golds)
            ConfirmationExtension.Tell(LocalizationKey.NOT_ENOUGH_GOLD);
        else if (PlayerInfoProxy.Instance!.HaveEnoughGems(mData.gems))
            ProxyManager.GetProxy<GamblingShopProxy>()?.Buy(mData.id);
    }

    private void OnClickCard() => SideBarClickCommand.Open(ApplicationFacade.MODULE_GACHA_SUMMARY_ONLYSHOW, new GachaResultVO
    {
        drop = new DropVO { cardList = [.. mData.cards.Select(GDSProxy.Instance.gds_GetDeckItemVO).OfType<DeckItemVO>()] },
        gachaTopMessage = DataStr.getString("gamblingshop.title"),
        gachaBG = GamblingShopMediator.Background,
    });
}
