namespace Game.Inventory;

/// <summary>What a reward pop-up shows.</summary>
public partial class GiftVO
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

    [NotOnWire]
    public string? ConfirmString { get; set; }

    public static GiftVO GetGiftVO(string? confirmString, RewardVO? reward) =>
        new() { ConfirmString = confirmString, reward = reward };
}
