namespace Game.Events.DailyChests;

/// <summary>One day's chest.</summary>
public class DailyChestItem : Component
{
    private const string DAILY_CHEST_OTA_OPENED = "shardChest_opened";
    private const string DAILY_CHEST_OTA_CLOSED = "shardChest_closed";

    public OTA_Texture ota_chest = null!;

    /// <summary>The golden ring around the chest that can be opened.</summary>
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
        (idx, IsOpened) = (day, chest.AlreadyOpened);
        lab_day.Text = Utils.IntToString(day + 1);
        lab_cost.Text = Utils.LongNumber(chest.gems);
        go_today.Active = day == today && !IsOpened;
        go_free.Active = go_today.Active && isFree;
        go_cost.Active = day >= today && !IsOpened && !go_free.Active;
        ota_chest.SetMiscRes(IsOpened ? DAILY_CHEST_OTA_OPENED : DAILY_CHEST_OTA_CLOSED);
        ota_chest.texture!.Alpha = day < today && !IsOpened ? 0.35f : 1;
    }

    public void Open()
    {
        IsOpened = true;
        go_today.Active = go_free.Active = go_cost.Active = false;
        ota_chest.SetMiscRes(DAILY_CHEST_OTA_OPENED);
    }

    private void OnChestClick() => onclick?.Invoke(this);
}
