namespace Game.Ui.Lists;

/// <summary>A cell of a <see cref="CollapsibleTable"/> with a text or a picture.</summary>
public sealed class RecordFieldCell : Component
{
    public Sprite Background = null!;
    public Label TextContent = null!;
    public Sprite SpriteContent = null!;

    public void SetContent(FieldCellConfiguration configuration)
    {
        SetBackground(configuration.BGSpriteName);
        if (configuration.IsHighlighted)
            Background.Color = Color.White;
        if (configuration.Type == ERecordFieldCellContentType.ContentType_Sprite)
            SetSpriteContent(configuration.TextKeyOrSpriteName, configuration.SpriteSize.X, configuration.SpriteSize.Y);
        else
            SetTextContent(configuration.TextKeyOrSpriteName, configuration.TextColor);
    }

    public void SetBackground(string spriteName) => Background.SpriteName = spriteName;

    /// <summary>Shows a text as it is, in a colour 0xRRGGBB.</summary>
    public void SetTextContent(string text, int color)
    {
        SpriteContent.SetActive(false);
        TextContent.Text = text;
        TextContent.Color = new Color((color >> 16 & 0xFF) / 255f, (color >> 8 & 0xFF) / 255f, (color & 0xFF) / 255f, 1);
        TextContent.SetActive(true);
    }

    /// <summary>Shows a picture; without a size it keeps the one of its view.</summary>
    public void SetSpriteContent(string sprite, float width, float height)
    {
        TextContent.SetActive(false);
        SpriteContent.SpriteName = sprite;
        if (width != 0 && height != 0)
            SpriteContent.LocalScale = new Vector3(width, height, SpriteContent.LocalScale.Z);
        SpriteContent.SetActive(true);
    }

    public void SetCellWidth(float width)
    {
        Background.LocalScale = Background.LocalScale with { X = width };
        TextContent.LineWidth = (int)width;
    }

    public void SetCellHeight(float height) => Background.LocalScale = Background.LocalScale with { Y = height };
}
