namespace Game.Guild.Gallery;

/// <summary>Gives the crest beside it its four parts.</summary>
public sealed class CrestSample : Component
{
    public int style;
    public int emblem;
    public int ground;
    public int pattern;

    protected override void FirstShown() => Get<OTA_Crest>()!.SetContent(new CrestSetting(ground, pattern, emblem, style));
}
