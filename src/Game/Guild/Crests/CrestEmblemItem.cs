namespace Game.Guild.Crests;

/// <summary>An emblem to choose.</summary>
public sealed class CrestEmblemItem : CrestItemCommonBase
{
    /// <summary>Whether it has to be paid for.</summary>
    public static bool IsPremium(int id) => IsPremium(EmblemOf(id)?.IsPremium);

    public void SetContent(GDS_CrestEmblem vo)
    {
        SetContent(vo.CrestEmblemID, vo.IsPremium);
        LoadSmallPicture(Emblem);
    }
}
