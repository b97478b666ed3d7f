namespace Game.Pvp.Leagues;

// The player's standing, party and allowance of battles.
public partial class TournamentArenaView
{
    private const string NoValue = "-";

    private static readonly Color TooDear = Color.Parse("#FF0000");

    public ViewObject standingNode = null!;
    public Label winLabel = null!;
    public Label streakLabel = null!;
    public Label battleLabel = null!;
    public Label rankLabel = null!;
    public RA_TournamentInfo randomInfo = null!;
    public Grade_TournamentInfo gradeInfo = null!;

    public ViewObject partyNode = null!;
    public Label atkLabel = null!;
    public Label hpLabel = null!;
    public Label deckRankLabel = null!;
    public ComboSimpleView[] comboIcons = [];

    /// <summary>Says before the enrolment whose party this is.</summary>
    public ViewObject enrolsHint = null!;
    public PictureButton updateButton = null!;
    public Label updateLabel = null!;
    public ViewObject gradeEditButton = null!;
    public ViewObject wheelWarNode = null!;
    public Label[] atkRankLabels = [];
    public ViewObject editPrompt = null!;

    public DownCounting battleCountdown = null!;
    public ViewObject resetNode = null!;
    public Label battleCountdownLabel = null!;
    public Label resetLabel = null!;
    public Label resetCostLabel = null!;

    private bool IsResting => battleCountdown.timeSecs > 0;

    private bool IsGemEnough => PlayerInfoProxy.Instance?.GetResourceByName("gems") >= (IsResting ? data.resetTimeCost : data.resetCountCost);

    public void SetBattleTimeCount(TournamentResetTimeCountVO allowance)
    {
        (data.battleLeftCount, data.recoverRemain) = (allowance.battleLeftCount, allowance.recoverRemain);
        SetPlayerStatus();
        UpdateBattleTimeCount();
    }

    private void SetPlayerStatus()
    {
        bool isRun = data is RunFieldVO;
        standingNode.Active = !isRun;
        randomInfo.SetContent(data as EntranceStatusVO.BattleFieldVO);
        gradeInfo.SetContent(data as GradeArenaVO.BattleFieldVO);
        battleCountdown.timeSecs = isRun ? 0 : (int)data.recoverRemain;
        winLabel.Text = IfEnrolled(Utils.IntToString(data.win));
        streakLabel.Text = IfEnrolled(Utils.IntToString(data.streak));
        battleLabel.Text = IfEnrolled(FormattableString.Invariant($"{data.battleLeftCount}/{data.battleMaxCount}"));
        rankLabel.Text = IfEnrolled(Utils.IntToString(Math.Max(0, data.rank)));

        bool isWheelWar = data.roundsAtk == 1;
        partyNode.Active = !isWheelWar;
        wheelWarNode.Active = isWheelWar;
        if (isWheelWar)
        {
            TournamentRivalItem.ShowRanks(atkRankLabels, data.atkDeckRanks);
            editPrompt.Active = data.atkDeckRanks is not { Count: > 0 };
        }
        else
        {
            ShowParty();
        }

        string IfEnrolled(string text) => data.isInLeague ? text : NoValue;
    }

    private void ShowParty()
    {
        // Before the enrolment it is the party that would be enrolled.
        var player = data.isInLeague || IsGraded ? null : PlayerInfoProxy.GetPlayerInfo();
        Utils.SetLabel(atkLabel, player?.deckATK ?? data.ATK);
        Utils.SetLabel(hpLabel, player?.deckHP ?? data.HP);
        deckRankLabel.Text = IsGraded ? data.deckRank ?? "" : DeckRankUtil.GetDeckRank(player?.deckRank ?? data.deckRank);

        data.combos = CardUtils.FilterCombos(data.combos);
        foreach ((int place, var icon) in comboIcons.Index())
            icon.SetContent(data.combos?.ElementAtOrDefault(place)?.skill ?? 0);

        enrolsHint.Active = !data.isInLeague && !IsGraded && !data.Is3V3;
        updateButton.SetActive(data.isInLeague && !IsGraded);
        updateButton.isEnabled = data.canUpdate;
        updateLabel.Text = DataStr.getString(data is RunFieldVO ? "ga.league.edit" : "ga.league.update");
        gradeEditButton.Active = IsGraded;
    }

    private void UpdateBattleTimeCount()
    {
        bool hasBattles = data.battleLeftCount >= 1;
        resetNode.Active = data.isInLeague && (IsResting || !hasBattles) && data.ticketId < 1;
        if (!data.isInLeague)
            return;

        rivalList.ForEach(row => row.SetCanBattle(hasBattles && !IsResting));
        battleCountdownLabel.Text =
            hasBattles ? DataStr.getString("ga.league.cd") + battleCountdown.GetFormatTimer() : DataStr.getString("ga.league.restorebattles");
        resetLabel.Text = DataStr.getString(hasBattles ? "ga.league.clearcd" : "common.button.buy");
        Utils.SetLabel(resetCostLabel, hasBattles ? data.resetTimeCost : data.resetCountCost);
    }

    private void OnResetBattle()
    {
        if (IsGemEnough)
            Leagues.ResetTournamentBattleTimeCount(data.id);
        else
            ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
    }
}
