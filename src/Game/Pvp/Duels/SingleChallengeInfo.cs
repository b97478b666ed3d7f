namespace Game.Pvp.Duels;

/// <summary>A challenge that the player has made or received, until it is fought or lapses.</summary>
public sealed class SingleChallengeInfo : Component
{
    /// <summary>The challenger of those that the player has made.</summary>
    public int challengeByMe = -1;

    public SinglePlayerInfo knight = null!;
    public OTA_Texture ota_nameBox = null!;
    public OTA_Texture ota_challengeBox = null!;
    public Label lab_titleInfo = null!;
    public Label lab_stateInfo = null!;
    public Label lab_timeCountDown = null!;

    /// <summary>The stake; not shown while the player waits for an answer.</summary>
    public ViewObject go_batInfo = null!;

    public Label lab_gemCount = null!;
    public Label lab_goldCount = null!;
    public ViewObject go_battleButton = null!;

    [SetByCode] public Action<PlayerBattleSingleChallengeInfoVo>? OnBattleAction;
    [SetByCode] public Action<PlayerBattleSinglePlayerInfoVo>? OnHeadPicAction;

    public PlayerBattleSingleChallengeInfoVo? challengeVO { get; private set; }

    /// <summary>Without a record the widget hides.</summary>
    public void SetContent(PlayerBattleSingleChallengeInfoVo? challenge)
    {
        challengeVO = challenge;
        SetActive(challenge != null);
        if (challenge == null)
            return;

        bool isMine = challenge.challenger == challengeByMe;
        knight.SetContent(new PlayerBattleSinglePlayerInfoVo
        {
            uid = challenge.uid,
            UserName = challenge.UserName,
            avatar = challenge.avatar,
            honor = challenge.honor,
            winNum = challenge.winNum,
            loseNum = challenge.loseNum,
        });
        ota_challengeBox.SetMiscRes(isMine ? "PlayerBattle_Challenge_Blue" : "PlayerBattle_Red");
        ota_nameBox.SetMiscRes(isMine ? "PlayerBattle_Name_Blue" : "PlayerBattle_Name_Red");
        lab_titleInfo.Text = DataStr.getString(
            challenge.matchState ? LocalizationKey.PLAYER_BATTLE_WAIT_BEGINS
            : isMine ? LocalizationKey.PLAYER_BATTLE_WAIT_FOR_COMPETITOR
            : LocalizationKey.PLAYER_BATTLE_WAIT_FOR_ME);
        lab_stateInfo.Text = DataStr.getString(challenge.matchState ? "Duel.duel.01" : "Duel.accept.17");
        Utils.SetLabel(lab_gemCount, challenge.gem);
        Utils.SetLabel(lab_goldCount, challenge.gold);
        go_batInfo.Active = challenge.matchState || !isMine;
        go_battleButton.Active = !challenge.matchState && !isMine;
        OnGameTick();
    }

    public void OnGameTick()
    {
        if (Object.Active && challengeVO is { time: >= 0 })
            lab_timeCountDown.Text = Utils.FormatDowncountByHour(challengeVO.time);
    }

    protected override void Created() => knight.OnCheckHistoryAction = other => OnHeadPicAction?.Invoke(other);

    private void OnBattleClick() => OnBattleAction?.Invoke(challengeVO!);
}
