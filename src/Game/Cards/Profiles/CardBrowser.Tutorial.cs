namespace Game.Cards.Profiles;

// What the tutorial lights up.
public partial class CardBrowser
{
    public ViewObject detailtopleft = null!;
    public ViewObject detailbottomright = null!;
    public ViewObject combotopleft = null!;
    public ViewObject combobottomright = null!;
    public ViewObject skilltopleft = null!;
    public ViewObject skillbottomright = null!;
    public ViewObject combodetailtopleft = null!;
    public ViewObject combodetailbottomright = null!;

    /// <summary>The left edge, the upper edge, the width and the height of a region of the screen, in whole pixels.</summary>
    public Vector4 FTEDetailRegion(string region)
    {
        var (topLeft, bottomRight) = region switch
        {
            "fte_hole_combo" => (combotopleft, combobottomright),
            "fte_hole_skill" => (skilltopleft, skillbottomright),
            "fte_hole_combo_detail" => (combodetailtopleft, combodetailbottomright),
            _ => (detailtopleft, detailbottomright),
        };
        if (MainContainer.instance?.rootCamera.OrNone() is not { } camera)
            return Vector4.Zero;
        Vector2 from = camera.ToScreen(topLeft.Position), to = camera.ToScreen(bottomRight.Position);
        return new Vector4(MathF.Truncate(from.X), MathF.Truncate(from.Y), MathF.Truncate(to.X - from.X), MathF.Truncate(from.Y - to.Y));
    }

    /// <summary>The object that a lesson names; none for names of other screens.</summary>
    public ViewObject? pingFTEObjext(string name) => name == FirstCombo ? comboList[0].Object.Parent : null;
}
