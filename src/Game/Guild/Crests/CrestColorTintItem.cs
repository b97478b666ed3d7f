namespace Game.Guild.Crests;

/// <summary>A colour to choose.</summary>
public sealed class CrestColorTintItem : CrestItemCommonBase
{
    /// <summary>Whether it has to be paid for.</summary>
    public static bool IsPremium(int id) => IsPremium(GDSProxy.Instance.gdsVO?.CrestColor?.Find(row => row.CrestColorID == id)?.IsPremium);

    public void SetContent(GDS_CrestColor vo)
    {
        SetContent(vo.CrestColorID, vo.IsPremium);
        FgTex.Color = GetColorByID(vo.CrestColorID);
    }
}
