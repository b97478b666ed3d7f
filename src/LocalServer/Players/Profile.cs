using System.Globalization;
using LocalServer.Home;

namespace LocalServer.Players;

/// <summary>Who the player is to others.</summary>
public sealed class Profile
{
    public string Name { get; set; } = "";

    public int Realm { get; set; } = 1;

    /// <summary>1 Valmoor, 2 Zidar, 3 Demon.</summary>
    public int Clan { get; set; } = 1;

    public int Flag { get; set; } = 1;

    /// <summary>The leaderboards show no name for the player.</summary>
    public bool HidesName { get; set; }

    /// <summary>The realm that the player has left; while it is still their own, no list shows them.</summary>
    public int HasLeft { get; set; }

    public long Joined { get; set; }

    /// <summary>In another realm, where the player got the gems of a newcomer.</summary>
    public bool HasBegunBefore { get; set; }

    public long LastSignIn { get; set; }

    /// <summary>
    /// When the player last signed in or did something, to within a few minutes. A program that merely stands open does nothing. Older
    /// versions noted sign-ins alone.
    /// </summary>
    public long LastSeen { get => Math.Max(field, LastSignIn); set; }

    /// <summary>Finished tutorial stages below 100, a bit each.</summary>
    public int Tutorial { get; set; }

    /// <summary>Finished tutorial stages from 100 on, a "1" or "0" each.</summary>
    public string LaterTutorial { get; set; } = "";

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var profile = player.Section<Profile>();
        info["uid"] = player.Uid.ToString(CultureInfo.InvariantCulture);
        info["name"] = profile.Name;
        info["worldId"] = profile.Realm;
        info["clan"] = profile.Clan;
        info["flagId"] = profile.Flag;
        info["createTime"] = profile.Joined;
        info["dateJoined"] = Wire.Date(profile.Joined);
        info["lastLogin"] = Wire.Date(profile.LastSignIn);
        info["fte"] = profile.Tutorial | TutorialStage.HeldBack(player);
        info["fteEx"] = profile.LaterTutorial;
    }
}
