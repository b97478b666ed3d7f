namespace Game.GuildWar.Results;

/// <summary>Both guilds' honours, and after the battle its winner and the player's spoils.</summary>
[StartupView(100, ApplicationFacade.MODULE_GVG_BATTLE_RESULT, KeepsDepth = true)]
public sealed class GVGBattleResultView : Component
{
    // The frame's ground and edge.
    public Sprite inBg = null!;
    public Sprite outBg = null!;

    public Label resultTip = null!;
    public Sprite ribbon = null!;
    public HonourBoard left = null!;
    public HonourBoard right = null!;
    public ViewObject rewardPanel = null!;
    public RewardStrip bottomTable = null!;
    public Label noRewardsLabel = null!;
    public Label rewardsDropOutIncrease = null!;

    public event Action? Closed;

    public void SetContent(GVGBattleResultData result, bool isRunning)
    {
        bool hasWon = !isRunning && result.win == 1;
        resultTip.Text = DataStr.getString(
            isRunning ? "gvg.battleMvpResult.title.mvp" : hasWon ? "gvg.resultRankTopBar.text.win" : "gvg.resultRankTopBar.text.fail");
        ribbon.SpriteName = isRunning ? "ribbon" : hasWon ? "ribbon_red" : "ribbon_blue";
        left.SetContent(result.myself, isOwnGuild: true);
        right.SetContent(result.enemy, isOwnGuild: false);

        rewardPanel.Active = !isRunning;
        inBg.LocalScale = new Vector3(726, isRunning ? 390 : 536, 1);
        outBg.LocalScale = new Vector3(736, isRunning ? 400 : 547, 1);
        bool isEmptyHanded = result.rewards is [{ card: null, extra: null }];
        noRewardsLabel.SetActive(isEmptyHanded);
        bottomTable.SetRewards(isEmptyHanded ? [] : result.rewards ?? []);

        // Cards have more room than items.
        foreach ((int place, var spoil) in bottomTable.Cells.Index())
            spoil.LocalPosition = spoil.LocalPosition with { X = spoil.IsCard ? 125 * place + 70 : 100 * place + 90 };
        rewardsDropOutIncrease.Text = FormattableString.Invariant($"( {result.gvgBattleRewardsDrop}% )");
    }

    private void Close() => Closed?.Invoke();
}
