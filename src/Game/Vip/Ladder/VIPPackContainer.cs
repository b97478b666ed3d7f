namespace Game.Vip.Ladder;

/// <summary>The packs of VIP time. What the player owns is used, and the others are bought.</summary>
public sealed class VIPPackContainer : Component
{
    public List<VIPPack> Packs = [];
    public Label PackDescription = null!;
    public PictureButton BuyButton = null!;

    /// <summary>Shines on the button while a press would succeed.</summary>
    public ViewObject SlidingLightObj = null!;

    private VIPPack? CurrentPack;

    private bool IsUse => CurrentPack is { IsOwned: true };

    private bool CanPay => PlayerInfoProxy.Instance?.GetResourceByName("gems") >= CurrentPack?.Price;

    public void SetPacks(ItemsVO packs)
    {
        if (packs.items is not { } items)
            return;
        bool wasUse = IsUse;
        for (int i = 0; i < Packs.Count; i++)
        {
            Packs[i].SetActive(i < items.Count);
            if (i < items.Count)
                Packs[i].SetContent(items[i]);
        }

        // Whoever has got gems for a pack comes back to it. Whoever has used the last of a kind may go on tapping, and buys nothing by that.
        OnSelected(wasUse && !IsUse ? Packs[0] : CurrentPack ?? Packs[0]);
    }

    public void SelectFirst() => OnSelected(Packs[0]);

    public void OnSelected(VIPPack pack)
    {
        CurrentPack?.Highlight.Active = false;
        CurrentPack = pack;
        pack.Highlight.Active = true;
        PackDescription.Text = pack.Description;
        BuyButton.Caption?.Text = DataStr.getString(IsUse ? "vip.chrome.btn.use" : "vip.chrome.btn.buy");
        BuyButton.isEnabled = pack.IsValid;
    }

    public void OnUsePack()
    {
        if (CurrentPack is not { } used)
            return;
        used.SetConsumed();
        OnSelected(used);
    }

    protected override void Created() =>
        Follow(() => CurrentPack is { } pack && (IsUse ? pack.IsValid : CanPay), shines => SlidingLightObj.Active = shines);

    private void OnBuy()
    {
        if (CurrentPack is not { } pack)
            return;
        if (IsUse)
        {
            VIPProxy.Instance.OnUseVIPItem(pack.ID);
        }
        else if (PlayerInfoProxy.Instance!.HaveEnoughGems(pack.Price))
        {
            VIPProxy.Instance.BuyVIPPack(pack.ID);
            SoundHelper.PlaySFX(SoundName.VIP_GACHA_BUY);
        }
    }
}
