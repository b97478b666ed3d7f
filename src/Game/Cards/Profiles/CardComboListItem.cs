namespace Game.Cards.Profiles;

/// <summary>A combo and its cards in one row.</summary>
public sealed class CardComboListItem : Component
{
    private const float Width = 400;
    private const float LowestHeight = 140;

    public Sprite sp_bg = null!;
    public Picture comboIcon = null!;
    public Label comboName = null!;
    public Label comboEffect = null!;
    public Card cardPrefab = null!;

    /// <summary>What the cards stand in.</summary>
    public Table cardList = null!;

    private readonly List<Card> cards = [];

    public void setContent(ComboItemVO combo)
    {
        comboName.Text = Names.OfSkill(combo.skill);
        comboEffect.Text = DataStr.getString($"skill.effect.{combo.skill}");
        comboIcon.Material = Material.Find(Material.Tinted);
        comboIcon.Texture = TextureManager.Instance.GetCombo(Utils.IntToString(combo.skill));
        cards.ForEach(static card => card.Object.DestroyNow());
        cards.Clear();
        foreach (var record in combo.deckItems)
            cards.Add(MakeCard(record));

        cardList.Reposition();
        sp_bg.LocalScale = new Vector3(Width, Math.Max(LowestHeight, Bounds.Of(cardList.Object, Object).Height), 1);
    }

    private Card MakeCard(DeckItemVO record)
    {
        var card = cardPrefab.Object.Copy(cardList.Object).Get<Card>()!;
        card.LocalScale = new Vector3(0.45f, 0.45f, 1);
        card.SetContent(record, null);
        if (card.go_starlist is { } stars)
            stars.Active = false;
        card.clickHandler += (_, _) => GetInParents<CardBrowser>()?.OnComboListCard(record.id);
        card.Add<DragsPanel>();
        return card;
    }
}
