namespace Game.Decks.Combos;

/// <summary>A combo's name, effect and cards, as a block of another screen.</summary>
public sealed class ComboDescView : Component
{
    public Label comboName = null!;
    public Label comboDesc = null!;
    public Card[] cards = [];
    public Table uiTable = null!;

    /// <summary>A skill that isn't a combo changes nothing.</summary>
    public void SetContent(int skillId)
    {
        if (CommonProxyProvider.DeckProxy?.GetComboVoById(skillId) is { } combo)
            SetContent(combo);
    }

    public void SetContent(ComboItemVO combo)
    {
        SetCardList(combo.deckItems);
        comboName.Text = SkillTexts.Name(combo.skill);
        comboDesc.Text = SkillTexts.Effect(combo.skill);
    }

    public void SetCardList(IReadOnlyList<DeckItemVO?>? list)
    {
        cards.ShowCards(list);
        uiTable.Reposition();
    }
}
