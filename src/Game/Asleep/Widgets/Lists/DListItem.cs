namespace Game.Asleep.Widgets.Lists;

/// <summary>A row with a picture, two texts and an arrow, that tells when it is touched.</summary>
public class DListItem : Component
{
    public Sprite? line;
    public Sprite? image;
    public Label? title;
    public Label? description;
    public Sprite? arrow;
    public PictureButton? bgButton;

    /// <summary>What the row stands for.</summary>
    [SetByCode] public object? data;

    public float localY;

    public event EventHandler<ItemEventArgs>? clickHandler;

    public float Width => Bounds.Of(Object).Width;

    public float Height => Bounds.Of(Object).Height;

    public void UpdateContent(string spriteName, Atlas? atlas, string title, string description, bool hasArrow)
    {
        if (image != null)
        {
            image.Atlas = atlas;
            image.SpriteName = spriteName;
        }

        // A row scrolls with its list, not in a panel of its own.
        if (Get<Panel>() is { } panel)
            Object.Remove(panel);
        if (this.title != null)
            this.title.Text = title;
        if (this.description != null)
            this.description.Text = description;
        arrow?.SetActive(hasArrow);
    }

    /// <summary>Rows that fill themselves from <see cref="data"/> say how.</summary>
    public virtual void UpdateContent() => throw new NotImplementedException($"{this} class must override updateContent Method");

    public virtual void ItemPressed() => clickHandler?.Invoke(this, new ItemEventArgs(data));

    protected override void Created()
    {
        if (bgButton != null)
            ButtonMessage.Bind(bgButton.Object, Object, nameof(ItemPressed));
    }

    /// <summary>The element of the touched row.</summary>
    public sealed class ItemEventArgs(object? body) : EventArgs
    {
        public object? body { get; } = body;
    }
}
