namespace Game.Inventory.Gifts;

/// <summary>What a reward pop-up shows.</summary>
public sealed class GiftVO
{
    /// <summary>The key of the message, which names the player.</summary>
    public string? body;

    public List<string>? actor;
    public RewardVO? reward;

    /// <summary>The rewards when <see cref="reward"/> is empty.</summary>
    public List<RewardBaseVO>? reward2;

    /// <summary>Runs when the pop-up closes.</summary>
    [NotOnWire] public Action? OnFinished;

    public GiftVO()
    {
    }

    public GiftVO(IEnumerable<RewardBaseVO> rewards) => reward2 = [.. rewards];

    public GiftVO(IEnumerable<BaseItemVO> items)
        : this(items.Select(item => new RewardBaseVO(item.type, item.subtype, item.count)))
    {
    }

    /// <summary>What the gift is for.</summary>
    [NotOnWire] public string? Title { get; set; }

    /// <summary>What a message says once everything has been shown, if anything.</summary>
    [NotOnWire] public string? ConfirmString { get; set; }

    public static GiftVO GetGiftVO(string? confirmText, RewardVO? rewards) => new() { ConfirmString = confirmText, reward = rewards };

    /// <summary>Lets the gift come out of a chest, above whatever is on the screen.</summary>
    /// <param name="title">The key of the text that says what the gift is for.</param>
    public void Show(string title)
    {
        Title = DataStr.getString(title);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_ANNIVERSARY_GIFT_VIEW, this);
    }
}
