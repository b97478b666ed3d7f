namespace Game.Pvp.Duels;

/// <summary>A match between two knights: its stake, its count-down and the bet button, or its winner and the replay.</summary>
public sealed class SingleMatchInfo : Component
{
    /// <summary>The seconds before the duel during which no bets are taken.</summary>
    public int minBatTime = 1800;

    /// <summary>The height of the players once their match is over and their wins and losses are gone.</summary>
    public int doneMatchPlayerPos = -15;

    public ViewObject trans_battleInfo = null!;

    // The challenger, and who was challenged.
    public SinglePlayerInfo left = null!;
    public SinglePlayerInfo right = null!;
    public OTA_Texture ota_NameRed = null!;
    public OTA_Texture ota_NameBlue = null!;

    /// <summary>Their wins and losses, which a match that is over doesn't show.</summary>
    public List<ViewObject> tallies = [];

    /// <summary>Over the head of each, the challenger's first.</summary>
    public List<ViewObject> winnerMarks = [];

    public OTA_Texture ota_matchStatus = null!;
    public Label lab_BatGemCount = null!;
    public Label lab_BatGoldCount = null!;
    public Label lab_BatTimeCountDown = null!;
    public ViewObject go_BatButton = null!;
    public ViewObject go_MyBatButton = null!;
    public ViewObject go_BattleRecordButton = null!;

    /// <summary>True comes from the button that shows the player's own bet.</summary>
    [SetByCode] public Action<PlayerBattleSingleMatchInfoVo, bool>? OnBetClickEvent;

    [SetByCode] public Action<PlayerBattleSinglePlayerInfoVo>? OnCheckHistoryAction;
    [SetByCode] public Action<int>? OnBattleRecordClickEvent;

    public PlayerBattleSingleMatchInfoVo? mVO { get; private set; }

    public bool IsMatchDone => mVO?.time < 1;

    /// <summary>Without a record the widget hides.</summary>
    public void SetContent(PlayerBattleSingleMatchInfoVo? match)
    {
        mVO = match;
        SetActive(match != null);
        if (match == null)
            return;

        left.SetContent(match.challenger);
        right.SetContent(match.beChallenger);
        tallies.ForEach(tally => tally.Active = !IsMatchDone);
        trans_battleInfo.LocalPosition = trans_battleInfo.LocalPosition with { Y = IsMatchDone ? doneMatchPlayerPos : 0 };
        Utils.SetLabel(lab_BatGemCount, match.gems);
        Utils.SetLabel(lab_BatGoldCount, match.gold);
        lab_BatTimeCountDown.SetActive(!IsMatchDone);
        go_BatButton.Active = !IsMatchDone && match.time > minBatTime && match.mineBatInfo == null;
        go_MyBatButton.Active = !IsMatchDone && !go_BatButton.Active;
        go_BattleRecordButton.Active = IsMatchDone;
        UpdateTimeCountDown();
        SetOtaResources();
    }

    public void UpdateTimeCountDown()
    {
        if (!Object.Active || mVO is not { winner: null } match)
            return;

        if (match.time < 0)
        {
            lab_BatTimeCountDown.SetActive(false);
            return;
        }

        lab_BatTimeCountDown.Text = Utils.FormatDowncountByHour(match.time);
        if (match.time < minBatTime && go_BatButton.Active)
            (go_BatButton.Active, go_MyBatButton.Active) = (false, true);
    }

    protected override void Created() => left.OnCheckHistoryAction = right.OnCheckHistoryAction = knight => OnCheckHistoryAction?.Invoke(knight);

    protected override void Enabled() => SetOtaResources();

    private void SetOtaResources()
    {
        if (mVO == null)
            return;

        var winner = (PlayerBattleWinner)(IsMatchDone ? mVO.winner ?? 0 : 0);
        winnerMarks[0].Active = winner == PlayerBattleWinner.Left;
        winnerMarks[1].Active = winner == PlayerBattleWinner.Right;
        ota_matchStatus.SetMiscRes(winner switch
        {
            PlayerBattleWinner.Null => "PlayerBattle_NoStart",
            PlayerBattleWinner.Left => "PlayerBattle_Win_Red",
            _ => "PlayerBattle_Win_Blue",
        });
        ota_NameRed.SetMiscRes("PlayerBattle_Name_Red");
        ota_NameBlue.SetMiscRes("PlayerBattle_Name_Blue");
    }

    private void OnBetClick(bool isOwnBet)
    {
        if (IsMatchDone || (!isOwnBet && mVO!.time < minBatTime))
            PlayerBattleUtil.Tell("error.10831");
        else
            OnBetClickEvent?.Invoke(mVO!, isOwnBet);
    }

    private void OnRecordClick() => OnBattleRecordClickEvent?.Invoke(mVO!.matchId);
}
