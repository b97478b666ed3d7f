using System.Collections;

namespace Game.Battle.Panels;

// A series: each side brings several parties, and the one that loses a battle sends in its next.
public partial class PlayerFightingPanelView
{
    private const float BeforeSwitch = 0.5f;
    private const float SlideTime = 0.2f;
    private const float AfterSlide = 0.3f;
    private const float SlideWay = 320;

    public ViewObject go_flags = null!;

    // One for each party.
    public List<Sprite> selfFlags = [];
    public List<Sprite> rivalFlags = [];

    private List<BattleInfoVO> series = [];
    private int battleIndex;

    public override bool IsWon => series.Count == 0 ? base.IsWon : series[^1].IsDrawn ? IsAhead : series[^1].IsWon;

    private bool HasNextBattle => battleIndex < series.Count - 1;

    private bool IsAhead => series.Count(static battle => battle.IsWon) > series.Count(static battle => battle.winner == BattleSides.Rival);

    /// <param name="battles">At least one.</param>
    public void SetWheelWarContent(List<BattleInfoVO> battles)
    {
        SetSeries(battles);
        Begin(battles[0], battles[0].gvgBattle);
    }

    /// <summary>Skips a whole series to its final result.</summary>
    public override void OnSkip()
    {
        if (series.Count > 0)
        {
            battleIndex = series.Count - 1;
            data = series[battleIndex];
        }

        base.OnSkip();
    }

    protected override IEnumerator _OnVictory() => HasNextBattle ? SwitchParties(own: false, rival: true) : base._OnVictory();

    protected override IEnumerator _OnDefeated() => HasNextBattle ? SwitchParties(own: true, rival: false) : base._OnDefeated();

    protected override IEnumerator _OnDrawn()
    {
        if (HasNextBattle)
            return SwitchParties(own: true, rival: true);
        return IsAhead ? base._OnVictory() : base._OnDefeated();
    }

    private static void ShowLosses(List<Sprite> flags, int lost)
    {
        for (int party = 0; party < flags.Count; party++)
            flags[party].SpriteName = party < lost ? "battle_state_grey" : "battle_state_light";
    }

    private void SetSeries(List<BattleInfoVO> battles)
    {
        series = battles;
        battleIndex = 0;
        go_flags.Active = battles.Count > 0;
        RefreshFlags(countsCurrent: false);
    }

    // A draw costs each side a party.
    private void RefreshFlags(bool countsCurrent)
    {
        BattleInfoVO[] fought = [.. series.Take(countsCurrent ? battleIndex + 1 : battleIndex)];
        ShowLosses(selfFlags, fought.Count(static battle => !battle.IsWon));
        ShowLosses(rivalFlags, fought.Count(static battle => battle.IsWon || battle.IsDrawn));
    }

    private IEnumerator SwitchParties(bool own, bool rival)
    {
        // A skip between two battles would be forgotten by the start of the next.
        btnSkip.Active = false;
        yield return Wait.Seconds(BeforeSwitch);

        RefreshFlags(countsCurrent: true);
        Slide(own, rival, 0, SlideWay);
        yield return Wait.Seconds(AfterSlide);

        // Setting a record ends this routine, so another one goes on.
        SetBattleData(series[++battleIndex]);
        StartRoutine(BringParties(own, rival));
    }

    private IEnumerator BringParties(bool own, bool rival)
    {
        btnSkip.Active = false;
        Slide(own, rival, SlideWay, 0);
        yield return Wait.Seconds(AfterSlide);

        btnSkip.Active = !TutorialState.AnswersForServer;
        Play();
    }

    private void Slide(bool own, bool rival, float from, float to)
    {
        if (own)
            ((ArmyForce)host).PlayMoveAction(SlideTime, -from, -to);
        if (rival)
            ((ArmyForce)guest).PlayMoveAction(SlideTime, from, to);
    }

    private void OnBattleMessage(string message)
    {
        if (message == ResultMessage)
            RefreshFlags(countsCurrent: true);
    }
}
