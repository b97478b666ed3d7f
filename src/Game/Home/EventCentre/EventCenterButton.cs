namespace Game.Home.EventCentre;

/// <summary>
/// The events on the home screen, one at a time. Two strips with the same pictures pass by and take turns behind each
/// other, so that the row has no end.
/// </summary>
public sealed class EventCenterButton : Component
{
    /// <summary>The colour of a time that is nearly up.</summary>
    public static readonly Color LastHour = Color.Parse("#FF0000");

    private const float itemWidth = -302;

    /// <summary>Seconds between two steps.</summary>
    private const float sumTime = 5;

    public EventCenterIcon iconPrefab = null!;
    public Grid grid = null!;
    public Grid grid2 = null!;
    public TweenPosition tp1 = null!;
    public TweenPosition tp2 = null!;

    /// <summary>In one of the events something can be claimed.</summary>
    public Sprite gift = null!;

    private readonly List<EventCenterIcon> iconList = [];
    private bool beginCounting;
    private float startTime;
    private int sumNum;

    // How many steps each strip has come from its first place.
    private int num = 1;
    private int num1 = 1;

    public void SetContent(EventCenterVO? events)
    {
        if (events?.EventItems is not { } items)
            return;
        ClearEventsList();
        foreach (var info in items)
        {
            AddIcon(grid, info);
            AddIcon(grid2, info);
        }

        grid.Reposition();
        grid2.Reposition();
        sumNum = items.Count;
        num = 1;
        num1 = 1 - sumNum;
        Place(tp1, num);
        Place(tp2, num1);
        startTime = Clock.RealTime;
        beginCounting = sumNum >= 2;
    }

    public void ClearEventsList()
    {
        beginCounting = false;
        foreach (var icon in iconList)
            icon.Object.DestroyNow();
        iconList.Clear();
        // The open billboard shows the same pictures.
        if (ApplicationFacade.Instance.RetrieveMediator(BillBoardMediator.NAME) is not BillBoardMediator { IsActive: true })
            AssetPool.Instance.Release(AssetPoolId.EVENT_CENTER);
    }

    protected override void Created() => Follow(
        static () => ProxyManager.GetProxy<EventCenterProxy>()?.ecVo?.EventItems?.Exists(static info => info.HasGift) == true, gift.SetActive);

    protected override void Frame()
    {
        if (!beginCounting || Clock.RealTime - startTime <= sumTime)
            return;
        startTime = Clock.RealTime;
        num = Step(tp1, num);
        num1 = Step(tp2, num1);
    }

    private static void Place(TweenPosition strip, int steps)
    {
        strip.Stop();
        strip.LocalPosition = PlaceAfter(steps - 1);
    }

    private static Vector3 PlaceAfter(int steps) => new(itemWidth * steps, 0, 0);

    private int Step(TweenPosition strip, int steps)
    {
        strip.From = PlaceAfter(steps - 1);
        strip.To = PlaceAfter(steps);
        strip.ResetToStart();
        strip.PlayForward();
        return steps == sumNum ? 1 - sumNum : steps + 1;
    }

    private void AddIcon(Grid strip, EventItemInfo info)
    {
        var icon = iconPrefab.Copy(strip.Object);
        icon.SetContent(info);
        iconList.Add(icon);
    }
}
