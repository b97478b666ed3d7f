namespace Game.Events.DailyChests;

/// <summary>The calendar of chests, a week in each row.</summary>
[StartupView(149, PanelKey, Template = "Views/Events/DailyChest")]
public sealed class DailyChestModule : Component
{
    public const string PanelKey = "Mediator";

    private const int PerRow = 7;
    private const int Cell = 120;

    public DailyChestItem chestPrefab = null!;

    /// <summary>Darkens the calendar behind a gift.</summary>
    public ViewObject shade = null!;

    public ViewObject chestContainer = null!;
    public Label lab_freeChance = null!;
    public Action? OnCloseClick;

    private DailyChestItem[] allChest = [];
    private int today;

    public bool freeChance { get; private set; }

    /// <summary>What today's chest costs without a free chance.</summary>
    public int Price { get; private set; }

    public void SetContent(DailyChest.DailyChestVO info)
    {
        shade.Active = false;
        chestContainer.DestroyChildren();
        (today, freeChance) = (info.todayId, info.IsFreeChance);
        Price = info.chests?.ElementAtOrDefault(today)?.gems ?? 0;
        ShowFreeChance(info.toFree);
        allChest = [.. (info.chests ?? []).Select(MakeChest)];
    }

    public void ClaimSuccess(DailyChest.ClaimVO claim)
    {
        allChest.ElementAtOrDefault(today)?.Open();
        ShowFreeChance(claim.toFree);
        if (claim.rewards == null)
            return;

        shade.Active = true;
        var gift = GiftVO.GetGiftVO(DataStr.getString("cardBingo.hint.cardClaim"), new RewardVO { extra = claim.rewards });
        gift.OnFinished = () => shade.Active = false;
        gift.Show("home.event.10");
    }

    private DailyChestItem MakeChest(DailyChest.DailyChestItemVO record, int day)
    {
        var chest = chestPrefab.Copy(chestContainer, new Vector3(Cell * (day % PerRow), -Cell * (day / PerRow), 0));
        chest.SetContent(record, day, today, freeChance);
        chest.onclick = ChestItemClick;
        return chest;
    }

    private void ShowFreeChance(int toFree) => lab_freeChance.Text = toFree <= 0
        ? DataStr.getString("shardChest.hint.freeChance")
        : DataStr.getString("shardChest.hint.freeChanceGoal", Utils.IntToString(toFree));

    private void ChestItemClick(DailyChestItem chest)
    {
        if (chest.idx == today && !chest.IsOpened)
        {
            ApplicationFacade.Instance.SendNotification(DailyChestMediator.CLAIM_CHEST, today);
            return;
        }

        string why = chest.IsOpened ? "error.10930" : chest.idx < today ? "error.10884" : "error.10929";
        ConfirmationExtension.Tell(why);
    }

    private void CloseView() => OnCloseClick?.Invoke();
}
