namespace Game.Quests;

/// <summary>The bosses that wait for the player.</summary>
[StartupModel(7)]
public partial class BossProxy() : Proxy(NAME)
{
    public const string NAME = "BossProxy";

    /// <summary>The last list received; none before the first.</summary>
    public BossListVO? bossListVO;
}
