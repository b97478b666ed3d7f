namespace Game.Shop.Payments;

/// <summary>A package in the gem shop. It can be bought once the store has named its price.</summary>
public sealed class PaymentItem : Component
{
    public ViewObject gems = null!;
    public Label gemCount = null!;
    public Picture gemsIcon = null!;
    public Label price = null!;
    public ViewObject highlight = null!;
    public ViewObject tip = null!;
    public Label tipLabel = null!;

    /// <summary>Stands for an offer without a picture.</summary>
    public ViewObject offerButton = null!;

    public OTA_Texture offerPicture = null!;
    public ViewObject normalBackground = null!;
    public ViewObject offerBackground = null!;

    public event Action<PaymentItem>? Clicked;

    public Payout? payoutData { get; private set; }

    public ZPayProduct? storeData { get; private set; }

    public void SetContent(Payout package)
    {
        payoutData = package;
        gems.Active = package.currency > 0;
        gemCount.Text = Utils.IntToString(package.currency);
        price.Text = "";
        tip.Active = !string.IsNullOrEmpty(package.special);
        tipLabel.Text = package.special ?? "";
        offerBackground.Active = package.offers != null;
        normalBackground.Active = package.offers == null;
        ShowPicture();
    }

    public void SetProduct(ZPayProduct product)
    {
        storeData = product;
        price.Text = product.formattedPrice ?? "";
    }

    public void ShowPicture()
    {
        if (payoutData is not { } package)
            return;
        bool isOffer = package is { offers: not null, IsMonthItem: false };
        gemsIcon.SetActive(!isOffer);
        offerPicture.SetActive(false);
        offerButton.Active = isOffer && string.IsNullOrEmpty(package.imgId);
        if (!isOffer)
            gemsIcon.Texture = TextureManager.Instance.GetTexture(package.gemsIcon);
        else if (package.imgId is { Length: > 0 } picture)
            offerPicture.SetMiscRes(picture);
    }

    private void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        Clicked?.Invoke(this);
    }
}
