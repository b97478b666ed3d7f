using System.Numerics;
using SkiaSharp;

namespace Engine.Widgets;

public enum SpriteKind
{
    /// <summary>Shown as a whole.</summary>
    Simple,

    /// <summary>Corners keep their size, edges and centre are stretched.</summary>
    Sliced,

    /// <summary>Corners keep their size, edges and centre are repeated; without a border the whole sprite is.</summary>
    Tiled,

    /// <summary>Only a part is shown, as large as the fill amount says.</summary>
    Filled,
}

/// <summary>A picture of an atlas.</summary>
public class Sprite : Widget
{
    [Copied] private string spriteName = "";
    [Copied] private Atlas? atlas;
    [Copied] private SpriteKind kind;
    [Copied] private float fillAmount = 1f;
    [Copied] private FillDirection direction;
    [Copied] private bool fillCenter = true;
    [Copied] private bool isMirrored;
    [Copied] private bool isGray;

    private DrawnBefore lastDrawn;
    private FillShape? fillShape;
    private bool hasWarned;

    public string SpriteName
    {
        get => spriteName;
        set => Set(ref spriteName, value ?? "");
    }

    /// <summary>Where the sprite is looked up; without one among all built-in pictures.</summary>
    public Atlas? Atlas
    {
        get => atlas;
        set => Set(ref atlas, value);
    }

    public new SpriteKind Kind
    {
        get => kind;
        set => Set(ref kind, value);
    }

    /// <summary>The visible part of a filled sprite, 0 to 1.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => Set(ref fillAmount, value);
    }

    public FillDirection Direction
    {
        get => direction;
        set => Set(ref direction, value);
    }

    /// <summary>Off leaves the middle of a sliced or tiled sprite open.</summary>
    public bool FillCenter
    {
        get => fillCenter;
        set => Set(ref fillCenter, value);
    }

    public bool IsMirrored
    {
        get => isMirrored;
        set => Set(ref isMirrored, value);
    }

    public bool IsGray
    {
        get => isGray;
        set => Set(ref isGray, value);
    }

    /// <summary>Whether the atlas has the sprite.</summary>
    public bool IsValid => Source.Has(spriteName);

    /// <summary>Measures of what is shown, also when nobody made this sprite and a fitting one takes its place.</summary>
    public SpriteData? Data => Source.FindTexture(spriteName)?.Data;

    private Atlas Source => atlas ?? Pictures.Sprites;

    private PictureStyle Style => new(kind, Pivot, !fillCenter && kind != SpriteKind.Filled, isMirrored, isGray);

    /// <summary>Takes the sprite's natural size.</summary>
    public override void MakePixelPerfect()
    {
        if (Data is { } data)
            LocalScale = new Vector3(data.ShapeWidth, data.ShapeHeight, 1);
    }

    protected internal override void Draw(Painter painter)
    {
        if (Source.FindTexture(spriteName) is not { } texture)
            return;
        if (kind == SpriteKind.Tiled && !hasWarned)
            WarnOfTinyTiles(texture.Data);
        if (kind != SpriteKind.Filled || fillAmount >= 1)
        {
            painter.DrawPicture(texture, Shape, Style, painter.TintOf(this), ref lastDrawn);
            return;
        }

        if (fillAmount <= 0)
            return;
        fillShape ??= new FillShape();
        fillShape.Clip(painter, Shape, direction, fillAmount);
        painter.DrawPicture(texture, Shape, Style, painter.TintOf(this), ref lastDrawn);
        painter.Leave();
    }

    internal override SKRect FindCover(Painter painter, out bool isOnPixels) =>
        Source.FindTexture(spriteName) is { } texture
            ? painter.CoverOf(texture, Shape, Style, lastDrawn, out isOnPixels)
            : base.FindCover(painter, out isOnPixels);

    internal override void Prepare(Painter painter)
    {
        if (Source.FindTexture(spriteName) is { } texture)
            painter.Prepare(texture, Shape, Style, lastDrawn);
    }

    private void WarnOfTinyTiles(SpriteData data)
    {
        var border = data.Border;
        if (!Slices.IsTooSmall(data.Width - border.Left - border.Right, PixelSize.X - border.Left - border.Right)
            && !Slices.IsTooSmall(data.Height - border.Top - border.Bottom, PixelSize.Y - border.Top - border.Bottom))
            return;
        hasWarned = true;
        Log.Warning($"The tiled sprite ({Object.Path}) is too small.\nConsider using a bigger one.");
    }
}
