namespace Game.Siege.Maps;

/// <summary>A castle or a gate on the map.</summary>
public sealed class Castle : Component
{
    public Sprite castleSprite = null!;
    public Sprite castleLightSprite = null!;

    /// <summary>Covers the castle with one in its owner's colours.</summary>
    public Sprite heldSprite = null!;

    public Sprite castleClan = null!;
    public Sprite castleState = null!;
    public ViewObject castleNameBG = null!;
    public Label castleNameLabel = null!;

    [SetByCode] public Action<Castle>? Tapped;

    public string Id { get; private set; } = "";

    /// <summary>Null for a gate.</summary>
    public CastleBaseInfoVO? BaseInfo { get; private set; }

    public void SetContent(GDS_CastleInfo site, CastleBaseInfoVO? state)
    {
        bool isGate = site.type == 0;
        (Id, BaseInfo) = (Utils.IntToString(site.id), isGate ? null : state);
        LocalPosition = new Vector3(site.Place(), -1);
        castleSprite.SpriteName =
            isGate ? "castle_sprite_gate_" + (Id[0] is '1' or '2' ? Id[0] : '3') : CastleNames.GetCastleCitySpriteName(site.territory);
        castleSprite.MakePixelPerfect();
        castleNameBG.Active = !isGate;
        castleClan.SetActive(BaseInfo != null);
        castleState.SetActive(BaseInfo is { status: not 0 });
        IsDestination(false);
        heldSprite.SetActive(BaseInfo is { ownClan: not 0 });
        if (BaseInfo is not { } castle)
            return;

        if (castle.ownClan != 0)
        {
            heldSprite.SpriteName = CastleNames.GetHeldCastleSpriteName(site.territory, castle.ownClan);
            heldSprite.MakePixelPerfect();
        }

        castleLightSprite.SpriteName = CastleNames.GetCastleCityLightSpriteName(site.territory);
        castleNameLabel.Text = CastleNames.GetCastleName(Id);
        castleClan.SpriteName = CastleNames.GetCastleClanSprite(castle.ownClan, small: true);
        if (castle.status != 0)
            castleState.SpriteName = CastleNames.GetCastleStateSprite(castle.status);
    }

    public void IsDestination(bool isLit) => castleLightSprite.SetActive(isLit);

    private void OnClick()
    {
        if (BaseInfo != null)
            Tapped?.Invoke(this);
    }
}
