using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>Colours that go together: a surface lit from above, its dark edge and the text upon it.</summary>
public sealed record Tone(SKColor Light, SKColor Base, SKColor Dark, SKColor Edge, SKColor Ink)
{
    private static readonly Dictionary<string, Tone> Named = new(StringComparer.OrdinalIgnoreCase)
    {
        ["gold"] = Parse("FFE79A", "E9B34A", "B9761E", "5A3208", "3A2208"),
        ["silver"] = Parse("F8FAFF", "BFC7DA", "737D99", "2E3448", "23283A"),
        ["bronze"] = Parse("FFD0A0", "C98550", "7E4420", "3C1C0A", "2E1406"),
        ["violet"] = Parse("A792D4", "705BA4", "46366F", "21173B", "FFF6E0"),
        ["purple"] = Parse("CFA8FF", "9160E0", "5A2FA8", "281052", "FFF6E0"),
        ["blue"] = Parse("A8DCFF", "4B9BE6", "2360AE", "0D2A55", "FFFFFF"),
        ["green"] = Parse("C2F08A", "73BC3A", "3C8420", "173A0C", "FFFFFF"),
        ["red"] = Parse("FF9C8C", "DE4A46", "A3232C", "4C0A12", "FFFFFF"),
        ["pink"] = Parse("FFB3D2", "E0609C", "A52F6C", "4A0D2E", "FFFFFF"),
        ["orange"] = Parse("FFCF8A", "F08C34", "B4541A", "501E06", "FFFFFF"),
        ["grey"] = Parse("8A829C", "655E76", "484257", "241F30", "BDB5CC"),
        ["night"] = Parse("3D3160", "2B2146", "1B1430", "0E0A1C", "FFF6E0"),
        ["parchment"] = Parse("FFF4D6", "F6E6BE", "EAD5A6", "8A6430", "4A2C10"),
        ["white"] = Parse("FFFFFF", "F3EEFF", "CFC4E6", "2A2044", "3A2A60"),
        ["black"] = Parse("000000", "000000", "000000", "000000", "FFFFFF"),
        ["steel"] = Parse("EEF6FF", "9DB2CC", "4E6084", "141A2C", "FFFFFF"),
        ["stone"] = Parse("E2DCD2", "A0988E", "5A5458", "1A171C", "FFFFFF"),
        ["clay"] = Parse("D8B8A4", "9A7C78", "624C56", "1E141E", "FFFFFF"),
        ["bone"] = Parse("FFFCEE", "E6D6B0", "9C8060", "261A12", "3A2208"),
        ["ice"] = Parse("FFFFFF", "A8E6FA", "4A94D0", "0C2444", "0C2444"),
        ["fire"] = Parse("FFF2A0", "FF9A2A", "D0301A", "380808", "FFFFFF"),
        ["fur"] = Parse("F2CFA0", "B9804A", "6A3E22", "1E0F06", "FFF6E0"),
        ["wood"] = Parse("9A6A42", "6E4628", "472A16", "1E0F06", "FFF6E0"),
    };

    public static string Names => string.Join(", ", Named.Keys);

    public static Tone? Find(string name) => Named.GetValueOrDefault(name);

    /// <summary>The colours that a look asks for, if any.</summary>
    public static Tone? Of(Look look) => look.Tone is { } name ? Find(name) : look.Hue is { } hue ? Of(hue) : null;

    public static Tone Of(float hue) => new(
        Colours.Of(hue, 0.90f, 0.30f), Colours.Of(hue, 0.70f, 0.60f), Colours.Of(hue, 0.47f, 0.60f),
        Colours.Of(hue, 0.22f, 0.25f), SKColors.White);

    private static Tone Parse(string light, string middle, string dark, string edge, string ink) => new(
        SKColor.Parse(light), SKColor.Parse(middle), SKColor.Parse(dark), SKColor.Parse(edge), SKColor.Parse(ink));
}
