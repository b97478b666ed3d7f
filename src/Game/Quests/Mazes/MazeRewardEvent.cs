using System.Collections;

namespace Game.Quests.Mazes;

/// <summary>Chests spring up and fly to the top bar.</summary>
public class MazeRewardEvent : ViewMazeEvent
{
    private const float BeforePopUp = 0.5f;
    private const float PopUpSeconds = 0.9f;
    private const float flyToTargetDuration = 0.7f;

    private static readonly Vector3 TargetScale = new(0.3f, 0.3f, 1);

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
        lab_count.Text = CommonReward.Amount(rewardCount);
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
        SoundHelper.PlaySFX("sfx_bosstower_treasure");
        yield return Wait.Seconds(PopUpSeconds);

        Tween.Scale(tween_item, TargetScale, flyToTargetDuration);
        yield return Tween.MoveWorld(tween_item, eventManager.Screen.ChestPosition with { Z = tween_item.Position.Z }, flyToTargetDuration);
        SetActive(false);
    }
}
