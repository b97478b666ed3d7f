namespace Game.Guild.Crests;

/// <summary>An emblem to choose.</summary>
public partial class CrestEmblemItem : CrestItemCommonBase
{
    /// <summary>Whether it has to be paid for.</summary>
    public static bool IsPremium(int id) => IsPremium(EmblemOf(id)?.IsPremium);
}
