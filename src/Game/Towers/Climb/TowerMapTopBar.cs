namespace Game.Towers.Climb;

/// <summary>Level, gold, tokens and endurance. All bars share the endurance, and count it up as it comes back.</summary>
public sealed class TowerMapTopBar : Component
{
    public const int tokenId = 10037;

    public Label level = null!;
    public Label expNum = null!;
    public Slider expBar = null!;
    public Label goldNum = null!;
    public Label enduranceNum = null!;
    public Slider enduranceBar = null!;
    public Label enduranceCount = null!;
    public ItemIcon enduranceIcon = null!;
    public Label tokenNum = null!;
    public ItemIcon tokenIcon = null!;

    /// <summary>Runs before a refill is offered.</summary>
    [SetByCode] public Action? onClickEnduranceHandler;

    // After a refill: the floor's and the tower's way to learn the new endurance.
    [SetByCode] public Action? onUpdateEnduranceHandler1;
    [SetByCode] public Action? onUpdateEnduranceHandler2;

    private static int enduranceMax;
    private static int enduranceRecoverySpeed;

    /// <summary>When the wait for the next point began.</summary>
    private static float enduranceUpdateTime;

    private int shownSeconds = -1;

    public static int endurance { get; private set; }

    private static float SecondsToNext => enduranceUpdateTime + enduranceRecoverySpeed - Clock.RealTime;

    public static string ComputeTimeString(int seconds) => TimeRecoverLabel.FormatTime(seconds);

    public void SetEndurance(BossTowerMapStateVO state)
    {
        (endurance, enduranceMax, enduranceRecoverySpeed) = (state.enduranceNum, state.enduranceNumMax, state.enduranceRecoverySpeed);
        enduranceUpdateTime = Clock.RealTime - state.enduranceRecoveryLeftTime;
        UpdateEndurance();
    }

    /// <summary>Whether a step can be paid; if not, a refill is offered.</summary>
    public bool TryDecreaseEndurance()
    {
        if (endurance >= 1)
            return true;
        OnClickEndurance();
        return false;
    }

    public void DecreaseEndurance() => endurance--;

    public void TryToUseEnduranceItem()
    {
        if (endurance >= enduranceMax)
            Explain("bossTower.endurance.desc");
        else
            new UseItemConfirmationVO("", UseItemConfirmationVO.enduranceItemID, 1, bItemCanUse: true, OnUseEnduranceItem, UseItemType.NormalType)
            {
                bForceConfirm = true,
            }.Ask();
    }

    protected override void Created()
    {
        Follow(PlayerInfoProxy.GetPlayerInfo, ShowPlayer);
        tokenNum.Counts(static () => tokenId);
        Follow(static () => (endurance, enduranceMax), _ => UpdateEndurance());
    }

    protected override void FirstShown()
    {
        enduranceIcon.ShowItem(UseItemConfirmationVO.enduranceItemID);
        tokenIcon.ShowItem(tokenId);
    }

    protected override void Frame()
    {
        enduranceCount.SetActive(endurance < enduranceMax);
        if (endurance >= enduranceMax)
            enduranceUpdateTime = Clock.RealTime;

        int points = (int)((Clock.RealTime - enduranceUpdateTime) / Math.Max(enduranceRecoverySpeed, 1));
        if (points > 0)
        {
            enduranceUpdateTime += enduranceRecoverySpeed * points;
            endurance = Math.Min(endurance + points, enduranceMax);
        }

        if ((int)SecondsToNext == shownSeconds)
            return;
        shownSeconds = (int)SecondsToNext;
        enduranceCount.Text = ComputeTimeString(shownSeconds);
    }

    private void ShowPlayer(PlayerInfo? player)
    {
        if (player == null || PlayerInfoProxy.Instance is not { } proxy)
            return;
        level.Text = Utils.IntToString(player.level);
        expNum.Text = proxy.GetExpStringDesc(player);
        expBar.Value = proxy.GetExpBarScale(player);
        goldNum.Text = Utils.IntToString(player.gold);
    }

    private void UpdateEndurance()
    {
        enduranceNum.Text = FormattableString.Invariant($"{endurance}/{enduranceMax}");
        enduranceBar.Value = enduranceMax == 0 ? 1 : endurance / (float)enduranceMax;
        if (enduranceMax < 1 || ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is not { } home)
            return;

        // The reminder is planned from the home screen's record, whose times count from its arrival.
        float toFull = endurance >= enduranceMax ? 0 : SecondsToNext + enduranceRecoverySpeed * (enduranceMax - endurance - 1);
        home.sec2TowerEndurance = (int)(toFull + Clock.RealTime - home.fixTime);
    }

    private void OnClickEndurance()
    {
        onClickEnduranceHandler?.Invoke();
        TryToUseEnduranceItem();
    }

    private void OnUseEnduranceItem(bool success)
    {
        if (!success)
            return;
        SoundHelper.PlaySFX(SoundName.BOSS_TOWER_REFILL);
        onUpdateEnduranceHandler1?.Invoke();
        onUpdateEnduranceHandler2?.Invoke();
    }

    private void Explain(string key) => ConfirmationExtension.Tell(key);
}
