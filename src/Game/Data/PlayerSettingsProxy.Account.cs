namespace Game.Data;

/// <summary>The account that the player signs in with. Its token is a secret and lies in the protected store.</summary>
public partial class PlayerSettingsProxy
{
    public const string ACCESS_TOKEN = "accessToken";
    public const string NAID = "naid";
    public const string ZENFOLD_ID = "zenfoldId";
    public const string BIND = "zenfoldBind";
    public const string EMAIL = "email_username";
    public const string AGREETOS = "AGREETOS";

    /// <summary>The last answer about an account.</summary>
    public LoginVO? loginVO;

    /// <summary>1 once the player has accepted the terms of service.</summary>
    public static int AgreeTOS { get => Preferences.GetInt(AGREETOS); set => Keep(AGREETOS, value); }

    public string AccessToken
    {
        get => settings.access_token;
        set
        {
            settings.access_token = value;
            ProtectedStore.Set(ACCESS_TOKEN, value);
        }
    }

    public string Naid { get => settings.naid; set => Keep(NAID, settings.naid = value); }

    public string ZenfoldId { get => settings.zenfold_id; set => Keep(ZENFOLD_ID, settings.zenfold_id = value); }

    public string Email { get => settings.email; set => Keep(EMAIL, settings.email = value); }

    /// <summary>The player has an account with an address. Each sign-in says so anew.</summary>
    public bool isBindZenfoldId { get => settings.isBindZenfoldId; set => Keep(BIND, settings.isBindZenfoldId = value); }

    public bool useNaidLogin() => settings.useNaidLogin();

    public void unbindZenfoldId()
    {
        isBindZenfoldId = false;
        AccessToken = "";
        Naid = "";
        ZenfoldId = "";
    }

    public void clearNaids()
    {
        unbindZenfoldId();
        LoadPlayerSettings();
    }

    private static string LoadToken()
    {
        // Older versions kept the token among the settings, where anyone could read it.
        if (Preferences.GetString(ACCESS_TOKEN) is not "" and string exposed && ProtectedStore.Set(ACCESS_TOKEN, exposed))
        {
            Preferences.Delete(ACCESS_TOKEN);
            Preferences.Save();
        }

        return ProtectedStore.Get(ACCESS_TOKEN) ?? "";
    }
}
