namespace Game.Guild;

/// <summary>The player's guild.</summary>
[StartupModel(31)]
public partial class GuildProxy() : Proxy(NAME)
{
    public const string NAME = "GuildProxy";

    /// <summary>Gives the guild another flag.</summary>
    public void SaveFlag(int flagId) => DServerConnection.instance.Post<BaseVO>(
        "api/guild/setflag.php",
        new Dictionary<string, string?> { ["action"] = "GuildService.setFlag", ["id"] = Utils.IntToString(flagId) },
        _ => SendNotification(ApplicationFacade.MODULE_SAVE_GUILD_FLAG_OK, flagId));
}
