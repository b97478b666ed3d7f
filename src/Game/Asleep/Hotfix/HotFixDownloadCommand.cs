namespace Game.Asleep.Hotfix;

/// <summary>
/// A step that the boot can take before the sign-in: larger hot fixes, of which the player is asked first. No server has
/// any so far, so nothing runs it.
/// </summary>
public sealed class HotFixDownloadCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        ApplicationFacade.Instance.RegisterMediator(new HotfixDownloadMediator());
        new HotfixDownloadProxy().DownloadConfig();
    }
}
