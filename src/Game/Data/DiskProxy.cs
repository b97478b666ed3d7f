namespace Game.Data;

/// <summary>Tells the player when the disk keeps the game from being saved.</summary>
[StartupModel(94)]
public sealed class DiskProxy() : Proxy("DiskProxy")
{
    public override void OnRegister() => DiskTrouble.Listener = (fault, path) =>
        SendNotification(ApplicationFacade.SHOW_WARNING, new ConfirmationVO(DataStr.getLocalString($"disk.{fault}", path), "", ConfirmationVO.BUTTON_OK));
}
