namespace Game.Cards.Faces;

/// <summary>
/// A card as every screen shows it: art, frame, stars, level, attack and health. Views take the parts that they have room
/// for; what a view lacks is skipped.
/// </summary>
public partial class Card : Component, IContentById
{
    private static readonly Color ChangedColor = Color.Parse("#43FF00");

    /// <summary>Which of its pictures a card shows.</summary>
    public CardSizeT mSize = CardSizeT.SIZE_NONE;

    /// <summary>A click opens the card's profile.</summary>
    public bool touchToOpenCardProfile;

    /// <summary>For frames without a place for the level.</summary>
    public bool bNoLevel;

    /// <summary>Loads the art in grey.</summary>
    public bool bGray;

    /// <summary>Art that is loaded again, because the widget was hidden meanwhile, is reported again.</summary>
    public bool enableCallBack = true;

    public Picture? image;
    public Label? lb_level;
    public Label? lb_hp;
    public Label? lb_atk;
    public Label? lb_cost;
    public Label? lb_name;

    /// <summary>How many there are of the card.</summary>
    public Label? lb_num;

    /// <summary>What a comparison adds to the health; it stands after the number.</summary>
    public JumpingNumber? AdditionalHP;

    public JumpingNumber? AdditionalATK;

    public Slider? slider_exp;
    public CardBorder? border;

    /// <summary>A frame in one picture.</summary>
    public Sprite? simpleBorder;

    /// <summary>The ground behind the art.</summary>
    public Sprite? simpleBorder2;

    /// <summary>The card shown; none when empty.</summary>
    [SetByCode] public DeckItemVO? mData;

    private EventHandler<SimpleEventArgs>? clicked;

    /// <summary>Has the card shown. Listening makes the widget touchable.</summary>
    public event EventHandler<SimpleEventArgs>? clickHandler
    {
        add
        {
            clicked += value;
            BeTouchable();
        }
        remove => clicked -= value;
    }

    [SetByCode]
    public bool TouchToOpenCardProfile
    {
        get => touchToOpenCardProfile;
        set
        {
            touchToOpenCardProfile = value;
            if (value)
                BeTouchable();
        }
    }

    [SetByCode]
    public bool IsGrayCard
    {
        get => bGray;
        set => bGray = value;
    }

    public void SetDecorator(DeckItemVO? data) => SetContent(data, null);

    /// <param name="oldVO">The card before a change; what has changed is told apart by its colour.</param>
    /// <param name="bPreview">Shows by how much health and attack would change, for a change that is still to come.</param>
    /// <param name="callback">Gets the art when it is in place.</param>
    public void SetContent(DeckItemVO? data, DeckItemVO? oldVO, bool bPreview = false, bool showSellPrice = false, Action<Texture?>? callback = null)
    {
        if (data == null)
            return;

        mData = data;
        OnCardLoadComplete = callback;
        ShowSimpleBorders(data.borderType);
        if (mSize == CardSizeT.SIZE_NONE)
            mSize = CardSizeT.SIZE_195_293;
        _SetCardResource(data.imgID, data.IsFoil);

        Write(lb_level, data.level, oldVO?.level);
        Write(lb_cost, data.cost, oldVO?.cost);
        WriteGrowing(lb_hp, AdditionalHP, data.HP, oldVO?.HP, bPreview);
        WriteGrowing(lb_atk, AdditionalATK, data.ATK, oldVO?.ATK, bPreview);
        if (lb_num != null && oldVO == null)
            lb_num.Text = CommonReward.Amount(data.count);
        if (lb_name != null)
            lb_name.Text = data.Name;
        if (slider_exp != null)
            slider_exp.Value = data.EXP == 0 ? 0 : Math.Clamp(data.exp / (float)data.EXP, 0, 1);
        border?.UpdateBorder(data, mSize, bNoLevel);
        if (showSellPrice)
            ShowSellPrice(data);
        else
            HideSellPrice();
        _UpdateEvo();
        UpdateStar();
    }

    /// <summary>Shows the card of this id on its highest level, or an empty place when there is no such card.</summary>
    public virtual void SetContent(int id)
    {
        var card = GDSProxy.Instance.GetMaxLevelCard(id);
        image?.SetActive(card != null);
        if (card != null)
        {
            SetDecorator(card);
            return;
        }

        mData = null;
        simpleBorder?.SetActive(true);
        if (simpleBorder != null)
            simpleBorder.SpriteName = BorderSpriteName.normal1;
        UpdateStar();
    }

    /// <summary>Shows small art alone, without a card's values.</summary>
    /// <param name="id">A card's id, or that of its art.</param>
    public void setSmallCardId(int id, bool isCardId, bool isFoil = false)
    {
        var card = GDSProxy.Instance.gds_GetCard(id);
        if (card != null)
            ShowSimpleBorders(card.borderType);
        ShowArt(CardSizeT.SIZE_126_126, isCardId && card != null ? card.imgID : id, isFoil);
    }

    /// <summary>Fades all of the card's parts.</summary>
    public void SetAlpha(float v)
    {
        foreach (var part in Object.GetAll<Widget>(hiddenToo: true))
            part.Alpha = v;
    }

    protected override void Created()
    {
        superStar?.SetActive(false);
        star9?.SetActive(false);
        if (touchToOpenCardProfile)
            BeTouchable();
    }

    protected override void Enabled() => ReloadLargeArt();

    private static void Write(Label? label, int value, int? before)
    {
        if (label == null)
            return;
        label.Text = Utils.IntToString(value);
        label.Color = ColorOf(value, before);
    }

    /// <summary>With a number for the change beside it the label keeps the old value.</summary>
    private static void WriteGrowing(Label? label, JumpingNumber? change, int value, int? before, bool isPreview)
    {
        Write(label, change != null ? before ?? value : value, change != null ? null : before);
        if (change == null)
            return;

        bool hasChanged = before != null && before != value;
        change.SetActive(hasChanged);
        if (hasChanged && isPreview)
        {
            change.number = value - before!.Value;
            if ((change.lb_number ?? change.Get<Label>()) is { } number)
                number.Color = ChangedColor;
        }

        if (label != null)
            change.LocalPosition = change.LocalPosition with { X = label.LocalPosition.X + label.PixelSize.X + 10 };
    }

    private static Color ColorOf(int value, int? before) => before == null || before == value ? Color.White : ChangedColor;

    private void ShowSimpleBorders(int borderType)
    {
        simpleBorder?.SetActive(true);
        simpleBorder?.SpriteName = BorderSpriteName.getSpriteByBorderType2(borderType);
        simpleBorder2?.SpriteName = BorderSpriteName.getSpriteByBorderType1(borderType);
    }

    private void BeTouchable()
    {
        if (Get<TouchBox>() == null)
            Add<TouchBox>();
    }

    private void OnClick()
    {
        clicked?.Invoke(this, new SimpleEventArgs(mData));
        if (touchToOpenCardProfile && mData != null)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, mData);
    }
}
