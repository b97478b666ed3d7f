namespace Game.Upgrades.Slots;

/// <summary>The slot of the card that is being upgraded.</summary>
public sealed class StorageLeader : StorageTable
{
    public Slider? slider_exp;
    public ViewObject? go_tip;
    public Label? VIPTipsText;

    /// <summary>Fills the bar in place of the card's own experience.</summary>
    public Action<Slider>? ExpProgressHandler;

    public override bool IsEmpty() => GetSlot(0)?.data == null;

    public DeckItemVO? GetData() => GetSlot(0)?.data as DeckItemVO;

    /// <summary>False when the slot is taken.</summary>
    public bool AddCard(DeckItemVO? card)
    {
        if (card == null || GetEmptySlot() is not { } slot)
            return false;
        slot.DragIn(card);
        return true;
    }

    public void DragOut()
    {
        if (!IsEmpty())
            slotList[0].DragOut(bByPlayerAction: false);
    }

    /// <summary>Shows what an upgrade would make of the card.</summary>
    /// <param name="preViewEnhance">The rolling numbers show the new values, not what is gained.</param>
    public void Preview(DeckItemVO? vo, DeckItemVO? oldVO, bool preViewEnhance)
    {
        var slot = slotList[0];
        slot.SetContent(vo, oldVO);
        slot.GetInChildren<AniHeroInfo>()?.Preview(vo, preViewEnhance ? null : oldVO, bSound: true, bHyphenInsteadOf0: false);
        if (slider_exp == null)
            return;

        slider_exp.SetActive(vo != null);
        VIPTipsText?.SetActive(vo != null);
        if (vo == null)
            return;
        if (ExpProgressHandler != null)
            ExpProgressHandler(slider_exp);
        else
            slider_exp.Value = vo.EXP == 0 ? 0 : vo.exp / (float)vo.EXP;
    }
}
