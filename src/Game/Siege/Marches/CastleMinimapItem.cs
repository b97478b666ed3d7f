namespace Game.Siege.Marches;

/// <summary>A castle of the <see cref="CastleMinimap"/>.</summary>
public sealed class CastleMinimapItem : Component
{
    public Sprite castleSprite = null!;

    /// <summary>Covers the castle with one in its owner's colours.</summary>
    public Sprite heldSprite = null!;

    public Label castleName = null!;
    public Label castleState = null!;
    public Sprite castleClan = null!;
    public ViewObject highBG = null!;

    public string CastleID { get; private set; } = "";

    public void SetContent(CastleInfoVO castle, GDS_CastleInfo? site)
    {
        castleSprite.SpriteName = CastleNames.GetCastleCitySpriteName(site?.territory ?? 1);
        heldSprite.SetActive(castle.ownClan != 0);
        if (castle.ownClan != 0)
            heldSprite.SpriteName = CastleNames.GetHeldCastleSpriteName(site?.territory ?? 1, castle.ownClan);
        CastleID = Utils.IntToString(castle.castleId);
        castleName.Text = CastleNames.GetCastleName(CastleID);
        castleState.Text = CastleNames.GetCastleStateDescription(castle.status);
        castleClan.SpriteName = CastleNames.GetCastleClanSprite(castle.ownClan, small: true);
    }
}
