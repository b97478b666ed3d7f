namespace Game.Quests.SecretAreas;

/// <summary>A spot of the way, with the stretch that leads on to the next.</summary>
public class SecretAreaMapCell : Component
{
    private static readonly Color open = Color.Parse("#D2B080"), barred = Color.Parse("#86705E");

    public ViewObject onward = null!;
    public Sprite trail = null!;

    /// <summary>The lamplight and the footprints of those who have been here.</summary>
    public ViewObject walked = null!;

    public ViewObject steps = null!;

    [SetByCode] public IActionHandler? actionHandler;
    [SetByCode] public int mapIndex;

    /// <param name="next">Where the way leads from here, or null at its end.</param>
    public void LeadTo(Vector3? next)
    {
        onward.Active = next != null;
        if (next is not { } goal)
            return;
        Vector3 way = goal - LocalPosition;
        onward.LocalPosition = way / 2;
        onward.LocalAngles = steps.LocalAngles = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }

    /// <param name="isBarred">Something before it has to be beaten first.</param>
    public void ShowReach(bool isWalked, bool isBarred)
    {
        walked.Active = isWalked;
        trail.Color = isBarred ? barred : open;
    }

    private void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(SecretAreaConstants.AC_MAP_CLICK_CELL, mapIndex);
    }
}
