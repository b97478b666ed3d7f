using System.Numerics;

namespace Game.Tests.WildPlay.Choices;

// Cards, parties and what cards are worked with.
internal static partial class ShownChoices
{
    private const int SquadSize = 4;

    private static GachaProxy Summons => ProxyManager.GetProxy<GachaProxy>()!;

    private static PlayersEquipmentsVO Pieces => EquipmentProxy.Instance.PlayersEquipments;

    private static int GidOrNone(DeckItemVO? card) => card?.gid ?? DeckProxy.NoCard;

    /// <summary>The card that the table's first slot draws.</summary>
    private static string CardIn(StorageTable table) =>
        Write(table.GetSlot(0) is StorageItem_Card { Card: { Object.Active: true, mData: { } card } } ? card.gid : DeckProxy.NoCard);

    private static string AllIn(StorageTable table, string sent) => SameAs(table.GetDeckItemGidList(), sent);

    private static int[] CardsIn(StorageItemParent row) =>
        [.. row.Object.GetAll<StorageItem_Card>().Where(slot => slot.Card is { Object.Active: true }).Select(slot => slot.Card!.mData!.gid)];

    /// <summary>The boat's price says how many rows are fused. Those in sight are among them when they are full.</summary>
    private static string Fusions(string sent)
    {
        var boat = Screen<MagicBoatMergeView>();
        int[][] fusions = [.. Numbers(sent).Chunk(MagicBoatMergeView.mergeNeedCount)];
        int[][] inSight =
            [.. boat.rows.Where(row => row.Object.Shown).Select(CardsIn).Where(row => row.Length == MagicBoatMergeView.mergeNeedCount)];
        int price = MagicBoatProxy.Instance.GetMergePriceAndTime(boat.starRow.stars.Count(star => star.Object.Active)).Gold;
        bool fits = boat.priceLabel.Text == Write(price * fusions.Length)
            && Array.TrueForAll(inSight, row => Array.Exists(fusions, row.SequenceEqual));
        return fits ? sent : $"{boat.priceLabel.Text} gold for {string.Join(" and ", inSight.Select(row => string.Join(',', row)))}";
    }

    private static string CardInProfile(string sent)
    {
        var profile = Screen<CardBrowser>();
        string? name = DeckProxy.cardMap.GetValueOrDefault(Numbers(sent)[0])?.Name;
        return name == null || profile.lb_name.Text.Contains(name, StringComparison.Ordinal) ? Write(profile.data!.gid) : profile.lb_name.Text;
    }

    private static string Target(TargetBlock? block) =>
        block is { Object.Active: true, targetCard: { Object.Active: true, mData: { } card } } ? Write(card.id) : "";

    /// <summary>The chosen card has a frame, unless the player has turned its page away.</summary>
    private static string CardInFrame(string sent) =>
        World.Root.GetAll<PrayerCard>().Find(cell => cell.go_chooseBox.Active) is { card.mData: { } card } ? Write(card.id) : sent;

    /// <summary>The bid panel draws the card of the lot.</summary>
    private static string LotOnShow(string sent)
    {
        int id = Numbers(sent)[0];
        var lot = Screen<AuctionView>().cardPage.curItemsVo!.Select(item => item.data).FirstOrDefault(card => card?.gid == id);
        return Fits(lot != null && lot.id == Screen<AuctionBidView>().card.mData?.id, sent);
    }

    /// <summary>What the count beside a bar has lost.</summary>
    private static string UsedOf(ProgressItem bar, int owned) => Write(owned - Numbers(bar.itemCountLabel.Text)[0]);

    /// <summary>The points that a foil bar promises beyond those that the card has.</summary>
    private static string PointsOn(FoilBar bar, int own) => Write(Numbers(Mark().Replace(bar.progressLabel.Text, ""))[0] - own);

    /// <summary>The line beside the box says how many will be left.</summary>
    private static string DoublesIn(CardFoilView foil) => foil.checkDoubleItem is { IsChecked: true, Object.Shown: true }
        ? Write(PlayerInfoProxy.GetPlayerInfo()!.GetFoilMark(foil.hero!.clan)!.doubleItemCount - Numbers(foil.doubleItemDesc.Text)[^1])
        : "0";

    private static string StoneInTheLight(CardEmbedView embed)
    {
        var light = embed.fuseHighlight.LocalPosition.AsVector2();
        int place = Array.FindIndex(embed.objFuseItems, item => item.LocalPosition.AsVector2() == light);
        return Write(GDSProxy.Instance.gdsVO!.fuseStone!.Values.OfType<GDS_FuseStone>().ElementAt(place).target_stone);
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
        var squad = Screen<NewDeckEditPanelView>().storage.slotList.Select(slot => slot.data as DeckItemVO);
        string shown = string.Join(',', squad.Select(WheelWarPartyModifyVO.ParseDeck));
        return $",{sent.Replace('[', ',').Replace(']', ',')}".Contains($",{shown},", StringComparison.Ordinal) ? sent : shown;
    }

    private static string PartyBeforeBattle(string sent) => Write(Screen<VersusAnimView>().slots[1].selfVO!.deckId);
}
