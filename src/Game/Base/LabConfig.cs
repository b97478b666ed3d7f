namespace Game.Base;

/// <summary>The deployment's registrations with the services around the game. The host sets them; none is built in.</summary>
public static class LabConfig
{
    public static string XXTeaKey = "";

    public static class Advertising
    {
        public static bool lab_enabled = true;
        public static string appId = "";
        public static string appSignature = "";
    }

    public static class SocialNetwork
    {
        public static bool lab_enabled = true;
        public static string appId = "";
    }

    /// <summary>Messages to players who aren't playing: one registration for development, one for players.</summary>
    public static class PushMarketing
    {
        public static bool lab_enabled = true;
        public static bool push_enabled = true;
        public static string Dev_appKey = "";
        public static string Dev_auth_key = "";
        public static string Dev_channel = "";
        public static string Dis_appKey = "";
        public static string Dis_auth_key = "";
        public static string Dis_channel = "";
    }

    /// <summary>Tells by which advertisement a player came.</summary>
    public static class Attribution
    {
        public static bool lab_enabled = true;
        public static string ClientID = "";
        public static string bundleId = "";
    }

    public static class Analytics
    {
        public static string AppId = "";
        public static string serverUrl = "";
    }

    public static class ZGlobal
    {
        public static string PushServer = "";
        public static string QuestSalt = "";
        public static string app_id_games = "";
        public static string GCM_SENDER_ID = "";
        public static string Google_ServiceID = "";
    }
}
