using LocalServer.GuildWar.Classes;

namespace LocalServer.Inventory.Equipment;

public static class EquipmentActions
{
    private const int StarsPerRareMaterial = 3;

    [Action("EquipmentService.getEquips")]
    public static void GetEquips(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.Equipment);
        GiveFirstSet(request);
        Describe(request.Player, reply);
    }

    [Action("EquipmentService.upPartyEquip")]
    public static void SaveFitting(Request request, JsonObject reply)
    {
        Fit(request);
        Describe(request.Player, reply);
    }

    [Action("EquipmentService.upgradeEquip")]
    public static void Upgrade(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Equipment);
        var piece = player.Section<Armoury>()[request.Int("gid")];
        int commonLeft = piece.DataIn(player.World).CommonMaterialFor(piece.Level) - piece.CommonProgress;
        int rareLeft = piece.DataIn(player.World).RareMaterialFor(piece.Level) - piece.RareProgress;
        int common = request.Int("deltaCommonProgress");
        int rare = request.Int("deltaRareProgress");
        Refusal.Unless(common > 0 || rare > 0, ErrorCode.Malformed);
        Refusal.Unless(common <= commonLeft && rare <= rareLeft, EquipmentError.TooMuchMaterial);

        player.Pay(Goods.Item(Outfit.CommonMaterial, common), Goods.Item(Outfit.RareMaterial, rare));
        piece.CommonProgress += common;
        piece.RareProgress += rare;
        if (common == commonLeft && rare == rareLeft)
        {
            (piece.Level, piece.CommonProgress, piece.RareProgress) = (piece.Level + 1, 0, 0);
            player.Did(Deed.EquipmentUpgraded);
        }

        reply["equ"] = piece.ToJson(player.World);
        reply["commonMaterial"] = player.Section<Backpack>()[Outfit.CommonMaterial];
        reply["rareMaterial"] = player.Section<Backpack>()[Outfit.RareMaterial];
    }

    [Action("EquipmentService.resolveEquip")]
    public static void Resolve(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Equipment);
        var armoury = player.Section<Armoury>();
        int[] gids = request.Ints("gid");
        Refusal.Unless(gids.Length > 0, ErrorCode.Malformed);
        foreach (int gid in gids)
        {
            var piece = armoury[gid];
            Refusal.Unless(!piece.IsFitted, EquipmentError.StillWorn);
            armoury.Pieces.Remove(piece);
            var data = piece.DataIn(player.World);
            int rare =
                player.Random.Next(1, data.Stars / StarsPerRareMaterial + 1) + Enumerable.Range(1, piece.Level - 1).Sum(data.RareMaterialFor) / 2;
            player.Give(Goods.Item(Outfit.CommonMaterial, data.MaterialFrom(piece.Level)), Goods.Item(Outfit.RareMaterial, rare));
        }

        player.Did(Deed.EquipmentResolved, gids.Length);
        Describe(player, reply);
    }

    /// <summary>What is sacrificed is the pieces' levels: they stay fitted and begin again.</summary>
    [Action("EquipmentService.strengthenEquip")]
    public static void Sacrifice(Request request, JsonObject reply)
    {
        Fit(request);
        var player = request.Player;
        var worn = Outfit.Worn(player);
        var torches = Outfit.TorchesOf(player);
        Refusal.Unless(worn.Count == Enum.GetValues<EquipmentPart>().Length, EquipmentError.SetIncomplete);
        Refusal.Unless(torches.Lit < Torches.Most, EquipmentError.AllTorchesLit);

        List<EquipmentBonus> bonuses = [.. worn.Select(piece => piece.DataIn(player.World).BonusAt(piece.Level))];
        int burnt = worn.Sum(piece => Enumerable.Range(1, piece.Level - 1).Sum(piece.DataIn(player.World).CommonMaterialFor) + piece.CommonProgress);
        player.Section<Armoury>().Torches[PlayerClasses.Of(player)] = new Torches(
            torches.Lit + 1,
            torches.Suppress + Torches.Kept(bonuses.Sum(bonus => bonus.Suppress)),
            torches.Resist + Torches.Kept(bonuses.Sum(bonus => bonus.Resist)),
            torches.Refund + burnt / 2);
        worn.ForEach(piece => (piece.Level, piece.CommonProgress, piece.RareProgress) = (1, 0, 0));
        player.Did(Deed.SacrificeMade);
    }

    [Action("EquipmentService.decomposeEquip")]
    public static void CleanUp(Request request, JsonObject reply)
    {
        Fit(request);
        var player = request.Player;
        var torches = Outfit.TorchesOf(player);
        Refusal.Unless(torches.Lit > 0, EquipmentError.NoTorchLit);
        player.Section<Armoury>().Torches.Remove(PlayerClasses.Of(player));
        player.Give(Goods.Item(Outfit.CommonMaterial, torches.Refund));
        reply["RawMaterialA"] = player.Section<Backpack>()[Outfit.CommonMaterial];
    }

    /// <summary>The client saves its fitting only with these requests, so each of them stores it.</summary>
    private static void Fit(Request request)
    {
        request.Player.Require(Feature.Equipment);
        Outfit.Fit(request.Player, request.Ints("gid"));
    }

    private static void GiveFirstSet(Request request)
    {
        var player = request.Player;
        int playerClass = PlayerClasses.Of(player);
        var outfitted = player.Section<Armoury>().Outfitted;
        if (outfitted.Contains(playerClass))
            return;

        outfitted.Add(playerClass);
        var plainest = player.World.AllEquipment.Where(piece => piece.Class == playerClass).GroupBy(piece => piece.Set)
            .MinBy(set => set.First().Stars)!;
        player.Give([.. plainest.Select(piece => Goods.Equipment(piece.Id))]);
        request.Hint("eq.first_set");
    }

    private static void Describe(Player player, JsonObject reply)
    {
        var torches = Outfit.TorchesOf(player);
        reply["equips"] = Wire.List(player.Section<Armoury>().Pieces.Select(piece => piece.ToJson(player.World)));
        reply["RawMaterialA"] = player.Section<Backpack>()[Outfit.CommonMaterial];
        reply["RawMaterialB"] = player.Section<Backpack>()[Outfit.RareMaterial];
        reply["PlayerClass"] = PlayerClasses.Of(player);
        reply["classAttr"] = new JsonObject
        {
            ["torch"] = torches.Lit,
            ["suppress"] = torches.Suppress,
            ["resist"] = torches.Resist,
            ["RawMaterialA"] = torches.Refund,
        };
    }
}
