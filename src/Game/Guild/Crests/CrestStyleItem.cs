namespace Game.Guild.Crests;

/// <summary>A shield shape to choose.</summary>
public sealed class CrestStyleItem : CrestItemCommonBase
{
    /// <summary>Whether it has to be paid for.</summary>
    public static bool IsPremium(int id) => IsPremium(StyleOf(id)?.IsPremium);

    public void SetContent(GDS_CrestStyle vo)
    {
        SetContent(vo.CrestStyleID, vo.IsPremium);
        LoadSmallPicture(Style);
    }
}
