namespace Game.Quests.Mazes;

/// <summary>The angel of the last room: a tap shows her gifts, and after them comes the entrance.</summary>
public sealed class MazeAngleEvent : ViewMazeEvent
{
    private const string anglePicId = "1036";

    public OTA_Texture ota_pic = null!;

    private DropVO? gifts;

    protected override void Execute(DropVO? drop)
    {
        gifts = drop;
        ota_pic.SetBossRes(anglePicId);
        eventManager.Screen.MoveUpTopBar(true);
        MainContainer.MoveDownSidebar();
        SoundHelper.PlaySFX(SoundName.BOSS_TOWER_FINISH);
    }

    private void OnTap()
    {
        eventManager.Screen.MoveUpTopBar(false);
        eventManager.ExecuteMazeEvent(MazeEventManager.MazeEventType.CommonReward, gifts);
        eventManager.PushEvent(MazeEventManager.MazeEventType.GoToEntrance);
        End();
    }
}
