namespace Game.Guild.Crests;

/// <summary>A crest as replies carry it; screens show a <see cref="CrestSetting"/>.</summary>
public sealed class CrestData
{
    public int crestStyleId;
    public int crestBaseColor;
    public int crestPrimaryColor;
    public int crestEmblem;
}
