namespace Game.Inventory.Gallery;

/// <summary>Fills the widgets of the gallery from the game's data.</summary>
public sealed class RewardGallery : Component
{
    public List<ItemIcon> icons = [];
    public List<PriceTag> prices = [];
    public RewardStrip? named;
    public CommonReward? chosen;
    public CommonReward? levelled;
    public List<RewardTierRow> tiers = [];
    public List<ItemObj> things = [];
    public CommonSimpleItem? simple;
    public ProgressItem? progress;
    public List<GuildCrest> crests = [];
    public RewardTips? tips;

    protected override void FirstFrame()
    {
        var mixed = RewardEntries.Of($"{CardOf(3)},{CardOf(6)},{CardOf(8)},{CardOf(9)},1_2:3,1_10080:120,3_4:250000,3_6:50");
        foreach (var (icon, entry) in icons.Zip(mixed.Skip(3)))
            icon.Show(entry);
        foreach ((var tag, string cost) in prices.Zip(["gems:120", "gold:4500", "fp:200", "feat:35", "item:10037:5"]))
            tag.Show(cost);
        named?.SetRewards(mixed);
        chosen?.SetContent(mixed[4]);
        chosen?.Highlight(true);
        levelled?.SetContent(new EquipmentData { id = ResourcePathConfig.ITEM_ID_MIN_EQUIPMENT, level = 3 });

        foreach ((var row, (int first, int last, int skipped)) in tiers.Zip([(1, 1, 1), (2, 100, 4), (101, 500, 6)]))
            row.SetContent(RewardTierRow.RangeOfRanks(first, last), mixed.Skip(skipped), isOwn: first == 2);
        tiers.FirstOrDefault()?.Object.Parent!.Get<Table>()!.Reposition();

        foreach (var (thing, entry) in things.Zip(mixed.Skip(4)))
            thing.SetContent(entry.extra!);
        simple?.SetContent(GDS_TYPE.T_CARD, mixed[1].card!.id, 2);
        ShowProgress();
        foreach ((int i, var crest) in crests.Index())
            crest.SetContent(i + 1, i + 9, i + 1, i + 1);
        tips?.SetContent([GDSProxy.Instance.gds_GetCard(mixed[1].card!.id)!], [mixed[4].extra!, mixed[5].extra!]);
    }

    private static string CardOf(int stars) => "2_" + GDSProxy.Instance.gdsVO!.card!.First(card => card.Value.Star == stars).Key;

    private void ShowProgress()
    {
        if (progress == null)
            return;
        progress.SetItemIcon(UseItemConfirmationVO.equipmentCommonMaterialId);
        progress.InitContent(reached: 12, target: 40, owned: 20);
        progress.sliProgress.Value = 0.6f;
    }
}
