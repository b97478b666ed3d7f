namespace Game.Vip.Summons;

/// <summary>A card as a banner, with its skill.</summary>
public sealed class GachaAdCard : Card
{
    public Label lb_skillDesc = null!;
    public Sprite sp_faction = null!;

    public void SetAdContent(GachaAdCardVO? advert)
    {
        if (advert?.card is { } card)
            SetAdContent(card);
    }

    public void SetAdContent(DeckItemVO card)
    {
        SetDecorator(card);
        sp_faction.SpriteName = CardBorderComplex.Emblem(card.clan);
        lb_skillDesc.Text = $"[FFF1A4]{Names.OfSkill(card.skillId)}:  [FFFFFF]{DataStr.getString($"skill.desc.{card.skillId}")}";
    }
}
