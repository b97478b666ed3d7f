namespace Game.GuildWar.Walks;

/// <summary>The start of a walk through a rival's building.</summary>
public sealed class GvGQuestEnterVO : BaseVO
{
    public int buildId;
    public int totalStep;
    public int fullMaterials;
    public int material;

    /// <summary>What a step costs.</summary>
    public int costMaterial;

    /// <summary>The player's feats in this war.</summary>
    public int gotFeat;

    /// <summary>Refills that were used.</summary>
    public int curMaterialsBuyCount;

    public int maxMaterialsBuyCount;
}
