using static Game.Inventory.Equipment.EquipmentPart;
using static Game.Inventory.Equipment.EquipmentSortKey;

namespace Game.Tests.Inventory.Equipment;

public sealed class PlayersEquipmentsVOTests
{
    [Theory]
    [InlineData(false, new[] { ESK_Boot }, new[] { 3, 4, 2, 1, 5 })]
    [InlineData(true, new[] { ESK_Boot }, new[] { 3, 1, 5, 2, 4 })]
    [InlineData(false, new[] { ESK_Star }, new[] { 2, 1, 3, 4, 5 })]
    [InlineData(false, new[] { ESK_Class, ESK_Star }, new[] { 1, 3, 4, 5, 2 })]
    [InlineData(false, new EquipmentSortKey[0], new[] { 1, 2, 3, 4, 5 })]
    public void SortsByTheFirstKeyThatTellsPiecesApart(bool ascending, EquipmentSortKey[] keys, int[] expected)
    {
        var owned = Owned(
            Piece(5, EP_Helmet, star: 1),
            Piece(4, EP_Accessory, star: 1),
            Piece(3, EP_Boot, star: 1),
            Piece(2, EP_Weapon, star: 9, playerClass: 2),
            Piece(1, EP_Helmet, star: 1));

        owned.Sort(ascending, keys);

        Assert.Equal(expected, owned.equips!.Select(piece => piece.gid));
    }

    [Fact]
    public void FittingReplacesWhatTheSamePartWore()
    {
        EquipmentData old = Piece(1, EP_Helmet, fitted: true), boot = Piece(2, EP_Boot, fitted: true), helmet = Piece(3, EP_Helmet);
        helmet.slot = 4;
        var owned = Owned(old, boot, helmet);

        owned.SetFittedEquipment(3, true, bNeedSort: true);
        Assert.Equal([false, true, true], owned.equips!.Select(piece => piece.IsFitted(1)));
        Assert.Equal(5, helmet.slot);

        owned.SetFittedEquipments([1]);
        Assert.Equal([true, false, false], owned.equips!.Select(piece => piece.IsFitted(1)));
    }

    [Fact]
    public void ResolvingNotesTheMaterialGainedAndForgetsThePiecesThatAreGone()
    {
        var owned = Owned(Piece(1, EP_Helmet, fitted: true), Piece(2, EP_Boot));
        owned.RawMaterialA = 10;
        owned.RawMaterialB = 3;

        var reply = Owned(Piece(2, EP_Boot));
        reply.RawMaterialA = 25;
        reply.RawMaterialB = 3;
        owned.ResolveEquipment(reply);

        Assert.Equal((15, 0, 25, 3), (owned.ResolveGotMaterialA, owned.ResolveGotMaterialB, owned.RawMaterialA, owned.RawMaterialB));
        Assert.False(owned.IsEquipmentFitted(18001));
    }

    [Theory]
    [InlineData(EquipmentFilterKey.EFK_Fitted, 0, RelationalOperation.RO_Equal, new[] { 1 })]
    [InlineData(EquipmentFilterKey.EFK_Fitted, 0, default(RelationalOperation), new[] { 2, 3 })]
    [InlineData(EquipmentFilterKey.EFK_Class, 2, RelationalOperation.RO_Equal | RelationalOperation.RO_Bigger, new[] { 2, 3 })]
    [InlineData(EquipmentFilterKey.EFK_Class, 2, RelationalOperation.RO_Less, new[] { 1 })]
    public void FiltersByClassAndFit(EquipmentFilterKey key, int target, RelationalOperation relation, int[] expected)
    {
        EquipmentData[] pieces = [Piece(1, EP_Boot, fitted: true), Piece(2, EP_Boot, playerClass: 2), Piece(3, EP_Boot, playerClass: 3)];
        var factor = new EquipmentFilterStruct { Key = key, CompareTarget = target, Relation = relation };

        Assert.Equal(expected, PlayersEquipmentsVO.Filter(pieces, factor).Select(piece => piece.gid));
    }

    private static PlayersEquipmentsVO Owned(params EquipmentData[] pieces)
    {
        var owned = new PlayersEquipmentsVO { PlayerClass = 1, equips = [.. pieces] };
        owned.fixData();
        return owned;
    }

    private static EquipmentData Piece(int gid, EquipmentPart part, int star = 1, int playerClass = 1, bool fitted = false) => new()
    {
        gid = gid,
        part = part,
        star = star,
        equipClass = playerClass,
        subtype = 18000 + gid,
        slot = fitted ? 1 : 0,
    };
}
