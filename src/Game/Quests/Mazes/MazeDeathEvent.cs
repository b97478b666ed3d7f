namespace Game.Quests.Mazes;

/// <summary>Death has a word to say; a tap lets the blade fall.</summary>
public sealed class MazeDeathEvent : ViewMazeEvent
{
    private const string DeathPicId = "4457";

    public ViewObject go_msg = null!;
    public OTA_Texture ota_deathPic = null!;

    /// <summary>The blade and the dark that follows it. They play when shown, and their end calls <see cref="Finish"/>.</summary>
    public ViewObject ani_blade = null!;

    protected override void Execute(DropVO? drop)
    {
        ani_blade.Active = false;
        go_msg.Active = true;
        ota_deathPic.SetBossRes(DeathPicId);
        eventManager.Screen.MoveUpTopBar(true);
        eventManager.Screen.HideDirections(true);
        SoundHelper.PlaySFX(SoundName.ON_QUEST_BOSSAPPEAR);
    }

    private void OnTap()
    {
        if (ani_blade.Active)
            return;
        go_msg.Active = false;
        ani_blade.Active = true;
        SoundHelper.PlaySFX(SoundName.ON_ATTACK_SLASH);
    }

    private void Finish()
    {
        eventManager.Screen.FadeIn();
        eventManager.Screen.MoveUpTopBar(false);
        eventManager.Screen.HideDirections(false);
        End();
    }
}
