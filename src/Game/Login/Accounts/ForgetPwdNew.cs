namespace Game.Login.Accounts;

/// <summary>The link for players who have forgotten their password.</summary>
public sealed class ForgetPwdNew : Component
{
    private void OnPress(bool isDown)
    {
        if (!isDown)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_RESET_PWD);
    }
}
