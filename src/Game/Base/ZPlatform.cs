using System.Text;

namespace Game.Base;

/// <summary>The device that the game runs on.</summary>
public static class ZPlatform
{
    private const string PlayerType = "202";
    private const string IdSalt = "3c9e1a7f5b2d0846e4a6c8f0b2d4e6a8";

    private static DeviceInfo? _deviceInfo;

    /// <summary>Pixels of the device for one that the eye sees.</summary>
    public static float density { get; private set; } = 1;

    public static OSversion osVersion => new(getDeviceInfo().osVersion);

    /// <summary>The device's record: always the same one, so that what a caller fills in stays.</summary>
    public static DeviceInfo getDeviceInfo() => _deviceInfo ??= Describe();

    /// <summary>The memory in use, in bytes.</summary>
    public static uint MemoryUsage() => (uint)Math.Min(Environment.WorkingSet, uint.MaxValue);

    public static byte[] XXTeaKey() => Encoding.UTF8.GetBytes(LabConfig.XXTeaKey);

    public static string GetAndroidID() => ZAndroidTool.callStatic<string>(DesktopPlatform.ClassName, "GetAndroidID") ?? "";

    private static DeviceInfo Describe()
    {
        string? record = ZAndroidTool.callStatic<string>(DesktopPlatform.ClassName, "getDeviceInfo");
        var info = Json.Read<DeviceInfo>(record ?? "") ?? new DeviceInfo();
        info.usertype = PlayerType;
        info.mobileId = ZUtil.getMD5Hash(IdSalt + Installation.Id);
        density = info.density;
        if (info.manufactor.Contains("amazon", StringComparison.OrdinalIgnoreCase))
            ZPlat.setCurPlat(ZPlat.Amazon);
        return info;
    }
}
