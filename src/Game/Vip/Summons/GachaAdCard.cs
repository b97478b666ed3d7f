namespace Game.Vip.Summons;

/// <summary>A card as a banner, with its skill.</summary>
public class GachaAdCard : Card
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
        sp_faction.SpriteName = "card_border_clan_" + card.clan switch { 1 => "valmoor", 2 => "zidar", _ => "boss" };
        lb_skillDesc.Text = $"[FFF1A4]{Names.OfSkill(card.skillId)}:  [FFFFFF]{DataStr.getString($"skill.desc.{card.skillId}")}";
    }
}
