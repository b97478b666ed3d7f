namespace Game.Home.SideBar;

/// <summary>Shows a countdown on a button of the side tool bar.</summary>
public sealed class SideButtonCountdownVO(
    string? tag, long countdown, bool bShowRingEffect, bool bFire, string? labelText, string? texName, bool bShowAlways)
{
    public string? tag = tag;

    /// <summary>Seconds from now.</summary>
    public long countdown = countdown;

    public bool bShowRingEffect = bShowRingEffect;
    public bool bFire = bFire;
    public string? labelText = labelText;
    public string? texName = texName;
    public bool bShowAlways = bShowAlways;

    public string? texPath => string.IsNullOrEmpty(texName) ? null : "Tag/" + texName;
}
