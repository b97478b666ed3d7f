namespace Game.Cards.Gallery;

/// <summary>Fills the card beside it from the game's data.</summary>
public class CardSample : Component
{
    public int id;

    /// <summary>0 for the highest.</summary>
    public int level;

    public bool isFoil;
    public bool isGolden;
    public bool showsPrice;

    /// <summary>A card without art of its own.</summary>
    public bool isUnknown;

    public bool isEvolved;

    /// <summary>A card whose art has not arrived.</summary>
    public bool isLate;

    /// <summary>Compares the card with itself on this level.</summary>
    public int oldLevel;

    protected override void FirstShown()
    {
        Card card = Get<Card>()!;
        if (Make(level) is { } record)
            card.SetContent(record, oldLevel > 0 ? Make(oldLevel) : null, oldLevel > 0, showsPrice);
        else
            card.SetContent(id);
        if (isLate)
            card.image!.Get<OTA_Texture>()!.SetLocalTexture(OTA_Texture.default_card_s2);
    }

    private DeckItemVO? Make(int wantedLevel)
    {
        if (GDSProxy.Instance.GetMaxLevelCard(id) is not { } card)
            return null;
        if (wantedLevel > 0)
            card.level = wantedLevel;
        GDSProxy.Instance._Update_HP_ATK(card);
        card.isFoil = isFoil;
        card.borderType = isGolden ? 1 : 0;
        card.EXP = 100;
        card.exp = 65;
        card.gold = 1200;
        card.count = 3;
        if (isUnknown)
            card.imgID = 0;
        if (isEvolved)
            card.evolveLevel = card.maxEvolveLevel;
        return card;
    }
}
