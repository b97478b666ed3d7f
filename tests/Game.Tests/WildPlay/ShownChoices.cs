using System.Globalization;
using System.Text.RegularExpressions;

namespace Game.Tests.WildPlay;

/// <summary>Reads from the screens what the player sees as chosen, in the words of the request that names it.</summary>
internal static partial class ShownChoices
{
    /// <summary>For a field that means the same in every request.</summary>
    public const string AnyAction = "";

    private const int SquadSize = 4;

    private static readonly string[] forests = ["forestOne", "forestTwo", "forestThree", "forestFour"];

    /// <summary>By action and field: gets what was sent, and gives what the screen shows. Where the order means nothing, it is the sent one.</summary>
    public static readonly Dictionary<(string Action, string Field), Func<string, string>> Readings = new()
    {
        [("CardService.enhanceCard", "enhanced")] = _ => CardIn(Screen<EnhanceView>().BaseCard),
        [("CardService.enhanceCard", "enhancer")] = sent => AllIn(Screen<EnhanceView>().SacrificesList, sent),
        [("CardService.autoEvolve", "enhancer")] = sent => AllIn(Screen<EnhanceView>().SacrificesList, sent),
        [("CardService.evolve", "father")] = _ => CardIn(Screen<CardEvolveView>().BaseCard),
        [("CardService.evolve", "mother")] = _ => CardIn(Screen<CardEvolveView>().SacrificeCard!),
        [("CardService.sellCards", "cards")] = sent => AllIn(Screen<SellCardView>().storage, sent),
        [("CardService.speedUpCard", "tarCardGid")] = _ => CardIn(Screen<CardEmbedView>().cardStorage),
        [("CardService.fuseCards", "gids")] = Fusions,
        [("CardService.fuseCards", "star")] = _ => Write(Screen<MagicBoatMergeView>().starRow.stars.Count(star => star.Object.Active)),
        [("CardDecompositionService.sacrifice", "tarCardGid")] = _ => CardIn(Screen<CardDecomposeView>().cardStorage),
        [("CardDecompositionService.extraction", "tarCardGid")] = _ => CardIn(Screen<CardDecomposeView>().cardStorage),
        [("FoilService.foil", "target")] = _ => CardIn(Screen<CardFoilView>().BaseCard),
        [("FoilService.foil", "commonCount")] = _ => PointsOn(Screen<CardFoilView>().foilProgress, Screen<CardFoilView>().hero!.commonProgress),
        [("FoilService.foil", "rareCount")] = _ => PointsOn(Screen<CardFoilView>().foilProgressRare, Screen<CardFoilView>().hero!.rareProgress),
        [("GachaService.doGacha", "targetId")] = _ =>
            Target(Screen<GachaPanelView>().Rows.Single(row => row.data == Summons.LastGachaItem).targetGachaObj),
        [("GachaService.doVipSummon", "targetId")] = _ => Target(Screen<VIPSummon>().targetGachaObj),
        [("ItemService.fuseStone", "count")] = _ => Screen<CardEmbedView>().labelFuseNum.Text,
        [("EquipmentService.upPartyEquip", "gid")] = sent => AllIn(Screen<EquipmentFitView>().fitTable, sent),
        [("EquipmentService.upgradeEquip", "gid")] = sent => AllIn(Screen<EquipmentUpgradeView>().fitTable, sent),
        [("EquipmentService.upgradeEquip", "deltaCommonProgress")] = _ => UsedOf(Screen<EquipmentUpgradeView>().commonProgress, Pieces.RawMaterialA),
        [("EquipmentService.upgradeEquip", "deltaRareProgress")] = _ => UsedOf(Screen<EquipmentUpgradeView>().rareProgress, Pieces.RawMaterialB),
        [("EquipmentService.resolveEquip", "gid")] = sent => AllIn(Screen<EquipmentResolveView>().SacrificesTable, sent),
        [("UserClassService.switchToClass", "classId")] = _ => ClassNamed(Screen<ClassView>().classNameLabel.Text),
        [("UserService.allocatePoints", "AP")] = _ => PointsIn(row: 0),
        [("UserService.allocatePoints", "BP")] = _ => PointsIn(row: 1),
        [("CardService.setDeck", "deck")] = sent => Party(sent, GidOrNone),
        [("ForestCollectService.editParty", "deck")] = sent => Party(sent, GidOrNone),
        [("GradeArenaService.editParty", "party")] = sent => Party(sent, GidOrNone),
        [("RandomArenaService.editParty", "deck")] = sent => Party(sent, GidOrNone),
        [("GVGService.deployBuildingParty", "deckInfoStr")] = sent => Party(sent, WheelWarPartyModifyVO.ParseDeck),
        [("PvpFightingService.saveParty", "party")] = sent => Party(sent, WheelWarPartyModifyVO.ParseDeck),
        [("DuelService.toFight", "deckInfoStr")] = sent => Party(sent, static card => card?.gid ?? 0),
        [("DuelService.challenge", "deckInfoStr")] = sent => Party(sent, static card => card?.gid ?? 0),
        [("DuelService.challenge", "rival")] = _ => Write(Screen<PlayerBattleChallengeView>().opponent.playerInfo!.uid),
        [("DuelService.challenge", "gems")] = _ => Screen<PlayerBattleChallengeView>().coinPicker.lab_Content!.Text,
        [("DuelService.challenge", "gold")] = _ => Screen<PlayerBattleChallengeView>().goldPicker.lab_Content!.Text,
        [("ArenaService.editRoundParty", "party")] = SquadOnShow,
        [(AnyAction, "deckId")] = PartyBeforeBattle,
        [("CardsBingoService.capture", "gid")] = _ => Write(Screen<CardsBingoCaptureView>().chosen.mData!.gid),
        [("ForestCollectService.setCollectInfo", "forestType")] = _ => ForestNamed(Screen<MagicForestEntranceView>().m_detailPanel.m_labTitle.Text),
        [("CityEventService.startSweeping", "plan")] = _ =>
            Write(Screen<CityEventSweepView>().sweepItemList.Single(row => row.selectedFrame.Active).id),
        [("SlotMachineService.getLottery", "cost")] = _ => Screen<SlotMachineView>().totalBetNumber.lab_Content!.Text,
        [("DonateService.doDonate", "gold")] = _ => Donated.Single(row => row.itemVO.IsGold).inputCount.Text,
        [("DonateService.doDonate", "items")] = _ => string.Join(',', Donated.Where(row => !row.itemVO.IsGold && row.inputCount.Text != "0")
            .Select(row => $"{Write(row.itemVO.extra!.subtype)}:{row.inputCount.Text}")),
        [("MigrationService.apply", "saveList")] = sent => AllIn(Screen<MultiCardSelectView>().storage, sent),
        [("MailService.sendMail", "name")] = _ => Screen<ComposeMailView>().SendTo,
        [("MailService.sendMail", "title")] = _ => Screen<ComposeMailView>().Subject,
    };

    private static GachaProxy Summons => ProxyManager.GetProxy<GachaProxy>()!;

    private static PlayersEquipmentsVO Pieces => EquipmentProxy.Instance.PlayersEquipments;

    private static List<GvGDonateItem> Donated => Screen<GvGDonateView>().itemTable.Object.GetAll<GvGDonateItem>();

    /// <summary>The view of this class that is shown, or that has just made way for the question or the battle.</summary>
    private static T Screen<T>() where T : Component =>
        World.Root.GetAll<T>().FirstOrDefault() ?? World.Root.GetAll<T>(hiddenToo: true).First();

    private static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static int[] Numbers(string text) => [.. Number().Matches(text).Select(match => int.Parse(match.Value, CultureInfo.InvariantCulture))];

    private static int GidOrNone(DeckItemVO? card) => card?.gid ?? DeckProxy.NoCard;

    /// <summary>The card that the table's first slot draws.</summary>
    private static string CardIn(StorageTable table) =>
        Write(table.GetSlot(0) is StorageItem_Card { Card: { Object.Active: true, mData: { } card } } ? card.gid : DeckProxy.NoCard);

    private static int[] CardsIn(StorageItemParent row) =>
        [.. row.Object.GetAll<StorageItem_Card>().Where(slot => slot.Card is { Object.Active: true }).Select(slot => slot.Card!.mData!.gid)];

    /// <summary>The boat's price tells how many rows are fused. Those in sight are among them when they are full.</summary>
    private static string Fusions(string sent)
    {
        MagicBoatMergeView boat = Screen<MagicBoatMergeView>();
        int[][] fusions = [.. Numbers(sent).Chunk(MagicBoatMergeView.mergeNeedCount)];
        int[][] inSight = [.. boat.rows.Where(row => row.Object.Shown).Select(CardsIn).Where(row => row.Length == MagicBoatMergeView.mergeNeedCount)];
        int price = MagicBoatProxy.Instance.GetMergePriceAndTime(boat.starRow.stars.Count(star => star.Object.Active)).Gold;
        bool fits = boat.priceLabel.Text == Write(price * fusions.Length) && Array.TrueForAll(inSight, row => Array.Exists(fusions, row.SequenceEqual));
        return fits ? sent : $"{boat.priceLabel.Text} gold for {string.Join(" and ", inSight.Select(row => string.Join(',', row)))}";
    }

    private static string Target(TargetBlock? block) =>
        block is { Object.Active: true, targetCard: { Object.Active: true, mData: { } card } } ? Write(card.id) : "";

    /// <summary>What the count beside a bar has lost.</summary>
    private static string UsedOf(ProgressItem bar, int owned) => Write(owned - Numbers(bar.itemCountLabel.Text)[0]);

    private static string AllIn(StorageTable table, string sent)
    {
        List<int> gids = table.GetDeckItemGidList();
        return gids.Order().SequenceEqual(Numbers(sent).Order()) ? sent : string.Join(',', gids);
    }

    /// <summary>The party screen shows all squads. The editor shows one, and the places of the others are taken as sent.</summary>
    private static string Party(string sent, Func<DeckItemVO?, int> write)
    {
        int[] places = Numbers(sent);
        int[] shown = [.. places];
        if (World.Root.GetAll<NewDeckEditPanelView>() is [var editor, ..])
        {
            int first = places.Length == SquadSize ? 0 : SquadSize * editor.storage.GetIndex();
            editor.storage.slotList.ConvertAll(slot => write(slot.data as DeckItemVO)).CopyTo(shown, first);
        }
        else if (World.Root.GetAll<DeckManagerPanelView>() is [var screen, ..])
        {
            shown = [.. screen.deckTable.GetSlots().Select(slot => write(slot.data))];
        }

        return shown.SequenceEqual(places) ? sent : string.Join(',', shown);
    }

    /// <summary>The wheel war's editor shows one squad of one of its six groups.</summary>
    private static string SquadOnShow(string sent)
    {
        IEnumerable<DeckItemVO?> squad = Screen<NewDeckEditPanelView>().storage.slotList.Select(slot => slot.data as DeckItemVO);
        string shown = string.Join(',', squad.Select(WheelWarPartyModifyVO.ParseDeck));
        return $",{sent.Replace('[', ',').Replace(']', ',')}".Contains($",{shown},", StringComparison.Ordinal) ? sent : shown;
    }

    private static string PartyBeforeBattle(string sent) => Write(Screen<VersusAnimView>().slots[1].selfVO!.deckId);

    /// <summary>The points that a foil bar promises beyond those that the card has.</summary>
    private static string PointsOn(FoilBar bar, int own) => Write(Numbers(Mark().Replace(bar.progressLabel.Text, ""))[0] - own);

    private static string PointsIn(int row)
    {
        PointDispatchRowPush shown = Screen<PointDispatchView>().PointDispatchRows.GetAll<PointDispatchRowPush>(hiddenToo: true)[row];
        return Write(Numbers(shown.AdjustedPointsLabel.Text)[0] - Numbers(shown.InitialPointsLabel.Text)[0]);
    }

    private static string ClassNamed(string name) => Write(Enumerable.Range(1, 4).Single(id => ClassesMediator.GetClassName(id) == name));

    private static string ForestNamed(string name) =>
        forests[Enumerable.Range(0, forests.Length).First(i => DataStr.getString("enchanted_forest.title.0" + Write(i + 1)) == name)];

    [GeneratedRegex(@"-?\d+")]
    private static partial Regex Number();

    [GeneratedRegex(@"\[[0-9A-F-]+\]")]
    private static partial Regex Mark();
}
