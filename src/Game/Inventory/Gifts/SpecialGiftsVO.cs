namespace Game.Inventory.Gifts;

/// <summary>The special gifts that were claimed, and when the next ones come.</summary>
public sealed class SpecialGiftsVO : BaseVO
{
    public List<GiftVO>? giftList;

    /// <summary>Present while more gifts will come.</summary>
    public HomePanelVO.EventInfoVO? specialGift;

    public SpecialGiftsVO()
    {
    }

    public SpecialGiftsVO(int nextCountDown)
    {
        giftList = [];
        specialGift = new HomePanelVO.EventInfoVO { countDown = nextCountDown };
    }

    public bool HasNextGifts => specialGift != null;

    /// <summary>There is no gift yet, but one will come.</summary>
    public bool NotYet => giftList is not { Count: > 0 } && GetNextCountDown() > 0;

    public int GetNextCountDown() => specialGift?.countDown ?? 0;
}
