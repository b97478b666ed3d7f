namespace Game.Cards.Faces;

// Stars, evolve marks and the price.
public partial class Card
{
    internal const int TopStar = 9;
    private const int EvolveMarks = 4;
    private const float PriceDepth = -3;
    private const float PriceSize = 38;

    private static readonly Color PriceColor = Color.Parse("#F9E0B6");

    /// <summary>Its children are the stars.</summary>
    public ViewObject? go_starlist;

    /// <summary>Its first four children tell how far the card has evolved.</summary>
    public ViewObject? go_beanlist;

    /// <summary>Stands for nine stars.</summary>
    public Sprite? star9;

    /// <summary>Marks a card of many stars that has evolved as far as it can.</summary>
    public Sprite? superStar;

    /// <summary>What the card sells for; made when it is first needed.</summary>
    private Label? lb_sellPrice;

    private Sprite? sp_sellpricebg;

    public void UpdateStar()
    {
        _UpdateStar();
        _UpdateRuby();
    }

    public void _UpdateStar()
    {
        int stars = mData == null || mData.isSuperStar ? 0 : mData.star;
        star9?.SetActive(stars == TopStar);
        if (go_starlist == null)
            return;

        for (int i = 0; i < go_starlist.Children.Count; i++)
            go_starlist.Children[i].Active = stars != TopStar && i < stars;
        go_starlist.Get<ILayout>()?.Reposition();
    }

    public void _UpdateRuby()
    {
        bool isSuper = mData is { isSuperStar: true };
        superStar?.SetActive(isSuper);
        if (superStar != null && isSuper)
            superStar.SpriteName = $"common_icon_star_{mData!.star}";
    }

    public void _UpdateEvo()
    {
        if (go_beanlist == null || mData == null)
            return;

        for (int i = 0; i < Math.Min(EvolveMarks, go_beanlist.Children.Count); i++)
        {
            var mark = go_beanlist.Children[i];
            mark.Active = i < mData.maxEvolveLevel;
            if (mark.Get<Sprite>() is { } sprite)
                sprite.SpriteName = i < mData.evolveLevel ? "card_border_ev" : "card_border_ev_bg";
        }

        go_beanlist.Get<ILayout>()?.Reposition();
    }

    /// <summary>Shows what the card sells for, in the lower right corner of square art.</summary>
    public void ShowSellPrice(DeckItemVO data)
    {
        if (image == null)
            return;

        float corner = image.LocalScale.X / 2;
        lb_sellPrice ??= AddInCorner<Label>(corner, PriceDepth);
        sp_sellpricebg ??= AddInCorner<Sprite>(corner, PriceDepth + 1);
        lb_sellPrice.Color = PriceColor;
        (lb_sellPrice.Font, lb_sellPrice.OutlineColor, lb_sellPrice.OutlineWidth) = ("Bold", Color.Black, 2);
        lb_sellPrice.Text = Utils.IntToString(data.gold);
        lb_sellPrice.LocalScale = new Vector3(PriceSize, PriceSize, 1);
        (sp_sellpricebg.SpriteName, sp_sellpricebg.Kind) = ("common_bg", SpriteKind.Sliced);
        sp_sellpricebg.LocalScale = new Vector3(lb_sellPrice.PixelSize.X + 3, 40, 1);
        lb_sellPrice.SetActive(true);
        sp_sellpricebg.SetActive(true);
    }

    /// <summary>The widget may have shown a card that was for sale.</summary>
    private void HideSellPrice()
    {
        lb_sellPrice?.SetActive(false);
        sp_sellpricebg?.SetActive(false);
    }

    private T AddInCorner<T>(float corner, float depth) where T : Widget, new()
    {
        var part = new ViewObject("SellPrice", Object) { Layer = Object.Layer }.Add<T>();
        part.Pivot = Pivot.BottomRight;
        part.LocalPosition = new Vector3(corner, -corner, depth);
        return part;
    }
}
