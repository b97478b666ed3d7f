using System.Numerics;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>A texture of its own: a built-in picture by its path, or any texture, painted with a material.</summary>
public class Picture : Widget
{
    [Copied] private Texture? texture;
    [Copied] private string? path;
    [Copied] private Material? material;
    [Copied] private Box2 uvRect = Box2.Unit;
    [Copied] private bool isGray;
    [Copied] private bool isMirrored;

    [Copied] private bool isLitUp;

    private DrawnBefore lastDrawn;

    /// <summary>What is shown. With a material it is the material's main texture.</summary>
    [NotCopied]
    public Texture? Texture
    {
        get => material == null ? texture : material.MainTexture;
        set
        {
            if (material == null)
                Set(ref texture, value);
            else
                material.MainTexture = value;
        }
    }

    /// <summary>A built-in picture, shown while there is no texture.</summary>
    public string? Path
    {
        get => path;
        set => Set(ref path, value);
    }

    /// <summary>Without one the texture is painted plainly in the widget's colour.</summary>
    public Material? Material
    {
        get => material;
        set => Set(ref material, value);
    }

    /// <summary>The part of the texture that is shown, 0 to 1 from the bottom left; beyond that it repeats.</summary>
    public Box2 UvRect
    {
        get => uvRect;
        set => Set(ref uvRect, value);
    }

    public bool IsGray
    {
        get => isGray;
        set => Set(ref isGray, value);
    }

    /// <summary>Swaps left and right. A material's effect doesn't heed it.</summary>
    public bool IsMirrored
    {
        get => isMirrored;
        set => Set(ref isMirrored, value);
    }

    /// <summary>Flares up as in a flash of light; meant for moments.</summary>
    public bool IsLitUp
    {
        get => isLitUp;
        set => Set(ref isLitUp, value);
    }

    private protected Texture? Shown => Texture ?? (path == null ? null : Resources.Texture(path));

    private protected PictureStyle Style =>
        new(SpriteKind.Simple, Pivot, IsMirrored: isMirrored, IsGray: isGray || material is { IsGray: true }, IsLitUp: isLitUp);

    /// <summary>Takes the texture's natural size.</summary>
    public override void MakePixelPerfect()
    {
        if (Shown is { } shown)
            LocalScale = new Vector3(shown.Data.ShapeWidth, shown.Data.ShapeHeight, 1);
    }

    protected internal override void Draw(Painter painter)
    {
        var tint = painter.TintOf(this);
        if (material?.Effect is { } effect)
        {
            effect.Draw(painter, material, Shape, tint);
            return;
        }

        if (Shown is { } shown)
            painter.DrawPart(shown, Shape, uvRect, Style, tint, ref lastDrawn);
    }

    internal override SKRect FindCover(Painter painter, out bool isOnPixels) =>
        material?.Effect == null && uvRect == Box2.Unit && Shown is { } shown
            ? painter.CoverOf(shown, Shape, new PictureStyle(SpriteKind.Simple, Pivot, IsMirrored: isMirrored), lastDrawn, out isOnPixels)
            : base.FindCover(painter, out isOnPixels);

    internal override void Prepare(Painter painter)
    {
        if (material?.Effect != null || Shown is not { } shown)
            return;
        if (uvRect == Box2.Unit)
            painter.Prepare(shown, Shape, default, lastDrawn);
        else
            painter.PreparePart(shown, Shape, uvRect, lastDrawn);
    }
}
