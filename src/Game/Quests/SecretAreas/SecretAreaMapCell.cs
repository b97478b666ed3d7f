namespace Game.Quests.SecretAreas;

/// <summary>A spot of the way, with the stretch that leads to it.</summary>
public sealed class SecretAreaMapCell : Component
{
    public ViewObject approach = null!;

    /// <summary>The stretch and the edge below it. Both lie flat or upright in pictures of their own, for turned ones are slow to draw.</summary>
    public Sprite trail = null!;
    public Sprite bed = null!;

    /// <summary>The footprints of those who have been here.</summary>
    public ViewObject steps = null!;

    [SetByCode] public IActionHandler? actionHandler;
    [SetByCode] public int mapIndex;

    private string direction = "h";

    /// <param name="previous">Where the way comes from, or null at its beginning.</param>
    public void LeadFrom(Vector3? previous)
    {
        approach.Active = previous != null;
        if (previous is not { } start)
            return;
        var way = LocalPosition - start;
        approach.LocalPosition = -way / 2;
        steps.LocalAngles = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        direction = way.X == 0 ? "v" : "h";
        Show(bed, "secret_bed_" + direction);
    }

    /// <param name="isBarred">Something before it has to be beaten first.</param>
    public void ShowReach(bool isWalked, bool isBarred)
    {
        steps.Active = isWalked;
        Show(trail, $"secret_way_{(isBarred ? "barred" : isWalked ? "walked" : "open")}_{direction}");
    }

    private static void Show(Sprite sprite, string picture)
    {
        sprite.SpriteName = picture;
        sprite.MakePixelPerfect();
    }

    private void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(SecretAreaConstants.AC_MAP_CLICK_CELL, mapIndex);
    }
}
