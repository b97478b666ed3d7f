namespace Game.Vip.Summons;

/// <summary>Summons: what was summoned last, and how it is shown.</summary>
[StartupModel(5)]
public partial class GachaProxy() : BaseProxy(NAME)
{
    public const string NAME = "GachaProxy";
    public const string NoFocus = "-1";

    /// <summary>The list scrolls back to its start when it arrives next.</summary>
    public bool resetPosition;

    /// <summary>A result of more than one card or piece is being shown.</summary>
    public bool isMultiSummary;

    /// <summary>Extra rewards that still wait to be shown; null for none.</summary>
    public List<QuestRewardNewVO>? extraRewards;

    /// <summary>The cards of the coming result are shown together on a board.</summary>
    public bool isMultiShow;

    /// <summary>The last summon brought a single card.</summary>
    public bool isSingleGacha;

    /// <summary>The id of that card.</summary>
    public int lastGachaId;

    /// <summary>A VIP may exchange that card for another one.</summary>
    public bool gachaCanRetry;

    /// <summary>How often a VIP may exchange that card.</summary>
    public int gachaRetryCount;

    /// <summary>The offer that was summoned last.</summary>
    public GachaItemVO? LastGachaItem { get; set; }

    /// <summary>The offers as they arrived last.</summary>
    public GachaListVO? gachaList { get; private set; }

    public void AddExtraRewards(IReadOnlyCollection<QuestRewardNewVO>? rewards)
    {
        if (rewards is { Count: > 0 })
            extraRewards = [.. extraRewards ?? [], .. rewards];
    }
}
