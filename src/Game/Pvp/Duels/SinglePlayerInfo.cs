namespace Game.Pvp.Duels;

/// <summary>A knight with honour, wins and losses. A view file fills the fields that it has room for.</summary>
public sealed class SinglePlayerInfo : Component
{
    private static readonly string[] Helms = ["duel_helm_gold", "duel_helm_silver", "duel_helm_bronze"];

    public OTA_Texture? ota_headPic;
    public Sprite? levelHelm;
    public Label? lab_playerName;
    public Label? lab_playerGlory;
    public Label? lab_playerWinCount;
    public Label? lab_playerLoseCount;
    public ViewObject? go_cannotBattle;
    public ViewObject? go_battleButton;

    [SetByCode] public Action<PlayerBattleSinglePlayerInfoVo>? OnChallengeAction;
    [SetByCode] public Action<PlayerBattleSinglePlayerInfoVo>? OnCheckHistoryAction;

    public PlayerBattleSinglePlayerInfoVo? playerInfo { get; private set; }

    /// <summary>The knight is of the level that the player may challenge.</summary>
    public bool IsSameGrade { get; set; }

    /// <summary>Without a record the widget hides.</summary>
    public void SetContent(PlayerBattleSinglePlayerInfoVo? knight)
    {
        playerInfo = knight;
        SetActive(knight != null);
        if (knight == null)
            return;

        PlayerBattleUtil.ShowHead(ota_headPic, knight.avatar);
        levelHelm?.SpriteName = Helms[(int)PlayerBattleUtil.GetKnightLevel(knight)];
        Utils.SetLabel(lab_playerName, knight.UserName);
        Utils.SetLabel(lab_playerGlory, $"{DataStr.getString("Duel.honor.09")} : {Utils.IntToString(knight.honor)}");
        Utils.SetLabel(lab_playerWinCount, knight.winNum);
        Utils.SetLabel(lab_playerLoseCount, knight.loseNum);
        go_cannotBattle?.Active = !knight.state;
        go_battleButton?.Active = IsSameGrade && knight.state;
    }

    private void OnChallengeClick() => OnChallengeAction?.Invoke(playerInfo!);

    private void OnKnightClick() => OnCheckHistoryAction?.Invoke(playerInfo!);
}
