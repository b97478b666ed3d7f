namespace Game.Events.Zodiacs;

/// <summary>The figure of a constellation and the places of its stars.</summary>
public sealed class ZodiacGraph : Component
{
    public OTA_Texture otaBackground = null!;

    /// <summary>Each has the children "Trigger" and "Label".</summary>
    public ViewObject[] references = [];
}
