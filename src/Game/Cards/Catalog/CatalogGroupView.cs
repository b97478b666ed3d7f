namespace Game.Cards.Catalog;

/// <summary>The groups of cards that belong together, each with the cards that the player has had and those that are missing.</summary>
[StartupView(156, ApplicationFacade.MODULE_CATALOG_GROUP)]
public sealed class CatalogGroupView : CatalogPageView
{
    public UICardGroupPage picker = null!;

    protected override string Title => "sidebar.menu.cardgroups";

    protected override EStatusComponentID Count => EStatusComponentID.ESC_CatalogGroup;

    protected override string ClaimButton => ApplicationFacade.CATALOG_GROUP_REWARD;

    protected override bool HasRewards => MergeProxy.groups?.Exists(group => group is { collect: >= 1, reward: < 1 }) == true;

    /// <summary>Shows the groups from the first page on.</summary>
    public void SetContent() => Fill(0, UICardPage.ResetRareType.Reset);

    /// <summary>Shows what has changed; page and filter stay.</summary>
    public void UpdateCurrentPage() => Fill(1, UICardPage.ResetRareType.ResetAsCache);

    public bool IsOwnedHandler(int groupId) => MergeProxy.groups?.Find(group => group.groupId == groupId) is { collect: > 0 };

    protected override void Created()
    {
        picker.IsOwnedHandler = IsOwnedHandler;
        picker.RefreshTopCallBack = RefreshTopSelectValue;
    }

    private void Fill(int page, UICardPage.ResetRareType filters)
    {
        var cards = new Dictionary<int, DeckItemVO>();
        foreach (var card in MergeProxy.AllCardsCatalog)
            cards.TryAdd(card.baseId, card);
        foreach (var entry in MergeProxy.cards ?? [])
        {
            if (cards.TryGetValue(entry.baseId, out var card))
                card.get = entry.collect;
        }

        picker.SetPageContents(MergeProxy.groups?.ConvertAll(group => ToItem(group, cards)) ?? [], page, filters);
        MarkClaimButton();
    }

    private static UICardGroupPageItemVO ToItem(CatalogGroup group, Dictionary<int, DeckItemVO> cards)
    {
        var members = new List<DeckItemVO>();
        foreach (string text in group.groups ?? [])
        {
            if (Utils.NumberOf(text) is { } baseId && cards.TryGetValue(baseId, out var card))
                members.Add(card);
        }

        if (members.Count == 0)
            Log.Error($"The catalog has no card of the group {group.groupId}");
        return new UICardGroupPageItemVO(members)
        {
            GroupId = group.groupId,
            GroupName = Utils.IntToString(group.groupId),
            IsCollect = group.collect,
        };
    }
}
