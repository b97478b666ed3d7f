namespace Engine.Views;

/// <summary>The attributes that belong to the format; all others are fields of the element's component.</summary>
internal static class ViewWords
{
    public const string Is = "is";
    public const string View = "view";
    public const string Id = "id";
    public const string Name = "name";
    public const string Tag = "tag";
    public const string Layer = "layer";
    public const string Active = "active";
    public const string At = "at";
    public const string Anchor = "anchor";
    public const string Size = "size";
    public const string Pivot = "pivot";
    public const string Zoom = "zoom";
    public const string Turn = "turn";
    public const string Flow = "flow";
    public const string Field = "field";
    public const string Template = "template";
    public const string Click = "click";
    public const string Touch = "touch";
    public const string If = "if";
    public const string Repeat = "repeat";
    public const string Sample = "sample";

    private static readonly HashSet<string> Words = new(StringComparer.OrdinalIgnoreCase)
    {
        Is, View, Id, Name, Tag, Layer, Active, At, Anchor, Size, Pivot, Zoom, Turn, Flow, Field, Template, Click, Touch, If,
        Repeat, Sample,
    };

    public static IEnumerable<string> All => Words;

    public static bool Contains(string attribute) => Words.Contains(attribute);
}
