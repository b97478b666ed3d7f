using System.Globalization;

namespace Game.Platform.Analytics;

/// <summary>Turns the game's events into those of the analytics service. Their names and keys are decided here and nowhere else.</summary>
public sealed partial class EventAnalyticsAPI : Component
{
    public const string ClassName = "lab.analytics.EventAnalytics";

    /// <summary>The service tracks by itself when the game starts (1), ends (2) and is installed (32).</summary>
    private const int AutoTracked = 1 + 2 + 32;

    private static EventAnalyticsAPI? instance;

    /// <summary>When the loading began; null once it has been reported.</summary>
    private double? startloadingtime;

    /// <summary>When the sign-in was reported; null while nobody is signed in.</summary>
    private float? loginTime;

    public static EventAnalyticsAPI? Instance => instance.OrNone();

    private static PlayerInfo? Player => PlayerInfoProxy.GetPlayerInfo();

    /// <summary>The service's reports read the hours as those of a 12-hour clock.</summary>
    private static string TimeText => Clock.UtcNow.ToString("yyyy-MM-dd hh:mm:ss", CultureInfo.InvariantCulture);

    private static double ZoneOffset => Clock.Now.Offset.TotalHours;

    public static string? GetDeviceId() => Reports.Ask<string>(ClassName, "getDeviceId");

    public void OnGameEvent(string name, Dictionary<string, object?> properties)
    {
        CommonEvent();
        object? Read(string key) => properties.GetValueOrDefault(key);
        switch (name)
        {
            case "Login" when Read("userdata") is UserVO reply:
                SetCommonData(reply, Read("newplayer") is true);
                break;
            case "CreateRole":
                CreateRole(Read("name") as string, Player?.name);
                break;
            case "LogoutOut" when loginTime is { } since:
                OnEvent("logout", new() { ["#duration"] = (int)(Clock.RealTime - since) });
                loginTime = null;
                break;
            case "Recharge" when Read("old_gems") is int gems && Read("old_worldgems") is int worldGems:
                Recharge(gems, worldGems);
                break;
            case "CreateOrUpdateIap" when Read("update") is true && Read("transaction") is ZPayTransaction transaction:
                CreateOrUpdateIap(transaction, Read("product") as ZPayProduct, Read("state") as int? ?? 0);
                break;
            case "CreateOrUpdateIap" when Read("item") is PaymentItem { payoutData: { } payout }:
                CreateOrUpdateIap(payout);
                break;
        }
    }

    protected override void Created() => instance = this;

    protected override void FirstShown()
    {
        Reports.Send(ClassName, "start", LabConfig.Analytics.AppId, LabConfig.Analytics.serverUrl, "UTC");
        Reports.Send(ClassName, "identify", GetDeviceId());
        Reports.Send(ClassName, "enableAutoTrack", AutoTracked);
        Reports.Send(ClassName, "timeEvent", "loading");
        startloadingtime = Clock.EvenTime;
        Tell("trackFirst", "device_activiate", new Dictionary<string, object?> { ["device_activate_time"] = TimeText }, GetDeviceId());
    }

    private static void OnEvent(string name, Dictionary<string, object?> properties) => Tell("track", name, properties);

    private static void OnEventUpdate(string name, string? eventId, Dictionary<string, object?> properties) =>
        Tell("trackUpdate", name, properties, eventId);

    private static void OnUserSet(Dictionary<string, object?> properties) => Tell("userSet", properties);

    private static void OnUserSetOnce(Dictionary<string, object?> properties) => Tell("userSetOnce", properties);

    private static void OnUserAdd(Dictionary<string, object?> properties) => Tell("userAdd", properties);

    private static void Tell(string method, params object?[] arguments)
    {
        CommonEvent();
        Reports.Send(ClassName, method, arguments);
        Reports.Send(ClassName, "flush");
    }

    /// <summary>What every event says about the player.</summary>
    private static void CommonEvent()
    {
        if (Player is not { } player)
            return;
        Reports.Send(ClassName, "setSuperProperties", new Dictionary<string, object?>
        {
            ["commanderlevel"] = player.level,
            ["vipcurrlevel"] = player.VIPLV,
            ["vipcurrpoint"] = player.VIPEXP,
            ["country"] = player.countryCode,
        });
    }

    private static void CreateRole(string? roleId, string? roleName)
    {
        OnEvent("role_create", new() { ["role_id"] = roleId, ["nickname"] = roleName });
        OnUserSetOnce(new() { ["first_rolecreate_time"] = TimeText, ["first_rolecreate_timezone"] = ZoneOffset });
        OnEvent("register", []);
    }

    private void SetCommonData(UserVO reply, bool newRole)
    {
        Login(reply.uid, newRole);
        if (startloadingtime is not { } since)
            return;
        OnEvent("loading", new() { ["loading_id"] = "1", ["duration"] = (long)((Clock.EvenTime - since) * TimeSpan.TicksPerSecond) });
        startloadingtime = null;
    }

    private void Login(long accountId, bool newRole)
    {
        Reports.Send(ClassName, "login", Utils.IntToString(accountId));
        Reports.Send(ClassName, "identify", GetDeviceId());
        OnUserSetOnce(new()
        {
            ["first_login_time"] = TimeText,
            ["first_login_timezone"] = ZoneOffset,
            ["account_id"] = Player?.uid,
            ["account_active_time"] = TimeText,
        });
        OnUserSet(new() { ["last_login_time"] = TimeText });
        OnEvent("login", new() { ["is_first"] = newRole });
        loginTime = Clock.RealTime;
    }
}
