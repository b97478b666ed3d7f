namespace Game.Asleep.Login;

/// <summary>The device, as the sign-in reports it. What is not known keeps its name as a placeholder.</summary>
public sealed class MobileInfo
{
    public string udid = nameof(udid);
    public string gver = nameof(gver);
    public string m_iso = nameof(m_iso);
    public string m_osVer = nameof(m_osVer);
    public string m_manufacturer = nameof(m_manufacturer);
    public string m_model = nameof(m_model);
    public string m_language = nameof(m_language);
    public string wifi = nameof(wifi);
    public string carrierName = nameof(carrierName);
    public string mnc = nameof(mnc);
    public string mcc = nameof(mcc);
    public string openDeviceId = nameof(openDeviceId);
    public string m_deviceIFA = nameof(m_deviceIFA);
    public string m_carrierName = nameof(m_carrierName);
    public string m_mobileId = nameof(m_mobileId);

    /// <summary>What a request takes along.</summary>
    public Dictionary<string, string> ToDict() => new()
    {
        [nameof(gver)] = gver,
        [nameof(m_iso)] = m_iso,
        [nameof(m_osVer)] = m_osVer,
        [nameof(m_manufacturer)] = m_manufacturer,
        [nameof(m_model)] = m_model,
        [nameof(m_language)] = m_language,
        [nameof(wifi)] = wifi,
        [nameof(carrierName)] = carrierName,
        [nameof(mnc)] = mnc,
        [nameof(openDeviceId)] = openDeviceId,
        [nameof(m_deviceIFA)] = m_deviceIFA,
        [nameof(m_carrierName)] = m_carrierName,
        [nameof(m_mobileId)] = m_mobileId,
    };
}
