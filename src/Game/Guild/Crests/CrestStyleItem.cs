namespace Game.Guild.Crests;

/// <summary>A shield shape to choose.</summary>
public partial class CrestStyleItem : CrestItemCommonBase
{
    /// <summary>Whether it has to be paid for.</summary>
    public static bool IsPremium(int id) => IsPremium(StyleOf(id)?.IsPremium);
}
