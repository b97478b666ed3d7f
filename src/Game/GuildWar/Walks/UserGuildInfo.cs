namespace Game.GuildWar.Walks;

/// <summary>The player's counters after a step.</summary>
public sealed class UserGuildInfo
{
    public int gvgMaterials;

    /// <summary>Steps walked in this building; negative leaves the progress as it is.</summary>
    public int gvgStepInfo;

    /// <summary>Feats in this war.</summary>
    public int gvgGotFeat;
}
