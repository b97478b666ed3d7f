namespace Game.Vip.Summons;

/// <summary>Summons: what was summoned last, and how it is shown. Only the methods here change that.</summary>
[StartupModel(5)]
public sealed partial class GachaProxy() : Proxy(NAME)
{
    public const string NAME = "GachaProxy";
    public const string NoFocus = "-1";

    private BoardStage board;

    /// <summary>The list scrolls back to its start when it arrives next.</summary>
    public bool resetPosition { get; private set; }

    /// <summary>Extra rewards that still wait to be shown; null for none.</summary>
    public List<QuestRewardNewVO>? extraRewards { get; private set; }

    /// <summary>The id of the card that the last single summon brought.</summary>
    public int lastGachaId { get; private set; }

    /// <summary>A VIP may exchange a card of the last summon for another one.</summary>
    public bool gachaCanRetry { get; private set; }

    /// <summary>How often a VIP may do so.</summary>
    public int gachaRetryCount { get; private set; }

    /// <summary>The offer that was summoned last.</summary>
    public GachaItemVO? LastGachaItem { get; private set; }

    /// <summary>The offers as they arrived last.</summary>
    public GachaListVO? gachaList { get; private set; }

    public SummonStage Stage { get; private set; }

    public bool isSingleGacha => Stage == SummonStage.Single;

    public bool isMultiSummary => Stage == SummonStage.Batch;

    /// <summary>The cards of the coming result are shown together on a board.</summary>
    public bool isMultiShow
    {
        get => board == BoardStage.Wanted;
        set => board = value ? BoardStage.Wanted : BoardStage.None;
    }

    /// <summary>Asks for the offers to show them from the start, or from the one in focus.</summary>
    public void OpenOffers(string? focusGachaId)
    {
        resetPosition = true;
        GetGacha(focusGachaId);
    }

    public void KeepPosition() => resetPosition = false;

    /// <param name="targetId">The marked card; empty for none.</param>
    public void Summon(GachaItemVO offer, string targetId)
    {
        Leave(SummonStage.Batch);
        isMultiShow = offer.cost is [{ costType: SummonCost.SummonStone }, ..];
        LastGachaItem = offer;
        if (offer.isBoxGacha)
            DoBoxGacha(offer.gachaId);
        else
            DoGacha(offer.gachaId, targetId);
    }

    /// <summary>A single card while there is a batch is the retry of one of its cards, and the batch stays.</summary>
    public void Take(GachaResultVO result)
    {
        extraRewards = result.rewardItems ?? extraRewards;
        AddExtraRewards(result.comprewardItems);
        if (result.IsBatch)
            Stage = SummonStage.Batch;
        if (isMultiSummary)
            return;
        Stage = SummonStage.Single;
        lastGachaId = result.drop?.cardList?.FirstOrDefault()?.id ?? lastGachaId;
    }

    /// <summary>The player has closed what showed this. Left set, it would offer a retry in the next summary of any other mode.</summary>
    public void Leave(SummonStage stage)
    {
        if (Stage == stage)
            Stage = SummonStage.None;
    }

    public void AddExtraRewards(IReadOnlyCollection<QuestRewardNewVO>? rewards)
    {
        if (rewards is { Count: > 0 })
            extraRewards = [.. extraRewards ?? [], .. rewards];
    }

    /// <summary>They count as shown from now on.</summary>
    public List<QuestRewardNewVO> TakeExtraRewards()
    {
        var rewards = extraRewards ?? [];
        extraRewards = null;
        return rewards;
    }

    public void CoverBoard()
    {
        if (board == BoardStage.Wanted)
            board = BoardStage.Covered;
    }

    public void UncoverBoard()
    {
        if (board == BoardStage.Covered)
            board = BoardStage.Wanted;
    }

    /// <summary>Another reveal takes the place of a covered one.</summary>
    public void ForgetCoveredBoard()
    {
        if (board == BoardStage.Covered)
            board = BoardStage.None;
    }
}
