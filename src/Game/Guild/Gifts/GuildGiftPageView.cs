namespace Game.Guild.Gifts;

/// <summary>The chests that the guild's gift points have unlocked this week.</summary>
public sealed class GuildGiftPageView : Component
{
    private const int LOOKUP_COUNT = 20;
    private const int VipFeature = 105;

    public Label levelLabel = null!;
    public Slider progress = null!;
    public Label progressLabel = null!;
    public Label resetTimeLabel = null!;
    public Table grid = null!;
    public GuildGiftItem itemPrefab = null!;
    public GuildChestGiftView chestGiftView = null!;
    public GuildGiftCheckContent giftCheckContent = null!;

    private GuildGiftItem? collectedItem;

    public static void AskForGifts() => GuildProxy.Instance?.getGuildGifts("0", Utils.IntToString(LOOKUP_COUNT));

    /// <summary>Days and hours, with the hour that has begun counted as a whole one.</summary>
    public static (int Days, int Hours) SetResetTime(int seconds)
    {
        var rounded = TimeSpan.FromSeconds(seconds) + TimeSpan.FromHours(1);
        return (rounded.Days, rounded.Hours);
    }

    public void SetContent(GuildGiftsVO gifts)
    {
        if (gifts.guildInfo is not { } guild)
            return;

        bool isAtTop = guild.nextGiftLevelPoints == 0;
        levelLabel.Text = DataStr.getString("guild.gift.level") + " " + Utils.IntToString(guild.giftLevel);
        progress.Value = isAtTop ? 1 : (float)guild.curGiftPoints / guild.nextGiftLevelPoints;
        progressLabel.Text =
            isAtTop ? DataStr.getString("castle.upgrade.maxLevel") : GuildTexts.Fraction(guild.curGiftPoints, guild.nextGiftLevelPoints);
        resetTimeLabel.Text = Rules(gifts.resetSeconds);

        ClearList();
        foreach (var gift in gifts.gifts ?? [])
        {
            var row = itemPrefab.Copy(grid.Object);
            row.SetContent(gift, guild.curGiftPoints);
            row.Collecting += () => Collect(row);
        }

        grid.Reposition();
        // Measured later, the rays that turn behind the chests would make the list too long for its window.
        var panel = grid.GetInParents<ScrollPanel>()!;
        panel.bounds = Bounds.Of(panel);
    }

    public void ShowGifts(GuildChestItemsVO chest)
    {
        if (chest.isfound)
            chestGiftView.SetContent(chest);
        else
            GuildTexts.Tell("guild.gift.reset", AskForGifts);
    }

    /// <summary>Another page was chosen.</summary>
    public void SetInvisible()
    {
        giftCheckContent.SetActive(false);
        if (!chestGiftView.Object.Active)
            return;
        chestGiftView.SetActive(false);
        ClearList();
    }

    protected override void Created() => chestGiftView.onOKClick = CollectChestCallback;

    private static string Rules(int resetSeconds)
    {
        (int days, int hours) = SetResetTime(resetSeconds);
        string rules = DataStr.getString("guild.gift.rule", days, hours);
        if (!ApplicationVO.IsFeatureOn(VipFeature))
            return rules;
        var data = GDSProxy.Instance;
        return rules + "\n" + DataStr.getString("vip.guildGiftPt.text.unlock2", data.GetGuildVipToggleLevel(), data.GetGuildVipExtraRatio());
    }

    private void Collect(GuildGiftItem row)
    {
        collectedItem = row;
        GuildProxy.Instance?.CollectChest(Utils.IntToString(row.ivo.id));
    }

    private void CollectChestCallback()
    {
        collectedItem?.Refresh();
        collectedItem = null;
    }

    private void ClearList()
    {
        grid.Object.DestroyChildren();
        collectedItem = null;
    }
}
