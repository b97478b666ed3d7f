namespace Game.Quests;

/// <summary>The player's level, experience and gold in a corner of the map and of a walk. Drops fly here.</summary>
public sealed class PlayerFigures : Component
{
    /// <summary>The tags of the counters.</summary>
    public const string ToExperience = "anim_target_exp", ToGold = "anim_target_gold";

    public Label level = null!;
    public Slider expBar = null!;
    public Label expNum = null!;
    public Label goldNum = null!;

    /// <summary>Whether drops have yet to land on the counter with this tag, which waits for them.</summary>
    [SetByCode, NotCopied] public Predicate<string>? Awaits;

    protected override void Created()
    {
        Follow(PlayerInfoProxy.GetPlayerInfo, ShowExperience, () => Awaits?.Invoke(ToExperience) == true);
        goldNum.Counts("gold", () => Awaits?.Invoke(ToGold) == true);
    }

    private void ShowExperience(PlayerInfo? player)
    {
        if (player == null || PlayerInfoProxy.Instance is not { } proxy)
            return;
        level.Text = Utils.IntToString(player.level);
        expNum.Text = proxy.GetExpStringDesc();
        expBar.Value = proxy.GetExpBarScale();
    }

    private void Explain(string key) => ConfirmationExtension.Tell(key);
}
