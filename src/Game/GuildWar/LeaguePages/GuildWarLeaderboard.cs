namespace Game.GuildWar.LeaguePages;

/// <summary>The best ten of a leaderboard.</summary>
public sealed class GuildWarLeaderboard : Component
{
    private const float RowHeight = 63;
    private const int ShortestName = 3;

    public ViewObject ItemsRoot = null!;
    public ScrollPanel dragPanel = null!;
    public GeneralLeaderboardItem itemPrefab = null!;
    public Label? SortScoreName;
    public int nMax = 10;

    private readonly List<GeneralLeaderboardItem> itemList = [];

    public void SetList(LeaderboardUserVO board)
    {
        SetActive(true);
        SortScoreName?.Text = DataStr.getString(board.SortNameKey ?? "");
        var top = board.TopList ?? [];
        var category = (LeaderboardUserVO.ELeaderboardType)(board.Type / (int)LeaderboardUserVO.ELeaderboardType.ELT_MAX_TYPE);
        foreach ((int index, var row) in itemList.Index())
        {
            row.SetActive(index < top.Count);
            if (top.ElementAtOrDefault(index) is not { } entry)
                continue;

            bool isOwn = entry.rank == board.Myself?.rank;
            if (isOwn)
                entry.name = board.Myself!.name;
            bool hidden = isOwn ? board.ShowMyDetails == 0 : (entry.name ?? "").Length < ShortestName;
            row.SetContent(entry, board.SortIconName, viewCallback: null, hidden, top.Count, category);
        }

        dragPanel.ResetPosition();
    }

    public void onCloseClick() => SetActive(false);

    protected override void Created()
    {
        for (int index = 0; index < nMax; index++)
        {
            itemList.Add(itemPrefab.Copy(ItemsRoot, new Vector3(0, -RowHeight * index, -1)));
            itemList[index].NeedShowBg(index);
            itemList[index].SetActive(false);
        }
    }
}
