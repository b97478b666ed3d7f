namespace Game.App;

/// <summary>What the running client knows about itself, its player and its servers. It outlives restarts of the game.</summary>
public static partial class ApplicationVO
{
    public const int FEATURE_QUEST = 101;
    public const int FEATURE_GUILD_BOSS = 103;

    /// <summary>Switched together with the guild boss.</summary>
    public const int FEATURE_ARENA = 103;

    public const int FEATURE_CITY_EVENT = 104;
    public const int FEATURE_VIP = 105;
    public const int FEATURE_QUEST_MODE_NIGHTMARE = 106;
    public const int FEATURE_MONTHLY_CARD = 107;
    public const int FEATURE_SAVE_BATTLE = 108;
    public const int FEATURE_QUEST_AUTO_EXPLOR = 110;
    public const int FEATURE_ANTI_CHEAT = 111;
    public const int FEATURE_SIGN_IN_MOVIE = 112;

    public static string gameVersion = Versions.game_version;
    public static string stringVersion = "0.0.0";
    public static string gdsVersion = "0.0.0";
    public static string locale = "en";

    /// <summary>Development: requests go to the test gateway, which runs <see cref="prod_code_version"/>.</summary>
    public static bool bProdTest;

    public static string prod_code_version = "";
    public static string UDID = "231004";
    public static string mobileId = "";
    public static string? uid;
    public static string? world;
    public static string naid = "";

    /// <summary>Development: the account to sign in with.</summary>
    public static string input_naid = "";

    public static string input_access_naid = "";

    /// <summary>Present once the player is signed in.</summary>
    public static string? loginToken;

    /// <summary>The API's base address in each environment. A deployment sets hosts of its own.</summary>
    public static readonly Dictionary<string, string> serverDict = new()
    {
        ["Alpha"] = "https://localhost/public/",
        ["Delta"] = "https://localhost/public/",
        ["Prod"] = "https://localhost/public/",
        ["Manual"] = "https://localhost/cardserver/public/",
    };

    public static string serverSelected = "Dev";

    /// <summary>The base address of every request.</summary>
    public static string? apiServer;

    /// <summary>The base address as chosen at the start, or as the server redirected it.</summary>
    public static string? rootServer;

    /// <summary>The game's page in the store.</summary>
    public static string? appUrl;

    public static string? _cdnUrl;

    /// <summary>Development: a content server that takes precedence over the one that the game server names.</summary>
    public static string? ManualCDN;

    public static string? sessionId;
    public static string? playerId;
    public static int serverTimeStamp;

    /// <summary>Seconds added to the time stamps made here.</summary>
    public static int deltaTime;

    public static ChatInfoVO? chatInfo;
    public static string? item_group;

    /// <summary>Development: stay with the chosen server whatever it says.</summary>
    public static bool ForbidServerURLRedirection;

    /// <summary>Development: any server that the system trusts will do.</summary>
    public static bool disablePinning;

    /// <summary>
    /// The one public key that the game server must hold: the Base64 of its SHA-256. A deployment sets it, as it does
    /// <see cref="signatureKey"/>; without it no server is believed.
    /// </summary>
    public static string pinnedKey = "";

    /// <summary>Signs every request, so that the server knows the game.</summary>
    public static string signatureKey = "";

    /// <summary>What the server has switched off: a feature is on when it is absent or 0.</summary>
    public static Dictionary<int, int>? FeatureToggle;

    /// <summary>Where downloads lie.</summary>
    public static string? cdnUrl
    {
        get => Versions.isDevelop && ManualCDN != null ? ManualCDN : _cdnUrl;
        set => _cdnUrl = value;
    }

    /// <summary>The player's own date and time in seconds, counted as if they lived in UTC.</summary>
    public static int currentTimestamp => (int)Math.Round((Clock.Now.DateTime - DateTime.UnixEpoch).TotalSeconds) + deltaTime;

    public static bool IsProductServer => serverSelected == "Prod";

    public static bool IsFeatureOn(int feature) => FeatureToggle == null || FeatureToggle.GetValueOrDefault(feature) == 0;

    public static void OnDestroy()
    {
        uid = null;
        world = null;
    }
}
