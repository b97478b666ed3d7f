using SkiaSharp;

namespace Engine.Text;

/// <summary>One weight of a typeface.</summary>
public sealed class Font
{
    internal Font(string name, SKTypeface typeface)
    {
        Name = name;
        Typeface = typeface;
    }

    public string Name { get; }

    internal SKTypeface Typeface { get; }
}
