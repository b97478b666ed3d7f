using static Game.Pvp.Leaderboards.LeaderboardUserVO;

namespace Game.Pvp.Leaderboards;

/// <summary>A line of a leaderboard. Its button opens the profile, unless the line has a callback of its own.</summary>
public sealed class GeneralLeaderboardItem : RankingRow
{
    /// <summary>Places beyond the list are given in steps of this many.</summary>
    private const int RankStep = 50;

    /// <summary>The letter of a deck rank stands in the place of the score.</summary>
    private static readonly Vector3 LetterAsScore = new(150, 0, 0);

    public PictureButton viewButton = null!;
    public Sprite iconSprite = null!;
    public OTA_Texture iconTexture = null!;
    public Label letter = null!;

    [SetByCode] public LeaderboardUserInfo? data;
    public Action<ViewObject>? ViewCallback;

    public int Rank => data?.rank ?? -1;

    /// <summary>The name, or the words that stand for a hidden one.</summary>
    public static string NameOf(LeaderboardUserInfo? entry, bool hidden) =>
        hidden ? DataStr.getString("leader.text.main.hideName") : entry?.name ?? "";

    /// <param name="listed">How many rows the list has.</param>
    public void SetContent(
        LeaderboardUserInfo? entry, string? iconName, Action<ViewObject>? viewCallback, bool hidden, int listed, ELeaderboardType category)
    {
        if (entry == null)
            return;

        data = entry;
        ViewCallback = viewCallback;
        ShowPlace(entry.rank, entry.rank > listed ? Utils.IntToString(entry.rank / RankStep * RankStep) + "+" : null);
        SetPlayerName(hidden);
        SetScoreFormat(entry.score, category);
        ShowIcon(iconName, entry.score, category);
        MarkAsOwn(IsPlayer(entry.uid));
    }

    public void SetPlayerName(bool hidden)
    {
        l_name.Text = NameOf(data, hidden);
        l_name.Alpha = hidden ? 0.6f : 1;
        viewButton.SetActive(!hidden);
    }

    public void SetScoreFormat(string? score, ELeaderboardType category) => l_point.Text = category switch
    {
        ELeaderboardType.ELT_DECK_RANK => "",
        ELeaderboardType.ELT_MAP_EXPLORATION => DataStr.getString("leader.text.type.questProgress", [.. (score ?? "").Split('_')]),
        _ => score ?? "",
    };

    public void onViewClick()
    {
        if (ViewCallback != null)
            ViewCallback(Object);
        else if (data != null)
            OpenProfile(data.uid, IsPlayer(data.uid));
    }

    private void ShowIcon(string? iconName, string? score, ELeaderboardType category)
    {
        const int Nothing = 0, AsTexture = 1, AsSprite = 2;
        int shown = Image_Helper.SetImage(iconName, iconTexture, iconSprite);
        iconTexture.SetActive(shown == AsTexture);
        iconSprite.SetActive(shown == AsSprite);

        bool isDeckRank = category == ELeaderboardType.ELT_DECK_RANK && !string.IsNullOrEmpty(iconName);
        letter.Text = isDeckRank ? DeckRankUtil.GetDeckRank(score) : shown == Nothing ? DeckRankUtil.GetDeckRank(iconName) : "";
        letter.LocalPosition = isDeckRank ? LetterAsScore : Vector3.Zero;
        letter.SetActive(letter.Text.Length > 0);
    }
}
