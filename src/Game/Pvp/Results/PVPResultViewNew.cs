using System.Collections;

namespace Game.Pvp.Results;

/// <summary>The points of a battle in an arena or at a castle, part by part and in total.</summary>
[StartupView(5, ApplicationFacade.MODULE_PVP_RESULT)]
public sealed class PVPResultViewNew : Component
{
    public const string AC_CLOSE_DUMMY_ITEM = "ac_close_dummy_item";

    private const float BeforeItem = 0.5f;
    private const float ItemStays = 2;
    private const float BehindTransition = 1;

    private static readonly Layout Arena = new(Rows: 4, Top: 180, Spacing: 100, "pvp.result.heading", "pvp.result.total", "common_might");
    private static readonly Layout Castle = new(Rows: 2, Top: 95, Spacing: 120, "castle.fight.title", "castle.term.totalPvpp", "castle_pvp_point");

    public ResultHeading heading = null!;
    public PvpResultItem itemPrefab = null!;
    public ViewObject itemRoot = null!;
    public Label lb_title = null!;

    // The total: its caption, number, unit and icon.
    public Label lb_total = null!;
    public Label lb_totalMight = null!;
    public Label lb_PVPP = null!;
    public Sprite sp_PVPP = null!;

    // The overlay for the items of an event.
    public ViewObject go_dummyItem = null!;
    public ViewObject go_dummyContent = null!;
    public OTA_Texture ut_dummyItem = null!;
    public Label lb_dummyItem = null!;
    public TweenColor aniDummy = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private readonly List<PvpResultItem> mList = [];

    public PVPMode pvpMode { get; private set; }

    /// <summary>Parts that the record lacks are left out; without a row for the total, the parts are added up.</summary>
    public void SetContent(PVPResultVO record, PVPMode mode)
    {
        pvpMode = mode;
        var layout = mode == PVPMode.PVP_ARENA ? Arena : Castle;
        bool isWon = record.winner == BattleSides.Self;
        heading.Show(isWon);
        lb_title.Text = DataStr.getString(layout.Title);
        lb_total.Text = DataStr.getString(layout.Total);
        lb_PVPP.SetActive(mode == PVPMode.PVP_ARENA);
        sp_PVPP.SpriteName = layout.Icon;
        sp_PVPP.MakePixelPerfect();

        while (mList.Count < Arena.Rows)
            mList.Add(itemPrefab.Copy(itemRoot));

        itemRoot.LocalPosition = itemRoot.LocalPosition with { Y = layout.Top };
        var rows = record.thirdResult!;
        int shown = Math.Min(layout.Rows, rows.Count);
        for (int row = 0; row < mList.Count; row++)
        {
            mList[row].LocalPosition = new Vector3(0, -layout.Spacing * row, -1);
            mList[row].SetActive(row < shown);
            if (row >= shown)
                continue;

            mList[row].SetContent(rows[row], isWon, mode);
            mList[row].GetInChildren<RowEntrance>()?.Play(row);
        }

        Utils.SetLabel(lb_totalMight, rows.ElementAtOrDefault(layout.Rows)?.point ?? rows.Sum(static row => row.point));
    }

    public void ShowDummyItem(SpecialItemVO items)
    {
        go_dummyItem.Active = true;
        ut_dummyItem.SetItemRes(items.itemId);
        lb_dummyItem.Text = DataStr.getString("dummyitem.received." + Utils.IntToString(items.itemId), items.points);
        aniDummy.ResetToStart();
        aniDummy.PlayForward();
        StartRoutine(RevealItem());
    }

    public void HideDummyItem() => go_dummyItem.Active = false;

    /// <summary>Closes once the map's transition covers the screen.</summary>
    public void CloseSoon() => CallLater(Close, BehindTransition);

    protected override void Disabled() => ut_dummyItem.Release();

    private IEnumerator RevealItem()
    {
        go_dummyContent.Active = false;
        yield return Wait.Seconds(BeforeItem);

        go_dummyContent.Active = true;
        yield return Wait.Seconds(ItemStays);

        Close();
    }

    private void Close() => actionHandler?.handleAction(AC_CLOSE_DUMMY_ITEM);

    private void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    private sealed record Layout(int Rows, float Top, float Spacing, string Title, string Total, string Icon);
}
