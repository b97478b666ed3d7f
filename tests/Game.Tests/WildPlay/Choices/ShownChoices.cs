using System.Globalization;
using System.Text.RegularExpressions;

namespace Game.Tests.WildPlay.Choices;

/// <summary>Reads from the screens what the player sees as chosen, in the words of the request that names it.</summary>
internal static partial class ShownChoices
{
    /// <summary>For a field that means the same in every request.</summary>
    public const string AnyAction = "";

    /// <summary>
    /// By action and field: gets what was sent, and gives what the screen shows. Where the order means nothing, it is the sent one.
    /// </summary>
    public static readonly Dictionary<(string Action, string Field), Func<string, string>> Readings = new()
    {
        // The workshops and what else takes cards
        [("CardService.enhanceCard", "enhanced")] = _ => CardIn(Screen<EnhanceView>().BaseCard),
        [("CardService.enhanceCard", "enhancer")] = sent => AllIn(Screen<EnhanceView>().SacrificesList, sent),
        [("CardService.autoEvolve", "evolved")] = sent => Fits(CardIn(Screen<EnhanceView>().BaseCard) == Write(Numbers(sent)[0]), sent),
        [("CardService.autoEvolve", "enhancer")] = sent => AllIn(Screen<EnhanceView>().SacrificesList, sent),
        [("CardService.evolve", "father")] = _ => CardIn(Screen<CardEvolveView>().BaseCard),
        [("CardService.evolve", "mother")] = _ => CardIn(Screen<CardEvolveView>().SacrificeCard!),
        [("CardService.sellCards", "cards")] = sent => AllIn(Screen<SellCardView>().storage, sent),
        [("CardService.speedUpCard", "tarCardGid")] = _ => CardIn(Screen<CardEmbedView>().cardStorage),
        [("CardService.fuseCards", "gids")] = Fusions,
        [("CardService.fuseCards", "star")] = _ => Write(Screen<MagicBoatMergeView>().starRow.stars.Count(star => star.Object.Active)),
        [("CardService.toogleCardLockState", "gid")] = CardInProfile,
        [("CardDecompositionService.sacrifice", "tarCardGid")] = _ => CardIn(Screen<CardDecomposeView>().cardStorage),
        [("CardDecompositionService.extraction", "tarCardGid")] = _ => CardIn(Screen<CardDecomposeView>().cardStorage),
        [("FoilService.foil", "target")] = _ => CardIn(Screen<CardFoilView>().BaseCard),
        [("FoilService.foil", "commonCount")] = _ => PointsOn(Screen<CardFoilView>().foilProgress, Screen<CardFoilView>().hero!.commonProgress),
        [("FoilService.foil", "rareCount")] = _ => PointsOn(Screen<CardFoilView>().foilProgressRare, Screen<CardFoilView>().hero!.rareProgress),
        [("FoilService.foil", "doubleItemCount")] = _ => DoublesIn(Screen<CardFoilView>()),
        [("ItemService.fuseStone", "id")] = _ => StoneInTheLight(Screen<CardEmbedView>()),
        [("ItemService.fuseStone", "count")] = _ => Screen<CardEmbedView>().labelFuseNum.Text,
        [("CardsBingoService.capture", "gid")] = _ => Write(Screen<CardsBingoCaptureView>().chosen.mData!.gid),
        [("MigrationService.apply", "saveList")] = sent => AllIn(Screen<MultiCardSelectView>().storage, sent),

        // Kinds of card
        [("GachaService.doGacha", "targetId")] = _ =>
            Target(Screen<GachaPanelView>().Rows.Single(row => row.data == Summons.LastGachaItem).targetGachaObj),
        [("GachaService.doVipSummon", "targetId")] = _ => Target(Screen<VIPSummon>().targetGachaObj),
        [("PrayService.sendPrayerCard", "cardId")] = CardInFrame,
        [("DonateCardsService.start", "cardId")] = CardInFrame,
        [("AvatarService.setAvatarCard", "id")] = sent => Fits(Screen<PhotosView>().labelName.Text == Names.OfCard(sent), sent),
        [("AuctionService.bid", "id")] = LotOnShow,

        // Equipment
        [("EquipmentService.upPartyEquip", "gid")] = sent => AllIn(Screen<EquipmentFitView>().fitTable, sent),
        [("EquipmentService.strengthenEquip", "gid")] = sent => AllIn(Screen<EquipmentFitView>().fitTable, sent),
        [("EquipmentService.decomposeEquip", "gid")] = sent => AllIn(Screen<EquipmentFitView>().fitTable, sent),
        [("EquipmentService.upgradeEquip", "gid")] = sent => AllIn(Screen<EquipmentUpgradeView>().fitTable, sent),
        [("EquipmentService.upgradeEquip", "deltaCommonProgress")] = _ => UsedOf(Screen<EquipmentUpgradeView>().commonProgress, Pieces.RawMaterialA),
        [("EquipmentService.upgradeEquip", "deltaRareProgress")] = _ => UsedOf(Screen<EquipmentUpgradeView>().rareProgress, Pieces.RawMaterialB),
        [("EquipmentService.resolveEquip", "gid")] = sent => AllIn(Screen<EquipmentResolveView>().SacrificesTable, sent),

        // Parties
        [("CardService.setDeck", "deck")] = sent => Party(sent, GidOrNone),
        [("ForestCollectService.editParty", "deck")] = sent => Party(sent, GidOrNone),
        [("GradeArenaService.editParty", "party")] = sent => Party(sent, GidOrNone),
        [("RandomArenaService.editParty", "deck")] = sent => Party(sent, GidOrNone),
        [("GVGService.deployBuildingParty", "deckInfoStr")] = sent => Party(sent, WheelWarPartyModifyVO.ParseDeck),
        [("PvpFightingService.saveParty", "party")] = sent => Party(sent, WheelWarPartyModifyVO.ParseDeck),
        [("DuelService.toFight", "deckInfoStr")] = sent => Party(sent, static card => card?.gid ?? 0),
        [("DuelService.challenge", "deckInfoStr")] = sent => Party(sent, static card => card?.gid ?? 0),
        [("ArenaService.editRoundParty", "party")] = SquadOnShow,
        [(AnyAction, "deckId")] = PartyBeforeBattle,

        // Stakes, amounts and stacks
        [("DuelService.challenge", "rival")] = _ => Write(Screen<PlayerBattleChallengeView>().opponent.playerInfo!.uid),
        [("DuelService.challenge", "gems")] = _ => Count(Screen<PlayerBattleChallengeView>().coinPicker),
        [("DuelService.challenge", "gold")] = _ => Count(Screen<PlayerBattleChallengeView>().goldPicker),
        [("DuelService.betting", "matchId")] = _ => MatchOnShow(Screen<PlayerBattleBetView>()),
        [("DuelService.betting", "rivalId")] = _ => Favourite(Screen<PlayerBattleBetView>()),
        [("DuelService.betting", "batGemCount")] = _ => Count(Screen<PlayerBattleBetView>().coinPicker),
        [("DuelService.betting", "batGoldCount")] = _ => Count(Screen<PlayerBattleBetView>().goldPicker),
        [("AuctionService.bid", "gems")] = _ => Count(Screen<AuctionBidView>().amount),
        [("SlotMachineService.getLottery", "cost")] = _ => Count(Screen<SlotMachineView>().totalBetNumber),
        [("DonateService.doDonate", "donateId")] = UpgradeOnShow,
        [("DonateService.doDonate", "gold")] = _ => Donated.Single(row => row.itemVO.IsGold).inputCount.Text,
        [("DonateService.doDonate", "items")] = _ => string.Join(',', Donated.Where(row => !row.itemVO.IsGold && row.inputCount.Text != "0")
            .Select(row => $"{Write(row.itemVO.extra!.subtype)}:{row.inputCount.Text}")),
        [("PackService.collectCardtoDeck", "content")] = sent => StackBesidePages(sent, Screen<InventoryGlobalView>().NumberAdjustment),
        [("PackService.sellCardtoDeck", "content")] = sent => World.Root.GetAll<TotalListView>() is [var review, ..]
            ? StacksIn(review, sent)
            : StackBesidePages(sent, Screen<InventoryGlobalView>().sellBox.numberAdjust),
        [("GameService.vipBuyVip", "itemId")] = _ => Write(Screen<VIPPackContainer>().Packs.Single(pack => pack.Highlight.Active).ID),
        [("MiniGameService.batchrewards", "saveList")] = _ => KeptOf(Screen<MiniGameTenDraw>()),

        // Letters and replays
        [("MailService.sendMail", "name")] = _ => Screen<ComposeMailView>().SendTo,
        [("MailService.sendMail", "title")] = _ => Screen<ComposeMailView>().Subject,
        [("MailService.sendMail", "body")] = _ => Screen<ComposeMailView>().Body,
        [("MailService.delMail", "mailIds")] = sent => Ticked<InboxMsgItem>(sent, row => row.mChecker, row => row.Id, letter => letter.mailId),
        [("MailService.delNotice", "noticeIds")] = sent => Ticked<InboxMsgItem>(sent, row => row.mChecker, row => row.Id, letter => letter.mailId),
        [("MailService.block", "uids")] = sent =>
            Ticked<InboxMsgItem>(sent, row => row.mChecker, row => row.data?.OtherUid() ?? 0, letter => letter.OtherUid()),
        [("MailService.unblock", "uids")] = sent => Ticked<BlackListItem>(
            sent, row => row.mChecker, row => row.data.uid, letter => letter.OtherUid()),
        [("ReplayService.save", "index")] = _ => MarkedReplay(),
        [("ReplayService.delete", "index")] = _ => MarkedReplay(),
        [("ReplayService.load", "index")] = _ => MarkedReplay(),

        // Classes, places, times and the like
        [("UserClassService.switchToClass", "classId")] = _ => ClassNamed(Screen<ClassView>().classNameLabel.Text),
        [("UserClassService.setCurrentClass", "classId")] = _ => ClassInTheLight(Screen<SwitchClassView>()),
        [("UserClassService.upgradeClassTalent", "classId")] = _ => ClassNamed(Screen<ClassView>().classNameLabel.Text),
        [("UserClassService.upgradeCombatTalent", "classId")] = _ => ClassNamed(Screen<ClassView>().classNameLabel.Text),
        [("UserService.allocatePoints", "AP")] = _ => PointsIn(row: 0),
        [("UserService.allocatePoints", "BP")] = _ => PointsIn(row: 1),
        [("FlagService.setFlag", "id")] = _ => Write(Screen<FlagView>().preview.flagId),
        [("GuildService.setFlag", "id")] = _ => Write(Screen<FlagView>().preview.flagId),
        [("ForestCollectService.setCollectInfo", "forestType")] = _ => ForestNamed(Screen<MagicForestEntranceView>().m_detailPanel.m_labTitle.Text),
        [("CityEventService.startSweeping", "plan")] = _ =>
            Write(Screen<CityEventSweepView>().sweepItemList.Single(row => row.selectedFrame.Active).id),
        [("GuildBaseService.playerIntoBuild", "slotType")] = PostsOnShow,
        [("GVGService.attendGVG", "timeID")] = TickedTime,
        [("SnowFightService.attack", "weapons")] = Weapons,
        [("SnowFightService.attack", "buy")] = Weapons,
    };

    /// <summary>The view of this class that is shown, or that has just made way for the question or the battle.</summary>
    private static T Screen<T>() where T : Component =>
        World.Root.GetAll<T>().FirstOrDefault() ?? World.Root.GetAll<T>(hiddenToo: true).First();

    private static string Write(int number) => Utils.IntToString(number);

    private static int[] Numbers(string text) => [.. Number().Matches(text).Select(match => int.Parse(match.Value, CultureInfo.InvariantCulture))];

    private static string Count(NumberAdjustmentController picker) => picker.lab_Content!.Text;

    /// <summary>For what the screen names in other words.</summary>
    private static string Fits(bool fits, string sent) => fits ? sent : "something else";

    private static string SameAs(IReadOnlyCollection<int> shown, string sent) =>
        shown.Order().SequenceEqual(Numbers(sent).Order()) ? sent : string.Join(',', shown);

    [GeneratedRegex(@"-?\d+")]
    private static partial Regex Number();

    [GeneratedRegex(@"\[[0-9A-F-]+\]")]
    private static partial Regex Mark();
}
