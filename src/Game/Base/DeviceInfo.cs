namespace Game.Base;

/// <summary>The device as the game server gets to know it at sign-in.</summary>
public sealed class DeviceInfo
{
    public string osName = "";
    public string osVersion = "";
    public string mac0 = "";
    public string macAll = "";

    /// <summary>By this the server recognises a guest; see <see cref="ZPlatform.getDeviceInfo"/>.</summary>
    public string mobileId = "";

    public string udid = "";
    public string manufactor = "";
    public string model = "";
    public string systemLanguage = "";
    public string carrierName = "";
    public string MNC = "";
    public string MCC = "";
    public string OpenDeviceId = "";
    public string deviceIFA = "";

    /// <summary>Filled in by whoever sends the record.</summary>
    public string gameVersion = "";

    public string country_code = "";
    public string usertype = "";
    public string venderIDF = "";
    public float density = 1;
    public string deviceID = "";

    /// <summary>The record as it is sent.</summary>
    public override string ToString() => Json.Write(this);
}
