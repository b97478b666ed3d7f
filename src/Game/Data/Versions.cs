namespace Game.Data;

/// <summary>
/// The constants of this build, and the label that shows the version on the first screen. The build stamps the
/// automatic values; one that still holds its placeholder, with a "{" in it, gives way to the manual one.
/// </summary>
public sealed class Versions : Component
{
    private const char Placeholder = '{';

    public static string manu_game_version = "9.9.1";
    public static string auto_game_version = "9.5.47";
    public static string manu_with_serverlist = "true";
    public static string auto_with_serverlist = "false";
    public static string package_timestamp = "2025-12-13 20:28";

    public Label? lb_app_version;
    public Label? lb_svn_version;

    public static string game_version => Stamped(auto_game_version, manu_game_version);

    /// <summary>Whether this is a development build, with a choice of servers and accounts, logs and switches.</summary>
    public static bool isDevelop => Stamped(auto_with_serverlist, manu_with_serverlist) != "false";

    public static string packageTimestamp => Stamped(package_timestamp, "");

    /// <summary>There is no editor that the game runs in.</summary>
    public static bool IsEditor => false;

    protected override void Enabled()
    {
        if (lb_app_version.IsAlive())
            lb_app_version.Text = DataStr.getLocalString("login.version", game_version);
    }

    private static string Stamped(string automatic, string manual) => automatic.Contains(Placeholder) ? manual : automatic;
}
