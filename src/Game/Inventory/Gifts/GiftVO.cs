namespace Game.Inventory.Gifts;

/// <summary>What a reward pop-up shows.</summary>
public class GiftVO
{
    /// <summary>The key of the message, which names the player.</summary>
    public string? body;

    public List<string>? actor;
    public RewardVO? reward;

    /// <summary>The rewards when <see cref="reward"/> is empty.</summary>
    public List<RewardBaseVO>? reward2;

    /// <summary>Runs when the pop-up closes.</summary>
    [NotOnWire]
    public Action? OnFinished;

    public GiftVO()
    {
    }

    public GiftVO(IEnumerable<RewardBaseVO> rewards) => reward2 = [.. rewards];

    public GiftVO(IEnumerable<BaseItemVO> items)
        : this(items.Select(item => new RewardBaseVO(item.type, item.subtype, item.count)))
    {
    }

    [NotOnWire]
    public string? ConfirmString { get; set; }

    public static GiftVO GetGiftVO(string? confirmString, RewardVO? reward) =>
        new() { ConfirmString = confirmString, reward = reward };

    /// <summary>A gift of things named by the ids of <see cref="ItemIdConverter"/>, each with the count at the same place.</summary>
    public static GiftVO GenGiftVO2(IReadOnlyList<int> combinedIds, IReadOnlyList<int> counts) =>
        new(combinedIds.Select((combined, i) => new RewardBaseVO(ItemIdConverter.SeparateId(combined, out int id), id, counts[i])));

    public static GiftVO GenGiftVO(int combinedId, int count) => GenGiftVO2([combinedId], [count]);

    public static void ShowReward(int combinedId, int count) => GenGiftVO(combinedId, count).Show();

    /// <summary>Lets the gift come out of a chest, above whatever is on the screen.</summary>
    public void Show() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_ANNIVERSARY_GIFT_VIEW, this);
}
