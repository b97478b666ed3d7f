namespace Game.Player;

public partial class PlayerInfoProxy
{
    /// <summary>In place of a world's id: the one that the player is in.</summary>
    public const int OwnWorld = -1;

    /// <summary>Asks for another player's record; the reply opens their profile.</summary>
    public void GetOtherPlayerInfo(string uid, int serverId = OwnWorld) => DServerConnection.instance.Post<OtherInfoVO>(
        "api/user/getotherinfo.php",
        new Dictionary<string, string?>
        {
            ["action"] = "UserService.getOtherInfo",
            ["other"] = uid,
            ["serverId"] = Utils.IntToString(serverId == OwnWorld ? data?.worldId ?? 0 : serverId),
        },
        GetOtherPlayerInfoCallBack);

    private void GetOtherPlayerInfoCallBack(OtherInfoVO reply) => SendNotification(ApplicationFacade.MODULE_PLAYER_INFO_OTHER, reply);
}
