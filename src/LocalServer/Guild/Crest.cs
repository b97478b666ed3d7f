namespace LocalServer.Guild;

/// <summary>A guild's arms, as ids of the lists "CrestStyle", "CrestColor" (twice) and "CrestEmblem".</summary>
public sealed record Crest(int Style, int BaseColor, int PrimaryColor, int Emblem)
{
    public static Crest Plain { get; } = new(Style: 1, BaseColor: 1, PrimaryColor: 9, Emblem: 1);

    /// <summary>Adds the four members by which every record of the wire shows a crest.</summary>
    public JsonObject AddTo(JsonObject record)
    {
        record["crestStyleId"] = Style;
        record["crestBaseColor"] = BaseColor;
        record["crestPrimaryColor"] = PrimaryColor;
        record["crestEmblem"] = Emblem;
        return record;
    }
}
