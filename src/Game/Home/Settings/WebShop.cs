using System.Security.Cryptography;
using System.Text;

namespace Game.Home.Settings;

/// <summary>The operator's shop on the web. A deployment sets address and key; without both there is no way to it.</summary>
public static class WebShop
{
    private const string Path = "/webshop/loginIndex?data=";

    public static string Endpoint = "";

    /// <summary>Serves the environment "Delta".</summary>
    public static string DevelopmentEndpoint = "";

    /// <summary>16 characters that the shop's server knows too.</summary>
    public static string Key = "";

    public static bool IsOpen => Key.Length == 16 && Current.StartsWith("https://", StringComparison.Ordinal);

    private static string Current => ApplicationVO.serverSelected == "Delta" ? DevelopmentEndpoint : Endpoint;

    /// <summary>Opens the shop with the player signed in.</summary>
    public static void Open(PlayerInfo player, string accessToken)
    {
        if (!IsOpen || !Browser.Open(LinkFor(player, accessToken)))
            Log.Info("There is no web shop to open");
    }

    private static string LinkFor(PlayerInfo player, string accessToken)
    {
        string who = string.Join('&', player.uid, Utils.IntToString(player.worldId), player.name, ApplicationVO.naid, accessToken);
        return (Current + Path + Encrypt(who)).Replace("+", "%2B", StringComparison.Ordinal);
    }

    // The shop's server expects an empty initialisation vector.
    private static string Encrypt(string text)
    {
        using var cipher = Aes.Create();
        cipher.Key = Encoding.UTF8.GetBytes(Key);
        return Convert.ToBase64String(cipher.EncryptCbc(Encoding.UTF8.GetBytes(text), new byte[16]));
    }
}
