namespace Game.Pvp.Leagues;

/// <summary>The past seasons, a tab for each type of league.</summary>
public sealed class TournamentHistory : ArenaDialog
{
    public const int Types = 4;

    public UITabList tabList = null!;
    public Table go_list = null!;
    public ScrollPanel dragPanel = null!;
    public TournamentHistoryItem itemPrefab = null!;
    public ViewObject emptyHint = null!;
    public int nMax = 100;

    private readonly List<TournamentHistoryItem> itemList = [];
    private TournamentHistoryVO tvo = new();

    protected override bool HidesChat => true;

    public void ShowDlg(TournamentHistoryVO history)
    {
        tvo = history;
        SetActive(true);
        ShowListByType(1);
    }

    public void ShowListByType(int type)
    {
        if (type is < 1 or > Types)
            return;
        tabList.MarkAsSelected(type - 1);
        List<TArenaItem> seasons = [.. tvo.GetArenaByType(type).Take(nMax)];
        Utils.SetListContent(itemPrefab, go_list.Object, itemList, seasons, (place, row, season) =>
        {
            row.bg.Alpha = place % 2 == 0 ? 1 : 0;
            row.SetContent(season);
        });
        emptyHint.Active = seasons.Count == 0;
        go_list.Reposition();
        dragPanel.ResetPosition();
    }

    public void OnViewTournament(TournamentHistoryItem row)
    {
        SetActive(false);
        TournamentProxy.Instance?.getGlobalArenaRankList(Utils.IntToString(row.data.arenaid));
    }

    private void OnSelectTab(int type)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ShowListByType(type);
    }
}
