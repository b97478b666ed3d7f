namespace Game.Quests.SecretAreas;

/// <summary>A stone of the path. It also takes the taps for what stands on it.</summary>
public class SecretAreaMapCell : Component
{
    [SetByCode] public IActionHandler? actionHandler;
    [SetByCode] public int mapIndex;

    private void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(SecretAreaConstants.AC_MAP_CLICK_CELL, mapIndex);
    }
}
