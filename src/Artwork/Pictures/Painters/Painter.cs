using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>Draws one kind of picture at any size. Keeps no state, so that threads can share it.</summary>
internal abstract class Painter
{
    public virtual SKSizeI SizeOf(Look look) => look.Size.IsEmpty ? UsualSize : look.Size;

    public virtual Borders BordersOf(Look look) => default;

    public virtual Borders PaddingOf(Look look) => default;

    protected abstract SKSizeI UsualSize { get; }

    public abstract void Paint(SKCanvas canvas, SKSize size, Subject subject);
}
