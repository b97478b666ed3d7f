namespace Game.Player;

public partial class PlayerInfoProxy
{
    /// <summary>Gives the player another flag; the reply brings their new record.</summary>
    public void SaveFlag(int flagId) => DServerConnection.instance.Post<BaseVO>(
        "api/flag/setflag.php",
        new Dictionary<string, string?> { ["action"] = "FlagService.setFlag", ["id"] = Utils.IntToString(flagId) },
        _ => SendNotification(ApplicationFacade.MODULE_SAVE_PLAYER_FLAG_OK));
}
