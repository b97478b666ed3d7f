namespace Game.Siege.Castles;

/// <summary>Celebrates a castle whose lord has fallen to the player's clan. A tap closes it.</summary>
public class CastleCheer : Component
{
    public Sprite clanIcon = null!;
    public Label title = null!;

    public void SetContent(CastleInfoVO castle)
    {
        clanIcon.SpriteName = CastleNames.GetCastleClanSprite(castle.ownClan, small: false);
        title.Text = DataStr.getString("castle.cheer.title", CastleNames.GetCastleName(castle.castleId));
        SetActive(true);
    }

    protected override void Enabled() => SoundHelper.PlaySFX("sfx_combat_victory");

    private void Close() => SetActive(false);
}
