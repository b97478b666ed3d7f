using LocalServer.World;

namespace LocalServer.Home;

/// <summary>What runs on the home screen at which hours, for players from a level on.</summary>
internal sealed record HomeCalendar(string What, long Every, long Shift, long Lasts, int Level, int Subtype)
{
    private const long Hour = 3600;

    private static readonly Lazy<HomeCalendar[]> Entries = new(() => [.. DataRow.Read(DataFiles.PathOf("Home", "homeCalendar.table")).Select(Read)]);

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        HomeCalendar[] open = [.. Entries.Value.Where(entry => entry.Level <= player.Section<Progress>().Level)];
        home["eventInfo"] = Wire.List(open.Where(entry => entry.What == "icon" && entry.Left(player.Now) > 0).Select(entry => new JsonObject
        {
            ["eventType"] = entry.Subtype, ["countDown"] = entry.Left(player.Now), ["subtype"] = 1,
        }).Concat(Adverts.Icons(player)));
        foreach (var entry in open)
            entry.Add(player.Now, home);
    }

    /// <summary>The seconds that it still runs; 0 when it doesn't.</summary>
    private long Left(long now) => Math.Max(Lasts - Since(now), 0);

    private long UntilNext(long now) => Every - Since(now);

    private long Since(long now) => ((now - Shift) % Every + Every) % Every;

    private void Add(long now, JsonObject home)
    {
        switch (What)
        {
            case "festival" when Left(now) > 0:
                home["festival_info"] = new JsonObject { ["id"] = Subtype, ["type"] = Subtype, ["left_sec"] = Left(now) };
                break;
            case "miniGame" when Left(now) > 0:
                home["miniGame"] = new JsonObject { ["id"] = Subtype, ["countdown"] = Left(now) };
                break;
            case "auction":
                home["auctionCountdown"] = Left(now);
                break;
            case "slotMachine":
                home["slotMachineCountDown"] = Left(now);
                home["slotMachineStartTime"] = Left(now) > 0 ? 0 : UntilNext(now);
                break;
            case "gachaStorm":
                home["gachaStormEndCountdown"] = Left(now);
                home["gachaStormStartCountdown"] = Left(now) > 0 ? 0 : UntilNext(now);
                break;
            case "guildWar":
                home["gvgEndCountDown"] = Left(now);
                home["gvgBeginCountDown"] = UntilNext(now);
                home["sec2GvgBattle"] = UntilNext(now);
                break;
        }
    }

    private static HomeCalendar Read(DataRow row) => new(
        row["what"], row.Number("every") * Hour, row.Number("shift") * Hour, row.Number("lasts") * Hour, row.Number("level"), row.Number("subtype"));
}
