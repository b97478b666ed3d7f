namespace Engine.Bundles;

/// <summary>What the assets of a bundle are. Whoever packs them says it, and those who load them get the fitting thing.</summary>
public static class AssetKind
{
    /// <summary>A picture file: PNG, JPEG or WebP.</summary>
    public const string Picture = "picture";

    /// <summary>A wave file.</summary>
    public const string Sound = "sound";

    public const string Text = "text";

    /// <summary>A view file, from which a template is made.</summary>
    public const string View = "view";
}
