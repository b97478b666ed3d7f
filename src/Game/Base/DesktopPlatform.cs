using System.Globalization;
using System.Runtime.InteropServices;

namespace Game.Base;

/// <summary>What a desktop says about itself. Nothing in it tells one machine from another.</summary>
internal sealed class DesktopPlatform : INativeObject
{
    public const string ClassName = "lab.core.ZPlatform";

    public object? Call(string method, params object?[] arguments) => method == "getDeviceInfo" ? Describe() : null;

    private static string Describe() => Json.Write(new Dictionary<string, string>
    {
        [nameof(DeviceInfo.osName)] = OperatingSystemName,
        [nameof(DeviceInfo.osVersion)] = Environment.OSVersion.Version.ToString(3),
        [nameof(DeviceInfo.model)] = RuntimeInformation.OSArchitecture.ToString(),
        [nameof(DeviceInfo.systemLanguage)] = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName,
        [nameof(DeviceInfo.country_code)] = Country,
    });

    private static string OperatingSystemName =>
        OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    private static string Country => CultureInfo.CurrentCulture is { IsNeutralCulture: false, Name: not "" } culture
        ? new RegionInfo(culture.Name).TwoLetterISORegionName
        : "";
}
