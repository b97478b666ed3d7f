namespace Game.Quests.Dragons;

/// <summary>How long a run has lasted, and what it has brought.</summary>
[StartupView(138, ApplicationFacade.MODULE_DRAGON_NEST_RESULT)]
public sealed class DragonNestResultView : Component
{
    /// <summary>This many rewards are seen at once; more can be dragged.</summary>
    private const int CountToDrag = 10;

    public OTA_Texture dragon = null!;
    public Label labelCurTimes = null!;
    public Label labelLargestTimes = null!;
    public RewardStrip battleReward = null!;
    public ScrollPanel dragPanel = null!;
    public ViewObject emptyHint = null!;
    public ViewObject goNewRecord = null!;
    public RewardStrip extraReward = null!;

    public event Action? Closed;

    public void SetContent(PVEInfoVO reply)
    {
        if (reply.battle?.boss is { } boss)
            dragon.SetBossRes(Utils.IntToString(boss.imgID));
        Utils.SetLabel(labelCurTimes, reply.battle?.dragonInfo?.vsCnt ?? 0);
        Utils.SetLabel(labelLargestTimes, reply.battle?.dragonInfo?.highCnt ?? 0);

        battleReward.SetRewards(reply.rewards?.dragon);
        dragPanel.enableDrag = battleReward.Cells.Count > CountToDrag;

        // What needn't be dragged stands in the middle.
        dragPanel.relativePositionOnReset.Y = dragPanel.enableDrag ? 0 : 0.5f;
        dragPanel.ResetPosition();
        emptyHint.Active = battleReward.Lines == 0;
        extraReward.SetRewards(reply.rewards?.extraDragon);
        goNewRecord.Active = extraReward.Lines > 0;
    }

    private void Close() => Closed?.Invoke();

    private void CloseNewRecord() => goNewRecord.Active = false;
}
