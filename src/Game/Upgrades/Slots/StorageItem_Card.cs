namespace Game.Upgrades.Slots;

/// <summary>A slot for a card. A tap opens the card's profile.</summary>
public sealed class StorageItem_Card : StorageItem
{
    /// <summary>For a slot that has no card widget inside.</summary>
    public Card? cardPrefab;

    [NotCopied]
    public Card? Card { get; private set; }

    public bool IsEmpty() => data == null;

    public override void SetContent(StorageItemVO? record, StorageItemVO? oldRecord = null)
    {
        data = record;
        Show(record, oldRecord, isPreview: true);
        bSingleClick = bDoubleClick = true;
    }

    public override void SetIcon(StorageItemVO? record) => Show(record, null, isPreview: false);

    public override void SetDraggingIcons(StorageItem copy)
    {
        Card?.SetAlpha(PulledOut);
        (copy as StorageItem_Card)?.Card?.SetDecorator(data as DeckItemVO);
    }

    public override void SetDragOverIcon() => Card?.SetAlpha(1);

    public override void OnDbClick() => OpenProfile();

    protected override void OnClick() => OpenProfile();

    protected override void Created()
    {
        Card = GetInChildren<Card>(hiddenToo: true) ?? cardPrefab?.Copy(Object, -Vector3.UnitZ);
        if (Card is { mSize: not Card.CardSizeT.SIZE_126_126, mPoolId: AssetPoolId.MAXID })
            Card.AssetPoolId = AssetPoolId.SWAP;
    }

    private void Show(StorageItemVO? record, StorageItemVO? oldRecord, bool isPreview)
    {
        ShowBorderOf(record);
        Card?.SetActive(record != null);
        Card?.SetContent(record as DeckItemVO, oldRecord as DeckItemVO, isPreview, storage?.showItemSellPrice == true);
        Card?.SetAlpha(1);
    }

    private void OpenProfile()
    {
        if (data != null && bDoubleClick)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, data);
    }
}
