using System.Collections;

namespace Game.Quests.Mazes;

/// <summary>Chests spring up and fly to the top bar.</summary>
public sealed class MazeRewardEvent : ViewMazeEvent
{
    private const float BeforePopUp = 0.5f;
    private const float PopUpSeconds = 0.9f;
    private const float flyToTargetDuration = 0.7f;

    private const float TargetScale = 0.8f;

    /// <summary>With each frame the chests come nearer by this part of the way that is left.</summary>
    private const float Pull = 0.1f;

    public ItemIcon ota_icon = null!;
    public Label lab_count = null!;

    /// <summary>What flies.</summary>
    public ViewObject tween_item = null!;

    private int rewardCount;

    protected override void Execute(DropVO? drop)
    {
        if (drop?.ConvertToRewardBaseVOs().Find(reward => reward.IsItem) is not { } chests)
        {
            End();
            return;
        }

        ota_icon.ShowItem(chests.subtype);
        rewardCount = chests.count;
        Utils.SetLabel(lab_count, rewardCount);
        StartRoutine(Fly());
    }

    // A screen that covers the maze ends the flight, and the doors must work when it returns.
    protected override void Disabled()
    {
        if (rewardCount == 0)
            return;
        int landed = rewardCount;
        rewardCount = 0;
        ApplicationFacade.Instance.SendNotification(MazeMediator.MAZE_MODULE_TOP_BAR_ADD, landed);
        End();
    }

    private IEnumerator Fly()
    {
        tween_item.Active = false;
        yield return Wait.Seconds(BeforePopUp);

        (tween_item.LocalPosition, tween_item.LocalScale, tween_item.Active) = (Vector3.Zero, new Vector3(0, 0, 1), true);
        Tween.Scale(tween_item, Vector3.One, PopUpSeconds / 2).Ease(Ease.OutBack);
        SoundHelper.PlaySFX(SoundName.BOSS_TOWER_TREASURE);
        yield return Wait.Seconds(PopUpSeconds);

        var target = eventManager.Screen.ChestPosition with { Z = tween_item.Position.Z };
        float frame = Clock.FrameTime;
        for (float flown = 0; flown < flyToTargetDuration; flown += frame)
        {
            tween_item.Position = Vector3.Lerp(tween_item.Position, target, Pull);
            tween_item.LocalScale = Vector3.Lerp(tween_item.LocalScale, new Vector3(TargetScale), Pull);
            yield return null;
        }

        SetActive(false);
    }
}
