namespace LocalServer.Battle.Replays;

public static class ReplayActions
{
    private const int LongestName = 40;
    private const int LongestResourceName = 200;

    [Action("ReplayService.getReplays")]
    public static void GetAll(Request request, JsonObject reply)
    {
        var player = request.Player;
        reply["replays"] = Wire.List(player.Section<ReplayShelf>().Replays.Select(slot => Describe(player, slot.Key, slot.Value)));
        reply["maxCount"] = ReplayShelf.Slots;
    }

    /// <summary>Copies the player's last battle into a slot, over whatever was there.</summary>
    [Action("ReplayService.save")]
    public static void Save(Request request, JsonObject reply)
    {
        var player = request.Player;
        int slot = SlotOf(request);
        var last = request.Find<KeptBattle>(KeptBattle.IdOf(player, KeptBattle.Last)) ?? throw new Refusal(BattleError.NoBattleToSave);
        var replay = last.Summary with
        {
            Background = request.TextOr("bg", "", LongestResourceName),
            Music = request.TextOr("music", "", LongestResourceName),
        };
        request.Keep(KeptBattle.IdOf(player, slot), last with { Summary = replay });
        player.Section<ReplayShelf>().Replays[slot] = replay;
        reply["replay"] = Describe(player, slot, replay);
    }

    [Action("ReplayService.load")]
    public static void Load(Request request, JsonObject reply)
    {
        var kept = request.Find<KeptBattle>(KeptBattle.IdOf(request.Player, SlotOf(request))) ?? throw new Refusal(ErrorCode.NotThere);
        if (kept.IsSeries)
            reply["battles"] = kept.Records.DeepClone();
        else
            reply["battle"] = kept.Records[0]!.DeepClone();
        reply["bg"] = kept.Summary.Background;
        reply["music"] = kept.Summary.Music;
    }

    [Action("ReplayService.delete")]
    public static void Delete(Request request, JsonObject reply)
    {
        int slot = SlotOf(request);
        Refusal.Unless(request.Player.Section<ReplayShelf>().Replays.Remove(slot), ErrorCode.NotThere);
        request.Delete<KeptBattle>(KeptBattle.IdOf(request.Player, slot));
    }

    [Action("ReplayService.rename")]
    public static void Rename(Request request, JsonObject reply)
    {
        var replays = request.Player.Section<ReplayShelf>().Replays;
        foreach (var (slot, name) in request.Json<Dictionary<int, string?>>("rename"))
        {
            Refusal.Unless(replays.TryGetValue(slot, out var replay), ErrorCode.NotThere);
            string trimmed = (name ?? "").Trim();
            replays[slot] = replay with { Name = trimmed[..Math.Min(trimmed.Length, LongestName)] };
        }
    }

    /// <summary>The rounds are records of the realm and stay behind.</summary>
    [OnLeaving]
    public static void Forget(Player player)
    {
        var replays = player.Section<ReplayShelf>().Replays;
        foreach (object slot in replays.Keys.Cast<object>().Append(KeptBattle.Last))
            player.Turn.Delete<KeptBattle>(KeptBattle.IdOf(player, slot));
        replays.Clear();
    }

    private static int SlotOf(Request request) => request.Int("index", most: ReplayShelf.Slots - 1);

    private static JsonObject Describe(Player player, int slot, Replay replay) => new()
    {
        ["id"] = KeptBattle.IdOf(player, slot),
        ["index"] = slot,
        ["name"] = replay.Name,
        ["heroImg"] = replay.LeaderImage,
        ["isFoil"] = replay.IsFoil,
        ["deckRank"] = replay.Rank,
        ["totalHP"] = replay.Health,
        ["totalATK"] = replay.Attack,
        ["totalCost"] = replay.Cost,
        ["isWin"] = replay.Won,
    };
}
