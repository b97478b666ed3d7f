namespace Game.Guild.Crests;

/// <summary>A guild's crest: a shield shape in two colours with an emblem.</summary>
public sealed class CrestSetting
{
    public int crestStyleId;
    public int crestBaseColor;
    public int crestPrimaryColor;
    public int crestEmblem;

    public CrestSetting()
    {
    }

    public CrestSetting(int basecol, int pricol, int emblem, int styleid)
    {
        crestBaseColor = basecol;
        crestPrimaryColor = pricol;
        crestEmblem = emblem;
        crestStyleId = styleid;
    }

    public bool IsEqual(CrestSetting other) =>
        crestStyleId == other.crestStyleId
        && crestBaseColor == other.crestBaseColor
        && crestPrimaryColor == other.crestPrimaryColor
        && crestEmblem == other.crestEmblem;

    /// <summary>Makes this crest look like the other one.</summary>
    public void Clone(CrestSetting other)
    {
        crestStyleId = other.crestStyleId;
        crestBaseColor = other.crestBaseColor;
        crestPrimaryColor = other.crestPrimaryColor;
        crestEmblem = other.crestEmblem;
    }
}
