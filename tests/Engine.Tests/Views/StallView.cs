namespace Engine.Tests.Views;

/// <summary>A screen as the game has them.</summary>
public sealed class StallView : Component
{
    public Sprite closeButton = null!;
    public List<Sprite> stars = [];
    public ViewObject[] pages = [];
    public ShopRow? rowTemplate;
    public ShopRow? giftTemplate;
    public Panel? content;
    public Pivot corner;
    public float speed;
    public List<int> prices = [];
    [SetByCode] public ViewObject selected = null!;

    public int Opened { get; private set; }

    public int Closed { get; private set; }

    private void Open(int page) => Opened = page;

    private void Close() => Closed++;
}

public sealed class ShopRow : Component
{
    public Label? title;
    public float scale;

    private int secret;

    public int Forgotten
    {
        get => secret;
        set => secret = value;
    }
}
