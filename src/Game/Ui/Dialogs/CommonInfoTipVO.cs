namespace Game.Ui.Dialogs;

/// <summary>A short message that fades by itself.</summary>
public sealed class CommonInfoTipVO(string? infoText, float showTime, float z)
{
    public string? infoText = infoText;

    /// <summary>Seconds before it fades; 0 for the usual time.</summary>
    public float showTime = showTime;

    /// <summary>Its depth, which decides what it covers.</summary>
    public float z = z;
}
