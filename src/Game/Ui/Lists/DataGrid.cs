namespace Game.Ui.Lists;

/// <summary>A cell of a <see cref="DataForm"/>: a text on a ground that grows with it.</summary>
public sealed class DataGrid : Component
{
    /// <summary>Shown as it is; all other contents are keys of texts.</summary>
    public const string CHECK_MARD = "√";

    public Sprite spr_BG = null!;
    public Label lab_text = null!;

    /// <summary>Drawn in place of the mark, which would look like a root.</summary>
    public Sprite tick = null!;

    /// <summary>Sizes the ground.</summary>
    public ResizeUtil resize = null!;

    /// <summary>Set, it is the width at which the text wraps; the ground has some space around that.</summary>
    [NotCopied]
    public int SpriteWidth
    {
        get => (int)spr_BG.LocalScale.X;
        set
        {
            lab_text.LineWidth = value;
            resize.Resize();
            // Cells of a column are equally wide, however short their texts are.
            ResizeBG(spr_BG.LocalScale with { X = value + resize.minSize.X });
        }
    }

    [NotCopied]
    public int SpriteHeight
    {
        get => (int)spr_BG.LocalScale.Y;
        set => ResizeBG(spr_BG.LocalScale with { Y = value });
    }

    public void SetContent(string? content)
    {
        lab_text.Text = ConvertContent(content) ?? "";
        tick.SetActive(content == CHECK_MARD);
        lab_text.Alpha = content == CHECK_MARD ? 0 : 1;
        resize.Resize();
    }

    public static string? ConvertContent(string? key) => key switch
    {
        null or "" => null,
        CHECK_MARD => key,
        _ => DataStr.getString(key),
    };

    public void ResizeBG(Vector3 scale) => spr_BG.LocalScale = scale;
}
