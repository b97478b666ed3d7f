using System.Text;

namespace Game.Home.Help;

/// <summary>The operator's help centre on the web. A deployment sets its address and sign token; without both there is no way to it.</summary>
public static class HelpCentre
{
    private const string Path = "/index.php/help/index?data=";

    public static string Endpoint = "";

    /// <summary>With it the help centre knows that a question comes from the game.</summary>
    public static string SignToken = "";

    public static bool IsOpen => SignToken != "" && Endpoint.StartsWith("https://", StringComparison.Ordinal);

    /// <summary>Opens the help centre, which learns who asks and on what machine.</summary>
    public static void Open()
    {
        if (!IsOpen || !Browser.Open(Endpoint.TrimEnd('/') + Path + SignedQuery()))
            Log.Info("There is no help centre to open");
    }

    private static string SignedQuery()
    {
        string query = string.Join('&', Fields().Select(field => $"{field.Name}={Plain(field.Value)}"));
        string signature = ZUtil.getMD5Hash($"{query}&token={SignToken}");
        return Convert.ToBase64String(Encoding.UTF8.GetBytes($"{query}&sign={signature}"))
            .Replace('+', '-').Replace('/', '_').TrimEnd('=');
    }

    private static IEnumerable<(string Name, string? Value)> Fields()
    {
        var player = PlayerInfoProxy.GetPlayerInfo() ?? new PlayerInfo();
        var device = ZPlatform.getDeviceInfo();
        return
        [
            ("game_id", "88172"), ("naid", ApplicationVO.naid), ("user_id", player.uid), ("device_model", device.model),
            ("device_id", ApplicationVO.mobileId), ("language", PlayerSettingsProxy.GetAppMorvaLanguage()), ("player_name", player.name),
            ("game_short", "VYR"), ("game_network_name", "iphone"), ("game_network_id", "2"), ("date_joined", player.dateJoined),
            ("lifetime_spend", Utils.IntToString(player.lifeTimeSpent)),
            ("release", ApplicationVO.gameVersion), ("player_id", ""),
            ("shard", ApplicationVO.world), ("os_system", device.osName), ("os_version", device.osVersion),
            ("last_purchase_date", player.lastPurchase), ("last_login_date", player.lastLogin), ("geo_ip", player.countryCode),
            ("carrier", device.carrierName),
        ];
    }

    /// <summary>The help centre reads values as they are, so a name must not bring fields of its own.</summary>
    private static string? Plain(string? value) => value?.Replace("&", "", StringComparison.Ordinal).Replace("=", "", StringComparison.Ordinal);
}
