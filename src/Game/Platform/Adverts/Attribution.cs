namespace Game.Platform.Adverts;

/// <summary>Reports starts, sign-ups and sales to the service that knows by which advertisement a player came.</summary>
public static class Attribution
{
    public const string ClassName = "com.zenfold.attribution.AttributionOverride";

    public static void reportAppOpen() => Reports.Send(ClassName, "sendInstall");

    public static void SendInstallEvent(string eventname, string valuestr, string currency) =>
        Reports.Send(ClassName, "sendEvent", eventname, valuestr, currency);
}
