namespace Game.Siege.Story;

/// <summary>A fixed text under the sign of the player's clan.</summary>
public sealed class CastleStoryParagraph : CastleStoryIntroduction
{
    public Sprite clanIcon = null!;

    public override void UpdateContent(PlayerInfo player) => clanIcon.SpriteName = CastleNames.GetCastleClanSprite(player.kingdom, small: true);
}
