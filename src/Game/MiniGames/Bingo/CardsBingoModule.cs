using System.Collections;

namespace Game.MiniGames.Bingo;

/// <summary>The board of cards bingo, and the two screens that take its place.</summary>
[StartupView(152, CardsBingoMediator.NAME, Template = "Views/MiniGames/Bingo")]
public sealed class CardsBingoModule : Component
{
    public const int cellColumns = 5;
    private const int CellSize = 114;

    public ViewObject board = null!;
    public ViewObject cellContainer = null!;
    public CardsBingoCellItem cellPrefab = null!;
    public CardsBingoCaptureView captureView = null!;
    public CardsBingoRewardInfo rewardInfoView = null!;
    public CountDown timeCountDown = null!;

    private readonly List<CardsBingoCellItem> allCells = [];
    private CardsBingoCellItem? curSelcetedCell;
    private CardsBingoEntranceVO entranceVO = new();
    private bool isOver;

    public event Action<CardsBingoCellItem>? OnCellItemClickEvent;

    /// <summary>The cell's index, the card's gid, and whether it is the last that fits.</summary>
    public event Action<int, int, bool>? OnCaptureCardSelectedEvent;

    public event Action? OnViewChanged;
    public event Action? OnHideTimeUpEvent;

    public enum ViewType { None, Main, Capture, Reward }

    public ViewType curViewType { get; private set; }

    public void SetContent(CardsBingoEntranceVO record)
    {
        (entranceVO, isOver) = (record, record.endCountDown < 1);
        SelectedView(ViewType.Main);
        if (allCells.Count != record.map.Count)
            Release();
        FillCells();
        timeCountDown.SetString(Prefix("eventTime.eventLasted"), "").SetCountDown(record.endCountDown, _ => End());
    }

    public void ShowCapture(CardsBingoCaptureVO offer)
    {
        if (curSelcetedCell == null)
            return;
        SelectedView(ViewType.Capture);
        captureView.SetContent(curSelcetedCell.CellData.id, offer);
    }

    public void ShowRewards(CardsBingoRewardsInfoVO info)
    {
        SelectedView(ViewType.Reward);
        rewardInfoView.SetContent(info);
    }

    public void SelectedView(ViewType type)
    {
        curViewType = type;
        board.Active = type == ViewType.Main;
        captureView.SetActive(type == ViewType.Capture);
        rewardInfoView.SetActive(type == ViewType.Reward);
        OnViewChanged?.Invoke();
    }

    public void Release()
    {
        StopRoutines();
        cellContainer.DestroyChildren();
        allCells.Clear();
        curSelcetedCell = null;
    }

    protected override void Created() => captureView.OnSelectedEvent += card =>
    {
        if (curSelcetedCell != null)
            OnCaptureCardSelectedEvent?.Invoke(curSelcetedCell.Index, card.gid, captureView.legalCount <= 1);
    };

    /// <summary>A screen above may have cut the filling short.</summary>
    protected override void Enabled()
    {
        if (allCells.Count > 0)
            FillCells();
    }

    private static string Prefix(string key) => DataStr.getString(key) + " : ";

    private void FillCells()
    {
        StopRoutines();
        StartRoutine(FillOneCellAFrame());
    }

    private IEnumerator FillOneCellAFrame()
    {
        for (int i = 0; i < entranceVO.map.Count; i++)
        {
            if (i == allCells.Count)
                allCells.Add(MakeCell(i));
            allCells[i].SetContent(entranceVO.map[i]);
            if (isOver)
                allCells[i].TimeUp();
            yield return null;
        }
    }

    private CardsBingoCellItem MakeCell(int index)
    {
        var cell = cellPrefab.Copy(cellContainer, new Vector3(CellSize * (index % cellColumns), -CellSize * (index / cellColumns), 0));
        cell.Index = index;
        cell.OnCellClick += clicked => OnCellItemClickEvent?.Invoke(curSelcetedCell = clicked);
        return cell;
    }

    private void End()
    {
        isOver = true;
        allCells.ForEach(cell => cell.TimeUp());
        timeCountDown.SetString(Prefix("eventTime.interfaceLasted"), "").SetCountDown(entranceVO.hideCountDown, _ => OnHideTimeUpEvent?.Invoke());
    }
}
