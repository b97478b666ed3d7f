namespace Game.Cards.Gallery;

/// <summary>Fills the card beside it from the game's data.</summary>
public sealed class CardSample : Component
{
    public int card;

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
        var widget = Get<Card>()!;
        if (Make(level) is { } record)
            widget.SetContent(record, oldLevel > 0 ? Make(oldLevel) : null, oldLevel > 0, showsPrice);
        else
            widget.SetContent(card);
        if (isLate)
            widget.image!.Get<OTA_Texture>()!.SetLocalTexture(OTA_Texture.default_card_s2);
    }

    private DeckItemVO? Make(int wantedLevel)
    {
        if (GDSProxy.Instance.GetMaxLevelCard(card) is not { } record)
            return null;
        if (wantedLevel > 0)
            record.level = wantedLevel;
        GDSProxy.Instance._Update_HP_ATK(record);
        record.isFoil = isFoil;
        record.borderType = isGolden ? 1 : 0;
        record.EXP = 100;
        record.exp = 65;
        record.gold = 1200;
        record.count = 3;
        if (isUnknown)
            record.imgID = 0;
        if (isEvolved)
            record.evolveLevel = record.maxEvolveLevel;
        return record;
    }
}
