namespace Game.Vip.Summaries;

/// <summary>Shows what a large summon has brought, or any other list of cards.</summary>
[StartupMediator(7, ApplicationFacade.MODULE_GACHA_SUMMARY)]
public sealed class GachaSummaryMediator(GachaSummary view) : ModuleMediator(NAME, view)
{
    public const string NAME = "GachaSummaryMediator";

    /// <summary>The type of a notification that names its cards as a text: "2_17:3,2_24:1".</summary>
    public const string DRAW_CARD = "DrawCard";

    /// <summary>A downloaded background in place of the usual one.</summary>
    private string? BG;

    private string? showMoudleName;

    public override string GetModuleName() => showMoudleName ?? ApplicationFacade.MODULE_GACHA_SUMMARY;

    public override void OnModuleSwitchedIn()
    {
        if (string.IsNullOrEmpty(BG))
            MainContainer.SetBackground("Bg/bg_deck");
        else
            MainContainer.SetOTABackground(BG);
    }

    [Hears(ApplicationFacade.MODULE_GACHA_SUMMARY)]
    private void ShowSummon(GachaResultVO result)
    {
        Open(result.showMoudleName, background: null);
        view.SetViewContent(result);
        if (result.drop is { cardList.Count: > 0 } or { equipList.Count: > 0 })
            SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, result.drop);
    }

    [Hears(ApplicationFacade.MODULE_GACHA_SUMMARY_ONLYSHOW)]
    private void ShowCards(GachaResultVO result)
    {
        Open(result.showMoudleName, result.gachaBG);
        view.SetViewContent(result);
    }

    [Hears(ApplicationFacade.VIP_RETRY_MULTI_REPLACE)]
    private void Replace(GachaResultVO result) => view.replaceCard(result);

    [Hears(ApplicationFacade.MODULE_POP_STACK_MULTI_GACHA)]
    private void Leave()
    {
        ProxyManager.GetProxy<GachaProxy>()?.Leave(SummonStage.Batch);
        // Whoever sends this may be another screen, which wants to be left.
        PopTop();
    }

    private void Open(string? moduleName, string? background)
    {
        if (isPeek)
            Pop(bShowNext: false);
        (showMoudleName, BG) = (moduleName, background);
        Push();
    }

    [Hears(ApplicationFacade.MODULE_GACHA_SUMMARY)]
    private void ShowDrawnCards(string rewards, string? type)
    {
        if (type != DRAW_CARD)
            return;
        List<DeckItemVO> cards =
        [
            .. RewardEntries.Of(rewards)
                .Where(reward => reward is { card: not null, count: > 0 })
                .SelectMany(reward => Enumerable.Repeat(GDSProxy.Instance.GetMaxLevelCard(reward.card!.id)!, reward.count)),
        ];
        Open(moduleName: null, background: null);
        view.SetCards(cards);
        SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, cards.ToArray());
    }
}
