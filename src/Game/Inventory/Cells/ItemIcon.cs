using System.Collections;

namespace Game.Inventory.Cells;

/// <summary>
/// The picture of anything that a player can have. It knows which are built in and which are downloaded, and asks
/// again for what never came.
/// </summary>
public sealed class ItemIcon : OTA_Texture
{
    /// <summary>Keeps the downloaded icons.</summary>
    public AssetPoolId pool = AssetPoolId.DEFAULT;

    /// <summary>Hears when a downloaded icon has arrived.</summary>
    [SetByCode] public Action<Texture?>? loaded;

    private bool showsDownload;

    public void ShowItem(int itemId) => ShowPath(ResourcePathConfig.GetItemIcon(itemId), ResourcePathConfig.IsOTAItem(itemId));

    /// <param name="type">One of <see cref="GDS_TYPE"/>.</param>
    public void Show(int type, int id) => Show(new RewardBaseVO(type, id, 1));

    public void Show(RewardBaseVO? reward)
    {
        reward?.fixData();
        if (reward is { IsCard: false, fix_icon: { } path })
            ShowPath(path, ResourcePathConfig.IsOTAItem(reward.subtype));
        else
            Show(reward?.GetCardDeckItemVO());
    }

    public void Show(QuestRewardNewVO? entry)
    {
        if (entry?.card != null)
            Show(entry.card);
        else
            Show(entry?.extra ?? entry?.equip);
    }

    public void Show(DeckItemVO? card)
    {
        if (card == null)
        {
            Clear();
            return;
        }

        showsDownload = true;
        SetActive(true);
        SetLatestCardRes(Utils.IntToString(card.imgID), Card.CardSizeT.SIZE_126_126, AssetPoolId.CARD_126);
    }

    /// <summary>Shows what a price is paid with.</summary>
    public void Show(ItemCost? cost)
    {
        if (cost == null)
            Clear();
        else if (cost.type == ItemCostType.Normal)
            ShowPath(Currency.Named(cost.costTag)?.Icon ?? "common_icon_" + cost.costTag, isDownloaded: false);
        else
            Show(cost.type == ItemCostType.Card ? GDS_TYPE.T_CARD : GDS_TYPE.T_ITEM, cost.costId);
    }

    public void ShowPath(string path, bool isDownloaded)
    {
        showsDownload = isDownloaded;
        Release(deactivate: false);
        SetActive(true);
        if (isDownloaded)
            SetMiscRes(path, needActive: true, pool, callback: loaded);
        else
            SetLocalTexture(path);
    }

    /// <summary>Hides the icon until it is given something to show.</summary>
    public void Clear()
    {
        showsDownload = false;
        Release();
    }

    protected override void Enabled()
    {
        base.Enabled();
        if (showsDownload)
            StartRoutine(ReloadIfMissing());
    }

    private IEnumerator ReloadIfMissing()
    {
        // What shows it may give it another picture just after.
        yield return null;
        if (showsDownload && texture?.Texture == null)
            Reload();
    }
}
