namespace Game.Quests.SecretAreas;

/// <summary>What stands on the path: a guard, a treasure, the exit or the player's token.</summary>
public sealed class SecretAreaMapObject : Component
{
    /// <summary>Each row stands nearer than the one behind it, by this part of its distance.</summary>
    private const float DepthOfRows = 1 / 200f;

    private const float GiantSize = 1.3f;

    /// <summary>A guard, or the player's leader.</summary>
    public Card card = null!;

    /// <summary>The stone that holds the card.</summary>
    public ViewObject stele = null!;

    /// <summary>What a treasure holds.</summary>
    public ItemIcon misc = null!;

    /// <summary>The exit.</summary>
    public ViewObject sprite = null!;

    /// <summary>Where it takes taps. The token leaves them to what stands behind it.</summary>
    public ViewObject reach = null!;

    public ViewObject dangerLight = null!;
    public ViewObject giantMark = null!;
    public ViewObject treasure = null!;

    [SetByCode] public IActionHandler? actionHandler;
    [SetByCode] public int mapIndex;

    public SecretAreaMapObjectType type { get; private set; }

    public SecretAreaMapObjectVO? data { get; private set; }

    public void SetContent(SecretAreaMapObjectVO thing)
    {
        (data, mapIndex) = (thing, thing.pos);
        ShowAs(thing.type);
        if (type == SecretAreaMapObjectType.Treasure)
            misc.ShowItem(thing.imgID);
        else if (type != SecretAreaMapObjectType.Export)
            card.setSmallCardId(thing.imgID, isCardId: false, isFoil: false);
    }

    public void SetPlayerIcon()
    {
        ShowAs(SecretAreaMapObjectType.Player);
        if (PlayerInfoProxy.GetPlayerInfo()?.leaderCard is { } leader)
            card.setSmallCardId(leader.imgID, isCardId: false, leader.IsFoil);
    }

    public void StandOn(Vector3 spot) => LocalPosition = PlaceOn(spot);

    public static Vector3 PlaceOn(Vector3 spot) => spot with { Z = spot.Y * DepthOfRows };

    // A picture that has not come is asked for again.
    protected override void Enabled()
    {
        if (data != null)
            SetContent(data);
    }

    private void ShowAs(SecretAreaMapObjectType kind)
    {
        type = kind;
        bool isGiant = kind == SecretAreaMapObjectType.GiantGuard, isGuard = isGiant || kind == SecretAreaMapObjectType.Guard;
        bool isCreature = isGuard || kind == SecretAreaMapObjectType.Player;
        card.SetActive(isCreature);
        stele.Active = isCreature;
        misc.Clear();
        sprite.Active = kind == SecretAreaMapObjectType.Export;
        reach.Active = kind != SecretAreaMapObjectType.Player;
        dangerLight.Active = isGuard;
        giantMark.Active = isGiant;
        treasure.Active = kind == SecretAreaMapObjectType.Treasure;
        LocalScale = new Vector3(isGiant ? GiantSize : 1);
    }

    /// <summary>Whoever taps a figure means the spot on which it stands.</summary>
    private void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(SecretAreaConstants.AC_MAP_CLICK_CELL, mapIndex);
    }
}
