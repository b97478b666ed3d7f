namespace Game.Player;

// The requests of the player's profile. Each reply brings the new record.
public partial class PlayerInfoProxy
{
    public const int OwnRealm = -1;

    /// <summary>Unlike most requests, this one hears its own refusals.</summary>
    public void ChangeName(string name) => Ask<BaseVO>("UserService.changeName", new() { ["name"] = name }, reply =>
    {
        SendNotification(ApplicationFacade.PLAYERINFO_REFRESH);
        if (!reply.success)
            ConfirmationExtension.Tell("error." + Utils.IntToString(reply.code));
    });

    /// <summary>Opens another player's profile.</summary>
    public void GetOtherPlayerInfo(string uid, int serverId = OwnRealm) => Ask<OtherInfoVO>(
        "UserService.getOtherInfo",
        new() { ["other"] = uid, ["serverId"] = Utils.IntToString(serverId == OwnRealm && data != null ? data.worldId : serverId) },
        reply => SendNotification(ApplicationFacade.MODULE_PLAYER_INFO_OTHER, reply));

    /// <summary>Takes back all points that were put into stamina and mana.</summary>
    public void ResetPoint() => Ask<ResetPointVO>(
        "UserService.reAllocatePoints", [], reply => SendNotification(ApplicationFacade.MODULE_PLAYER_POINT_RESET_OK, reply));

    public void addPoints(int ap, int bp) => Ask<BaseVO>(
        "UserService.allocatePoints",
        new() { ["AP"] = Utils.IntToString(ap), ["BP"] = Utils.IntToString(bp) },
        _ => SendNotification(ApplicationFacade.PLAYERINFO_REFRESH));

    /// <summary>Opens the choice of avatars, those that the player can take first.</summary>
    public void GetPhotosInfo() => Ask<PhotosInfoVO>("AvatarService.getAvatarInfo", [], reply =>
    {
        reply.avatar = reply.avatar?.OrderByDescending(photo => photo.status).ToList();
        SendNotification(ApplicationFacade.MODULE_PHOTOS, reply);
    });

    public void SavePhoto(int id) => Choose("AvatarService.setAvatarCard", id, ApplicationFacade.MODULE_SAVE_PHOTO_OK);

    public void SaveFlag(int flagId) => Choose("FlagService.setFlag", flagId, ApplicationFacade.MODULE_SAVE_PLAYER_FLAG_OK);

    private void Choose(string action, int id, string notification) =>
        Ask<BaseVO>(action, new() { ["id"] = Utils.IntToString(id) }, _ => SendNotification(notification));
}
