using System.Globalization;
using LocalServer.Storage;

namespace LocalServer.App;

/// <summary>What a client asks on its way from the first screen to the home screen.</summary>
public static class BootActions
{
    /// <summary>Where a client that is too old finds a newer one.</summary>
    private const string DownloadPage = "https://valmoor.example/download";

    private const int GoesOnFromCopy = 904;
    private const int BeginsAnew = 905;
    private const int LacksNewest = 906;
    private const int IsGoneButCopied = 907;
    private const int IsGone = 908;

    [Action("GameService.getUrl", BeforeSignIn = true)]
    public static void GetUrl(Request request, JsonObject reply)
    {
        reply["serverUrl"] = "";
        reply["appUrl"] = DownloadPage;
        reply["cdnUrl"] = ContentAddress(request);
    }

    [Action("GameService.getTime", BeforeSignIn = true)]
    public static void GetTime(Request request, JsonObject reply)
    {
        reply["cdnUrl"] = ContentAddress(request);
        reply["seed"] = 0;
        WarnOfDamage(request);
    }

    /// <summary>Whoever lost their game may get no further than the log-in, so they hear of it before, and until they have read it.</summary>
    private static void WarnOfDamage(Request request)
    {
        var damage = request.Transaction.Shared<DamagedGame>();
        if (!damage.IsUnread)
            return;
        if (damage.LacksNewest)
        {
            request.Warn(LacksNewest);
            return;
        }

        if (damage.CopyMade == 0)
        {
            request.Warn(damage.IsGone ? IsGone : BeginsAnew, damage.File);
            return;
        }

        var made = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(damage.CopyMade), request.Server.Options.Clock.LocalTimeZone);
        request.Warn(damage.IsGone ? IsGoneButCopied : GoesOnFromCopy, damage.File, made.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture));
    }

    [Action("WarningConfirmService.confirmWarning", BeforeSignIn = true)]
    public static void ConfirmWarning(Request request, JsonObject reply)
    {
        request.Json<JsonArray>("warnings");
        // Visitors read the notice too, but the saved game is the host's.
        if (request.IsFromOwnProgram)
            request.Transaction.Shared<DamagedGame>().File = "";
    }

    /// <summary>The static data and the texts, each only when the client has another version.</summary>
    [Action("GameService.upgrade", BeforeTexts = true, DuringHumanCheck = true)]
    public static void Upgrade(Request request, JsonObject reply)
    {
        var world = request.World;
        reply["gds"] = Newer(request.TextOr("gdsVersion", ""), world.StaticDataVersion, () => world.StaticData);
        string known = request.Flag("forceString") ? "" : request.TextOr("stringVersion", "");
        reply["str"] = Newer(known, world.TextsVersion, () => world.Texts(request.TextOr("appLang", "en")));
    }

    private static JsonObject Newer(string known, int version, Func<JsonObject> content)
    {
        string current = version.ToString(CultureInfo.InvariantCulture);
        var part = new JsonObject { ["version"] = current };
        if (known != current)
            part["context"] = content().DeepClone();
        return part;
    }

    private static string ContentAddress(Request request) => request.Server.ContentAddress.ToString();
}
