namespace Game.Vip;

/// <summary>Summons: what was summoned last, and how it is shown.</summary>
[StartupModel(5)]
public partial class GachaProxy() : Proxy(NAME)
{
    public const string NAME = "GachaProxy";

    /// <summary>The cards of the coming result are shown together on a board.</summary>
    public bool isMultiShow;

    /// <summary>The last summon brought a single card.</summary>
    public bool isSingleGacha;

    /// <summary>The id of that card.</summary>
    public int lastGachaId;

    /// <summary>A VIP may exchange that card for another one ...</summary>
    public bool gachaCanRetry;

    /// <summary>... so many times.</summary>
    public int gachaRetryCount;

    /// <summary>The offer that was summoned last.</summary>
    public GachaItemVO? LastGachaItem { get; set; }
}
