using System.Collections;

namespace Game.MiniGames.ScratchCards;

/// <summary>A card under a grid of foil, which the player scratches off cell by cell.</summary>
[StartupView(151, ScratchCardsMediator.MODULE, KeepsDepth = true)]
public sealed class ScratchCardsModule : Component
{
    public ViewObject cellContainer = null!;
    public ScratchCardCell cellTemplate = null!;
    public OTA_Texture card = null!;

    /// <summary>Hides the card while the grid is built.</summary>
    public ViewObject cardMask = null!;

    public ViewObject tipsPanel = null!;
    public Label tipsLabel = null!;
    public ViewObject selector = null!;
    public ViewObject flakes = null!;
    public List<DropItemView> dropItems = [];
    public CountDown countDown = null!;
    public Label ticketsLeft = null!;
    public Label cardsLeft = null!;
    public Label description = null!;

    private readonly List<ScratchCardCell> cells = [];
    private ScratchCardsMainVO series = new();
    private ScratchCardCell? chosen;
    private bool inCreateing;

    /// <summary>What is finished can still be claimed in the closing period.</summary>
    public event Action? Ended;

    /// <summary>The closing period is over.</summary>
    public event Action? OnHideTimeUp;

    public bool HasEnded { get; private set; }

    public void SetContent(ScratchCardsMainVO shown)
    {
        series = shown;
        HasEnded = series.endCountDown < 1;
        Rebuild();
        ticketsLeft.SetActive(series.leftCards >= 1);
        cardsLeft.Text = series.leftCards >= 1 ? DataStr.getString("cardScratch.hint.cardsLeft", series.leftCards) : "";
        description.Text = series.leftCards < 1 ? DataStr.getString("cardScratch.hint.noCard") : "";
        ShowDrop(null);
        Count("eventTime.eventLasted", series.endCountDown, EndEvent);
    }

    /// <summary>-1 when no cell is chosen.</summary>
    public int GetCurSelectedIndex() => chosen?.Index ?? -1;

    public void ScratchSuccess(ScratchCardsDropVO reply)
    {
        if (chosen != null)
            Peel(chosen);
        ShowDrop(reply.drop);
    }

    public void ScratchMultiCell(ScratchAllRewardsVO reply)
    {
        if (inCreateing)
            Rebuild();
        else
            StartRoutine(Uncover());
        ShowDrop(reply.drop);
    }

    public void SetRewardTips(string text, int seconds)
    {
        CancelCall(HideTips);
        tipsPanel.Active = text.Length > 0;
        tipsLabel.Text = text;
        CallLater(HideTips, seconds);
    }

    protected override void Created() => ticketsLeft.Follow(
        () => CommonProxyProvider.ItemProxy?.GetItemCount(series.cost) ?? 0, count =>
            ticketsLeft.Text = DataStr.getString("cardScratch.hint.itemsLeft", count));

    protected override void Enabled()
    {
        if (inCreateing)
            Rebuild();
    }

    // Routines have been stopped, perhaps halfway through uncovering.
    protected override void Disabled()
    {
        foreach (var cell in cells.Where(IsScratched))
            cell.SetActive(false);
    }

    private bool IsScratched(ScratchCardCell cell) => series.map.ElementAtOrDefault(cell.Index) != ScratchCardsMainVO.MAP_STATE_MASK;

    private void HideTips() => tipsPanel.Active = false;

    private void Rebuild()
    {
        StopRoutines();
        StartRoutine(BuildGrid());
    }

    private IEnumerator BuildGrid()
    {
        inCreateing = true;
        cardMask.Active = true;
        yield return null;
        chosen = null;
        cells.Clear();
        cellContainer.DestroyChildren();
        yield return null;

        int perRow = Math.Max(series.width, 1);
        var size = new Vector2(card.LocalScale.X / perRow, card.LocalScale.Y / Math.Max(series.map.Length / perRow, 1));
        for (int i = 0; i < series.map.Length; i++)
        {
            var cell = cellTemplate.Copy(cellContainer);
            cells.Add(cell);
            cell.Place(i, perRow, size);
            cell.OnClickEvent += CellSelected;
            cell.ClickArea.On = !HasEnded;
            cell.SetState(series.map[i]);
            yield return null;
        }

        selector.LocalScale = new Vector3(size, 1);
        cardMask.Active = false;
        card.SetLatestCardRes(Utils.IntToString(series.cardId), Card.CardSizeT.SIZE_640_960);
        inCreateing = false;
    }

    private IEnumerator Uncover()
    {
        foreach (var cell in cells)
        {
            yield return null;
            if (cell.Object.Active && IsScratched(cell))
                Peel(cell);
        }
    }

    private void Peel(ScratchCardCell cell)
    {
        cell.SetActive(false);
        flakes.LocalPosition = (cell.LocalPosition + cell.ClickArea.Center) with { Z = flakes.LocalPosition.Z };
        flakes.Active = false;
        flakes.Active = true;
    }

    private void CellSelected(ScratchCardCell cell)
    {
        chosen = cell;
        selector.LocalPosition = cell.LocalPosition with { Z = 0 };
        selector.Active = true;
        ApplicationFacade.Instance.SendNotification(ScratchCardsProxy.SCRATCH_CARD);
    }

    private void ShowDrop(DropVO? drop)
    {
        chosen = null;
        selector.Active = false;
        var rewards = drop?.ConvertToRewardBaseVOs() ?? [];
        foreach ((int place, var item) in dropItems.Index())
            item.SetContent(rewards.ElementAtOrDefault(place));
        if (rewards.Count > 0)
            SoundHelper.PlaySFX(SoundName.SLOTMACHINE_DING);
    }

    private void EndEvent()
    {
        HasEnded = true;
        cells.ForEach(cell => cell.ClickArea.On = false);
        Ended?.Invoke();
        Count("eventTime.interfaceLasted", series.hideCountDown, () => OnHideTimeUp?.Invoke());
    }

    private void Count(string captionKey, int seconds, Action over) =>
        countDown.SetString(DataStr.getString(captionKey) + " : ", "").SetCountDown(seconds, _ => over());
}
