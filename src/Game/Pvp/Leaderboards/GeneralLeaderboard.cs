using static Game.Pvp.Leaderboards.LeaderboardUserVO;

namespace Game.Pvp.Leaderboards;

/// <summary>The hall of the leaderboards: tabs, the list of the best, and the player's own line below it.</summary>
public sealed class GeneralLeaderboard : Component
{
    /// <summary>The server blanks a hidden name, and no real one is shorter.</summary>
    private const int ShortestName = 3;

    private const string NameShown = "guild_profile";
    private const string NameHidden = "guild_profile_down";

    public RankingList list = null!;
    public GeneralLeaderboardItem myself = null!;
    public GeneralLeaderboardTabsContainer TabsContainer = null!;
    public Label SortScoreName = null!;

    /// <summary>The name under the cup.</summary>
    public Label champion = null!;

    /// <summary>The most lines of a list.</summary>
    public int nMax = 120;

    private LeaderboardUserVO board = new();

    public event Action? Closed;

    /// <summary>0 while the player hides their name.</summary>
    public int IsShowMyDetailsOn { get; private set; }

    public static ELeaderboardType GetLeaderboardType(LeaderboardUserVO list) => (ELeaderboardType)(list.Type / (int)ELeaderboardType.ELT_MAX_TYPE);

    public void SetDefaultContent(DefaultLeaderboardVO first)
    {
        TabsContainer.SetTabsConfig(first.TabConfigs ?? []);
        SetList(first);
        if (TabsContainer.TabItems.Length > 0)
            TabsContainer.ShowTab(0);
    }

    public void SetList(LeaderboardUserVO reply)
    {
        SetActive(true);
        board = reply;
        IsShowMyDetailsOn = reply.ShowMyDetails;
        SortScoreName.Text = DataStr.getString(reply.SortNameKey ?? "");

        List<LeaderboardUserInfo> top = [.. reply.TopList?.Take(nMax) ?? []];
        if (top.Find(IsMine) is { } mine)
            mine.name = reply.Myself!.name;
        list.Show<GeneralLeaderboardItem, LeaderboardUserInfo>(top, (row, entry) => Fill(row, entry, viewCallback: null));
        if (reply.Myself != null)
            Fill(myself, reply.Myself, SetShowMyDetailsSwitch);
        SetShowMyDetails(reply.ShowMyDetails);
    }

    public void SetShowMyDetails(int state)
    {
        IsShowMyDetailsOn = state;
        bool hidden = state == 0;
        myself.SetPlayerName(hidden);
        myself.viewButton.SetActive(true);
        myself.viewButton.NormalSprite = hidden ? NameHidden : NameShown;
        myself.viewButton.PressedSprite = hidden ? NameShown : NameHidden;
        myself.viewButton.UpdateImage();

        list.Rows.Cast<GeneralLeaderboardItem>().FirstOrDefault(row => IsMine(row.data))?.SetPlayerName(hidden);
        champion.Text = board.TopList is [var best, ..] ? GeneralLeaderboardItem.NameOf(best, IsHidden(best)) : "";
    }

    public void SetShowMyDetailsSwitch(ViewObject row)
    {
        if (TabsContainer.CurrentTabItem is FoldableTab tab)
            ProxyManager.GetProxy<GeneralLeaderboardProxy>()?.SetShowMyDetails(tab.MyType, IsShowMyDetailsOn);
    }

    public void onCloseClick() => Closed?.Invoke();

    private void Fill(GeneralLeaderboardItem row, LeaderboardUserInfo entry, Action<ViewObject>? viewCallback) =>
        row.SetContent(entry, board.SortIconName, viewCallback, IsHidden(entry), board.TopList?.Count ?? 0, GetLeaderboardType(board));

    // By uid, for several players may share a rank.
    private bool IsMine(LeaderboardUserInfo? entry) => entry != null && entry.uid == board.Myself?.uid;

    private bool IsHidden(LeaderboardUserInfo entry) => IsMine(entry) ? IsShowMyDetailsOn == 0 : entry.name is not { Length: >= ShortestName };
}
