namespace Game.Decks.Combos;

/// <summary>A combo in short: what it does, and the faces of its cards.</summary>
public sealed class ComboDetailView : Component
{
    private const string Background = "UI/combo_bg";
    private const float Darkness = 219 / 255f;

    public Picture bgBlack = null!;
    public Picture comboBG = null!;
    public Label comboName = null!;
    public Label comboDesc = null!;

    /// <summary>How to form a combo of several cards.</summary>
    public Label lb_tip = null!;

    /// <summary>The same for a card's own.</summary>
    public Label lb_tip_single = null!;

    public OTA_Texture comboIcon = null!;
    public Card[] comboCards = [];
    public Table comboCardList = null!;

    public void SetContent(ComboItemVO combo)
    {
        comboName.Text = SkillTexts.Name(combo.skill);
        comboDesc.Text = SkillTexts.Effect(combo.skill);
        comboIcon.SetComboIcon(Utils.IntToString(combo.skill));
        lb_tip.Text = DataStr.getString(combo.needed == 0 ? "deck.combo.together" : "deck.combo.some", combo.needed);
        lb_tip.SetActive(combo.deckItems.Count > 1);
        lb_tip_single.SetActive(combo.deckItems.Count <= 1);
        for (int i = 0; i < comboCards.Length; i++)
        {
            var card = combo.deckItems.ElementAtOrDefault(i);
            comboCards[i].SetActive(card != null);
            if (card != null)
                comboCards[i].setSmallCardId(card.id, isCardId: true, card.isFoil);
        }

        comboCardList.Reposition();
    }

    public void CloseComboDetail() => SetActive(false);

    protected override void Created() => bgBlack.Color = Color.Black.WithAlpha(Darkness);

    protected override void Enabled() => comboBG.Path = Background;

    protected override void Disabled() => comboBG.Texture?.Unload();
}
