namespace Game.Events.DailyChests;

/// <summary>One day's chest.</summary>
public sealed class DailyChestItem : Component
{
    private const string DAILY_CHEST_OTA_OPENED = "shardChest_opened";
    private const string DAILY_CHEST_OTA_CLOSED = "shardChest_closed";

    public OTA_Texture ota_chest = null!;

    public Sprite spr_bg = null!;

    /// <summary>The light around the chest that can be opened.</summary>
    public ViewObject go_today = null!;

    public Label lab_day = null!;
    public Label lab_cost = null!;
    public ViewObject go_cost = null!;
    public ViewObject go_free = null!;
    public Action<DailyChestItem>? onclick;

    /// <summary>Its day, from 0.</summary>
    public int idx { get; private set; }

    public bool IsOpened { get; private set; }

    public void SetContent(DailyChest.DailyChestItemVO chest, int day, int today, bool isFree)
    {
        idx = day;
        lab_day.Text = Utils.IntToString(day + 1);
        lab_cost.Text = Utils.IntToString(chest.gems);
        bool isDue = day == today && !chest.AlreadyOpened;
        go_free.Active = isDue && isFree;
        go_cost.Active = day >= today && !go_free.Active;
        ShowStatus(chest.AlreadyOpened, isDue);
    }

    /// <summary>The price stays on the chest.</summary>
    public void Open() => ShowStatus(isOpened: true, isDue: false);

    private void ShowStatus(bool isOpened, bool isDue)
    {
        IsOpened = isOpened;
        go_today.Active = isDue;
        spr_bg.SpriteName = isDue ? "common_golden_ring" : "castle_info_bg";
        ota_chest.SetMiscRes(isOpened ? DAILY_CHEST_OTA_OPENED : DAILY_CHEST_OTA_CLOSED);
    }

    private void OnChestClick() => onclick?.Invoke(this);
}
