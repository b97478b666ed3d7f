namespace Game.Cards.Faces;

// Stars, evolve marks and the price.
public partial class Card
{
    internal const int TopStar = 9;
    private const int EvolveMarks = 4;
    private const string PriceView = "Views/Cards/SellPrice";
    private const string PriceTag = "SellPrice";
    private const float PriceDepth = -2;

    /// <summary>Its children are the stars.</summary>
    public ViewObject? go_starlist;

    /// <summary>Its first four children tell how far the card has evolved.</summary>
    public ViewObject? go_beanlist;

    /// <summary>Stands for nine stars.</summary>
    public Sprite? star9;

    /// <summary>Marks a card of many stars that has evolved as far as it can.</summary>
    public Sprite? superStar;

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
            ViewObject mark = go_beanlist.Children[i];
            mark.Active = i < mData.maxEvolveLevel;
            if (mark.Get<Sprite>() is { } sprite)
                sprite.SpriteName = i < mData.evolveLevel ? "card_border_ev" : "card_border_ev_bg";
        }

        go_beanlist.Get<ILayout>()?.Reposition();
    }

    /// <summary>Shows what the card sells for, on a tab over its upper right corner: the level stays in sight.</summary>
    public void ShowSellPrice(DeckItemVO data)
    {
        if (image == null)
            return;

        ViewObject? tag = Object.Find(PriceTag);
        if (tag == null && (tag = Resources.Template(PriceView)?.Copy(Object)) != null)
        {
            Box2 shape = Bounds.Of(image.Object, Object, hiddenToo: true);
            tag.Name = PriceTag;
            tag.LocalPosition = new Vector3(shape.Right, shape.Top, PriceDepth);
        }

        if (tag?.GetInChildren<Label>(hiddenToo: true) is not { } price)
            return;
        tag.Active = true;
        price.Text = Utils.LongNumber(data.gold);
    }

    private void HideSellPrice()
    {
        if (Object.Find(PriceTag) is { } tag)
            tag.Active = false;
    }
}
