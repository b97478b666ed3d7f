namespace Game.Player;

// The requests of the player's profile. Each reply brings the new record.
public partial class PlayerInfoProxy
{
    public const int OwnRealm = -1;

    /// <summary>Unlike most requests, this one hears its own refusals.</summary>
    public void ChangeName(string name)
    {
        Dictionary<string, string?> form = GenDic("UserService.changeName", ApplicationProxy.PathOr("api/user/changename.php"));
        form["name"] = name;
        Post<BaseVO>(form, reply =>
        {
            SendNotification(ApplicationFacade.PLAYERINFO_REFRESH);
            if (!reply.success)
                ConfirmationExtension.Tell("error." + Utils.IntToString(reply.code));
        });
    }

    /// <summary>Opens another player's profile.</summary>
    public void GetOtherPlayerInfo(string uid, int serverId = OwnRealm)
    {
        Dictionary<string, string?> form = GenDic("UserService.getOtherInfo", ApplicationProxy.PathOr("api/user/getotherinfo.php"));
        form["other"] = uid;
        form["serverId"] = Utils.IntToString(serverId == OwnRealm && data != null ? data.worldId : serverId);
        Post<OtherInfoVO>(form, reply => SendNotification(ApplicationFacade.MODULE_PLAYER_INFO_OTHER, reply));
    }

    /// <summary>Takes back all points that were put into stamina and mana.</summary>
    public void ResetPoint() => Post<ResetPointVO>(
        GenDic("UserService.reAllocatePoints", ApplicationProxy.PathOr("api/user/reallocatepoints.php")),
        reply => SendNotification(ApplicationFacade.MODULE_PLAYER_POINT_RESET_OK, reply));

    public void addPoints(int ap, int bp)
    {
        Dictionary<string, string?> form = GenDic("UserService.allocatePoints", ApplicationProxy.PathOr("api/user/allocatepoints.php"));
        form["AP"] = Utils.IntToString(ap);
        form["BP"] = Utils.IntToString(bp);
        Post<BaseVO>(form, _ => SendNotification(ApplicationFacade.PLAYERINFO_REFRESH));
    }

    /// <summary>Opens the choice of avatars, those that the player can take first.</summary>
    public void GetPhotosInfo() => Post<PhotosInfoVO>(GenDic("AvatarService.getAvatarInfo", "api/avatar/getavatar.php"), reply =>
    {
        reply.avatar = reply.avatar?.OrderByDescending(photo => photo.status).ToList();
        SendNotification(ApplicationFacade.MODULE_PHOTOS, reply);
    });

    public void SavePhoto(int id) => Choose("AvatarService.setAvatarCard", "api/avatar/setavatar.php", id, ApplicationFacade.MODULE_SAVE_PHOTO_OK);

    public void SaveFlag(int flagId) => Choose("FlagService.setFlag", "api/flag/setflag.php", flagId, ApplicationFacade.MODULE_SAVE_PLAYER_FLAG_OK);

    private void Choose(string action, string path, int id, string notification)
    {
        Dictionary<string, string?> form = GenDic(action, path);
        form["id"] = Utils.IntToString(id);
        Post<BaseVO>(form, _ => SendNotification(notification));
    }
}
