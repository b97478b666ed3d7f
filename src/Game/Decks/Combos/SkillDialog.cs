namespace Game.Decks.Combos;

/// <summary>A combo with its cards, or a team buff, up close. Show it first, then fill it; a tap anywhere closes it.</summary>
public sealed class SkillDialog : Component
{
    private const string Background = "UI/deck_combo_bg";

    private static readonly Vector2[] CardPlaces = [new(-100, 50), new(100, 50), new(100, -50), new(-100, -50)];
    private static readonly Vector3 CardScale = new(0.6f, 0.6f, 1);

    public OTA_Texture? icon;
    public Label? lb_name;
    public Label? lb_effect;
    public Label? lb_condition;
    public Label? lb_levelup_condition;
    public Label? lb_character;
    public Card cardTemplate = null!;
    public ViewObject go_cardList = null!;
    public Picture ut_bg = null!;

    /// <summary>What stands around the cards; a team buff has none.</summary>
    public ViewObject cardGround = null!;

    /// <summary>Keeps texts and cards together in the middle.</summary>
    public Table layout = null!;

    private Card[] mComboCards = [];

    public void SetContent(ComboItemVO combo)
    {
        icon?.SetComboIcon(Utils.IntToString(combo.skill));
        lb_name?.Text = SkillTexts.Name(combo.skill);
        lb_effect?.Text = SkillTexts.Effect(combo.skill);
        lb_condition?.Text = SkillTexts.Condition(combo.skill);
        lb_character?.Text = SkillTexts.Description(combo.skill);
        lb_levelup_condition?.Text = SkillTexts.Growth(combo.skill);
        cardGround.Active = combo.deckItems.Count > 0;
        mComboCards.ShowCards(combo.deckItems);
        layout.Reposition();
    }

    public void Show(ComboItemVO combo)
    {
        SetActive(true);
        SetContent(combo);
    }

    public void OnDlgTap() => SetActive(false);

    protected override void Created()
    {
        mComboCards = Array.ConvertAll(CardPlaces, place => cardTemplate.Copy(go_cardList, new Vector3(place, -1)));
        foreach (var card in mComboCards)
            card.LocalScale = CardScale;
    }

    protected override void Enabled()
    {
        foreach (var label in new[] { lb_name, lb_effect, lb_condition, lb_levelup_condition, lb_character })
            label?.Text = "";
        ut_bg.Path = Background;
    }

    protected override void Disabled() => ut_bg.Texture?.Unload();
}
