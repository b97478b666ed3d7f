namespace Game.Tests.WildPlay.Choices;

/// <summary>Remembers what the rows and cells that were touched last stood for. Whatever a question asks about them then names the same.</summary>
internal sealed class TouchedRows
{
    private static readonly Dictionary<(string Action, string Field), Func<ViewObject, int?>> Kinds = new()
    {
        [("GiftBoxService.receiveGift", "giftGid")] = Of<GiftBoxItem>(row => row.itemData?.giftGid),
        [("PirateboatService.buy", "id")] = Of<GamblingShopItem>(row => row.mData.id),
        [("MailService.getMail", "mailId")] = Of<InboxMsgItem>(row => row.Id),
        [("MailService.attachmentReceive", "mailId")] = Of<AttachmentItemView>(row => row.Data.ID),
        [("MailService.claimSpecialRewards", "rewardId")] = Of<InboxSpecialRewardItem>(row => row.itemId),
        [("DonateCardsService.donate", "cardId")] = Of<DonateCardItem>(slot => slot.donateVO?.cardId),
        [("DonateCardsService.claim", "cardId")] = Of<DonateCardItem>(slot => slot.donateVO?.cardId),
        [("DonateCardsService.repair", "cardId")] = Of<DonateCardItem>(slot => slot.donateVO?.cardId),
        [("DonateCardsService.refund", "cardId")] = Of<DonateRepairItem>(row => row.Repair?.cardId),
        [("DonateCardsService.start", "pos")] = Of<DonateCardItem>(PlaceOf),
        [("GuildService.unleashBoss", "bossId")] = Of<GuildBossListItem>(row => row.bossVO?.bossId),
        [("GuildService.collectChest", "id")] = Of<GuildGiftItem>(row => row.ivo.id),
        [("ScratchCardsService.scratch", "target")] = Of<ScratchCardCell>(cell => cell.Index),
        [("CardsBingoService.capture", "pos")] = Of<CardsBingoCellItem>(cell => cell.Index),
        [("GuessCardsService.claim", "target")] = Of<GuessCardsItem>(card => card.GetInParents<GuessCardsModule>()?.allItems.IndexOf(card)),
        [("CastleService.upgrade", "defenseType")] = Of<CastleDefenseItemView>(part => (int)part.type),
        [("UserClassService.upgradeClassTalent", "talentId")] = Of<ClassTalentItem>(row => row.talentInfo?.talentId),
        [("UserClassService.upgradeCombatTalent", "talentId")] = Of<ClassTalentItem>(row => row.talentInfo?.talentId),
        [("UserClassService.upgradeSharedTalent", "talentId")] = Of<ClassTalentItem>(row => row.talentInfo?.talentId),
    };

    private readonly Dictionary<(string Action, string Field), int> touched = [];

    public void Note(ViewObject thing)
    {
        foreach (var (field, read) in Kinds)
        {
            if (read(thing) is { } number)
                touched[field] = number;
        }
    }

    /// <summary>Null for a field that no row stands for.</summary>
    public string? Read(string action, string field) => touched.TryGetValue((action, field), out int number) ? Utils.IntToString(number) : null;

    private static int? PlaceOf(DonateCardItem slot) =>
        slot.GetInParents<DonateCardsModule>() is { } stand ? Array.IndexOf(stand.donateCard, slot) : null;

    private static Func<ViewObject, int?> Of<T>(Func<T, int?> read) where T : Component =>
        thing => thing.GetInParents<T>() is { } row ? read(row) : null;
}
