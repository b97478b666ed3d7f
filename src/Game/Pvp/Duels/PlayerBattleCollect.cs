namespace Game.Pvp.Duels;

/// <summary>One page of matches, knights or challenges. It makes the entries of a kind when it first needs them.</summary>
public sealed class PlayerBattleCollect : Component
{
    public const int DuelsPerPage = 3;
    public const int KnightsPerPage = 5;
    public const float Height = 450;
    public const float KnightHeight = 80;

    public SingleMatchInfo matchInfoPrefab = null!;
    public SinglePlayerInfo playerInfoPrefab = null!;
    public SingleChallengeInfo challengePrefab = null!;

    private readonly List<SingleMatchInfo> arr_matchInfo = [];
    private readonly List<SinglePlayerInfo> arr_knightInfo = [];
    private readonly List<SingleChallengeInfo> arr_challengeInfo = [];

    /// <summary>True comes from the button that shows the player's own bet.</summary>
    public event Action<PlayerBattleSingleMatchInfoVo, bool>? OnBetButtonClickAction;

    public event Action<PlayerBattleSinglePlayerInfoVo>? OnChallengeAction;

    public event Action<PlayerBattleSingleChallengeInfoVo>? OnBattleAction;

    public event Action<PlayerBattleSinglePlayerInfoVo>? OnCheckHistoryAction;

    public event Action<int>? OnRecordAction;

    /// <param name="records">All of one kind.</param>
    /// <param name="challengeable">The level whose knights may be challenged; null for none.</param>
    public void SetContent(IReadOnlyList<object> records, KnightLevel? challengeable)
    {
        Fill<SingleMatchInfo, PlayerBattleSingleMatchInfoVo>(matchInfoPrefab, arr_matchInfo, Height / DuelsPerPage, records, ShowMatch);
        Fill<SingleChallengeInfo, PlayerBattleSingleChallengeInfoVo>(
            challengePrefab, arr_challengeInfo, Height / DuelsPerPage, records, ShowChallenge);
        Fill<SinglePlayerInfo, PlayerBattleSinglePlayerInfoVo>(playerInfoPrefab, arr_knightInfo, KnightHeight, records, (entry, knight) =>
        {
            entry.OnChallengeAction = tapped => OnChallengeAction?.Invoke(tapped);
            entry.OnCheckHistoryAction = OnCheckHistory;
            entry.IsSameGrade = PlayerBattleUtil.GetKnightLevel(knight) == challengeable;
            entry.SetContent(knight);
        });
    }

    public void ShowTimes()
    {
        foreach (var entry in arr_matchInfo)
            entry.UpdateTimeCountDown();
        foreach (var entry in arr_challengeInfo)
            entry.OnGameTick();
    }

    private void ShowMatch(SingleMatchInfo entry, PlayerBattleSingleMatchInfoVo match)
    {
        entry.OnBetClickEvent = (tapped, isOwn) => OnBetButtonClickAction?.Invoke(tapped, isOwn);
        entry.OnBattleRecordClickEvent = id => OnRecordAction?.Invoke(id);
        entry.OnCheckHistoryAction = OnCheckHistory;
        entry.SetContent(match);
    }

    private void ShowChallenge(SingleChallengeInfo entry, PlayerBattleSingleChallengeInfoVo challenge)
    {
        entry.OnBattleAction = tapped => OnBattleAction?.Invoke(tapped);
        entry.OnHeadPicAction = OnCheckHistory;
        entry.SetContent(challenge);
    }

    private void OnCheckHistory(PlayerBattleSinglePlayerInfoVo knight) => OnCheckHistoryAction?.Invoke(knight);

    private void Fill<TEntry, TRecord>(
        TEntry template, List<TEntry> entries, float height, IReadOnlyList<object> records, Action<TEntry, TRecord> fill)
        where TEntry : Component =>
        Utils.SetListContent<TEntry, TRecord>(template, Object, entries, [.. records.OfType<TRecord>()], (index, entry, record) =>
        {
            entry.LocalPosition = new Vector3(0, Height / 2 - (index + 0.5f) * height, -1);
            fill(entry, record);
        });
}
