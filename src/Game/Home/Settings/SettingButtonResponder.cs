namespace Game.Home.Settings;

/// <summary>Lets a button of any screen open the settings.</summary>
public sealed class SettingButtonResponder : Component
{
    private void OnClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_SETTING);
}
