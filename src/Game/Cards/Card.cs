namespace Game.Cards;

/// <summary>
/// A card as every screen shows it: art, frame, stars, level, attack and health. Each of its parts may be missing in a
/// view file.
/// </summary>
public partial class Card : Component, IContentById
{
    public CardSizeT mSize = CardSizeT.SIZE_NONE;
    public Picture? image;
    public Label? lb_level;
    public Label? lb_hp;
    public Label? lb_atk;
    public Label? lb_cost;
    public Label? lb_name;
    public Label? lb_num;
    public Label? lb_sellPrice;
    public Sprite? sp_sellpricebg;
    public Slider? slider_exp;
    public ViewObject? go_starlist;
    public ViewObject? go_beanlist;
    public CardBorder? border;
    public EXT_TiledSprite? simpleBorder;
    public Sprite? simpleBorder2;
    public Sprite? superStar;
    public Sprite? star9;

    /// <summary>The card shown; none when empty.</summary>
    [SetByCode] public DeckItemVO? mData;

    [SetByCode] public Action<Texture?>? OnCardLoadComplete;

    public event EventHandler<SimpleEventArgs>? clickHandler;

    [SetByCode] public string CardId { set { } }
    [SetByCode] public string MiddleCardId { set { } }
    [SetByCode] public string BigCardId { set { } }
    [SetByCode] public string AdCardId { set { } }
    [SetByCode] public bool TouchToOpenCardProfile { get; set; }
    [SetByCode] public AssetPoolId AssetPoolId { set { } }
    [SetByCode] public bool IsGrayCard { get; set; }

    /// <param name="oldVO">The card to compare with, as after an upgrade.</param>
    public void SetContent(DeckItemVO? data, DeckItemVO? oldVO, bool bPreview = false, bool showSellPrice = false, Action<Texture?>? callback = null) { }

    /// <summary>Shows the card of this id on its highest level, or an empty place.</summary>
    public virtual void SetContent(int id) { }

    public void SetDecorator(DeckItemVO? data) => SetContent(data, null);
    public void setSmallCardId(string id, bool isCardId, bool isFoil = false) { }
    public void SetAlpha(float v) { }
    public void ShowSellPrice(DeckItemVO data) { }
    public void UpdateStar() { }
    public void _UpdateStar() { }
    public void _UpdateRuby() { }
    public void _UpdateEvo() { }
    public void PlayDesiredEvoAnimation(int desiredLevel) { }
    public void StopDesiredEvoAnimation() { }

    private void OnClick() => clickHandler?.Invoke(this, new SimpleEventArgs(mData));
}
