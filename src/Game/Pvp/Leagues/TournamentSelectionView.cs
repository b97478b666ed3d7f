namespace Game.Pvp.Leagues;

/// <summary>The list of leagues.</summary>
[StartupView(103, ApplicationFacade.GET_TOURNAMENT_LIST)]
public sealed class TournamentSelectionView : Component
{
    public Table table = null!;
    public ScrollPanel dragPanel = null!;
    public TournamentLeagueListItem itemPrefab = null!;
    public TournamentHistory historyDlg = null!;
    public PVPRankingDialog rankingDlg = null!;

    /// <summary>One for all rows: inside a row the list would cut it off.</summary>
    public TournamentLeagueRequirementView requirementDialog = null!;

    private readonly List<TournamentLeagueListItem> rows = [];

    public void SetContent(TournamentLeagueListVO list)
    {
        Utils.SetListContent(itemPrefab, table.Object, rows, list.leagues, (_, row, league) =>
        {
            row.requirementDialog = requirementDialog;
            row.SetContent(league, isRefresh: false);
        });
        table.Reposition();
        dragPanel.ResetPosition();
    }

    public void ShowHistoryDlg(TournamentHistoryVO? history)
    {
        if (history != null)
            historyDlg.ShowDlg(history);
    }

    public void ShowRanking(ArenaRankingListVO ranking) => rankingDlg.setList(ranking, PlayerRankingItem.Tournament);

    protected override void Disabled() => requirementDialog.SetActive(false);

    private void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
