namespace Engine.Drawing;

/// <summary>How a widget wants its picture to fill its shape.</summary>
internal readonly record struct PictureStyle(
    SpriteKind Kind, Pivot Pivot, bool IsOpen = false, bool IsMirrored = false, bool IsGray = false, bool IsLitUp = false)
{
    public CopyLook Look =>
        (Kind == SpriteKind.Tiled ? CopyLook.Tiled : 0) | (IsOpen ? CopyLook.Open : 0)
        | (IsMirrored ? CopyLook.Mirrored : 0) | (IsGray ? CopyLook.Gray : 0);
}
