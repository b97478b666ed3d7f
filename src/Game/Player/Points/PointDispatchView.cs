using System.Collections;

namespace Game.Player.Points;

/// <summary>Moves free points into stamina and mana. Nothing leaves the screen until it is saved.</summary>
[StartupView(45, ApplicationFacade.MODULE_POINT_DISPATCH)]
[StartupView(46, ApplicationFacade.MODULE_POINT_DISPATCH_POPUP, Template = "Views/PointDispatchPopUp")]
public sealed class PointDispatchView : Component
{
    /// <summary>For this many beats a held button moves one point with each.</summary>
    private const int speedThreshold = 3;

    public ViewObject PointDispatchRows = null!;
    public PointDispatchRowPush rowTemplate = null!;
    public Label points = null!;

    /// <summary>Says where points that aren't spent at once wait.</summary>
    public Label? waiting;

    /// <summary>From the stamina row down to the mana row.</summary>
    public float RowSpace = 150;

    [SetByCode, NotCopied] public Action? Close;
    [SetByCode, NotCopied] public Action? Save;

    private PointDispatchRowPush? apRow;
    private PointDispatchRowPush? bpRow;
    private int totalPoint;
    private int addSpeed = 1;

    /// <summary>The points moved into stamina since the view was filled.</summary>
    public int DeltaAP { get; private set; }

    public int DeltaBP { get; private set; }

    public void SetContent(PlayerInfo info)
    {
        StopRoutines();
        DeltaAP = DeltaBP = 0;
        totalPoint = info.points;
        waiting?.Text = DataStr.getString("points.waiting", PlayerInfoMediator.LevelOfPointsButton);
        apRow ??= MakeRow(PointDispatchRowPush.RowType.APRowType, 0, UpdateAP);
        bpRow ??= MakeRow(PointDispatchRowPush.RowType.BPRowType, -RowSpace, UpdateBP);
        ShowLimits(info);
    }

    public void UpdateAP(bool add)
    {
        DeltaAP += Move(add, DeltaAP);
        UpdatePoints();
    }

    public void UpdateBP(bool add)
    {
        DeltaBP += Move(add, DeltaBP);
        UpdatePoints();
    }

    public void SaveClicked() => Save?.Invoke();

    public void CloseClicked() => Close?.Invoke();

    /// <summary>VIP time raises both limits. What has been moved stays so.</summary>
    protected override void Created() => Follow(PlayerInfoProxy.GetPlayerInfo, player =>
    {
        if (player != null && apRow != null)
            ShowLimits(player);
    });

    private static IEnumerator Repeat(Action<bool> update, bool add, int times)
    {
        for (int i = 0; i < times; i++)
        {
            update(add);
            yield return null;
        }
    }

    private PointDispatchRowPush MakeRow(PointDispatchRowPush.RowType type, float y, Action<bool> update)
    {
        var row = rowTemplate.Copy(PointDispatchRows, new Vector3(0, y, 0));
        row.SetType(type);
        row.PlusPressed = () => Beat(update, add: true);
        row.MinusPressed = () => Beat(update, add: false);
        row.Released = () => addSpeed = 0;
        return row;
    }

    private void Beat(Action<bool> update, bool add)
    {
        addSpeed++;
        StartRoutine(Repeat(update, add, addSpeed > speedThreshold ? addSpeed : 1));
    }

    /// <summary>Takes a free point or gives one back, if there is one. Returns what the row gains.</summary>
    private int Move(bool add, int added)
    {
        int step = add ? Math.Min(totalPoint, 1) : -Math.Min(added, 1);
        totalPoint -= step;
        return step;
    }

    private void ShowLimits(PlayerInfo info)
    {
        apRow!.InitialPoints = info.maxAP;
        bpRow!.InitialPoints = info.maxBP;
        UpdatePoints();
    }

    private void UpdatePoints()
    {
        points.Text = Utils.IntToString(totalPoint);
        apRow?.ShowChange(DeltaAP, canAdd: totalPoint > 0);
        bpRow?.ShowChange(DeltaBP, canAdd: totalPoint > 0);
    }
}
