using System.Diagnostics;
using System.Globalization;

namespace LocalServer.Tests.Storage;

public sealed class DatabaseTests : IDisposable
{
    private const string VictimsFolder = "VALMOOR_VICTIMS_FOLDER";
    private const string Stored = "stored ";

    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    private string DatabaseFile => Path.Combine(folder, "realm.db");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task KillsDuringAStreamOfGiftsLoseAndDoubleNothing()
    {
        int[] uids;
        await using (var first = new TestServer(folder))
            uids = [first.Game.MakeGuest("one", StartingState.New), first.Game.MakeGuest("two", StartingState.New)];

        // The last stream is long enough for the log to be written into the file.
        foreach (int gifts in new[] { 1, 7, 60, 1500 })
        {
            int confirmed = KillAfter(gifts);

            await using var server = new TestServer(folder);
            int given = server.Game.Do(turn => turn.Record<GiftCount>().Gifts);
            int[] wood = [.. uids.Select(uid => server.Game.Players.Look(uid)!.Section<Purse>()[PlayerValue.Wood])];
            Assert.InRange(given, confirmed, confirmed + 1);
            Assert.Equal([given, given], wood);
        }

        Assert.Empty(Directory.GetFiles(folder, "*damaged*"));
    }

    /// <summary>The process that the test above kills. Started in any other way it has nothing to do.</summary>
    [Fact]
    public async Task Victim()
    {
        if (Environment.GetEnvironmentVariable(VictimsFolder) is not { } shared)
            return;
        await using var server = new TestServer(shared);
        await using var output = new StreamWriter(Console.OpenStandardOutput()) { AutoFlush = true };
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < TimeSpan.FromMinutes(1);)
        {
            int gifts = server.Game.Do(turn =>
            {
                turn.Other(100_001).Give(Goods.Of(PlayerValue.Wood, 1));
                turn.Other(100_002).Give(Goods.Of(PlayerValue.Wood, 1));
                return ++turn.Record<GiftCount>().Gifts;
            });
            output.Write($"\n{Stored}{gifts}\n");
        }
    }

    [Fact]
    public async Task AFullDiskRefusesAndLosesNothing()
    {
        await using (var full = new TestServer(folder))
        {
            var client = full.Client();
            await client.SignIn();
            full.Game.Rows.LimitGrowth(true);

            // The file has some room left in it.
            JsonObject reply;
            int flag = 1;
            while ((bool)(reply = await client.Post("FlagService.setFlag", ("id", $"{flag + 1}")))["success"]!)
                flag++;

            Assert.Equal(ErrorCode.NotStored, (int)reply["code"]!);
            Assert.Equal(flag, (int)(await client.Post("UserService.loadInfo"))["playerInfo"]!["flagId"]!);
            full.Game.Rows.LimitGrowth(false);
            Assert.True((bool)(await client.Post("GameService.getReward"))["success"]!);
        }

        await using var server = new TestServer(folder);
        Assert.Equal(12_000, (int)(await server.Client().SignIn())["playerInfo"]!["gold"]!);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4096)]
    public async Task ADamagedDatabaseIsSetAsideAndThePlayerIsTold(int place)
    {
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        byte[] damaged = File.ReadAllBytes(DatabaseFile);
        damaged.AsSpan(place, 200).Fill(0xAB);
        File.WriteAllBytes(DatabaseFile, damaged);
        File.WriteAllText(DatabaseFile + ".damaged-1", "an earlier one");

        var log = new List<string>();
        await using var server = new TestServer(folder, options => options with { Log = log.Add });
        var client = server.Client();

        Assert.True((bool)(await client.SignIn())["isNew"]!);
        Assert.Equal("realm.db.damaged-2", (string?)(await client.Post("UserService.loadInfo"))["warnings"]![0]!["args"]![0]);
        Assert.Null((await client.Post("UserService.loadInfo"))["warnings"]);
        Assert.Contains(log, line => line.Contains("realm.db.damaged-2"));
        Assert.Equal(damaged, File.ReadAllBytes(DatabaseFile + ".damaged-2"));
        Assert.Equal("an earlier one", File.ReadAllText(DatabaseFile + ".damaged-1"));
    }

    [Fact]
    public async Task OnlyTheOwnerCanReadTheDatabaseAndItsLog()
    {
        await using var server = new TestServer(folder);
        await server.Client().SignIn();

        foreach (string file in Directory.GetFiles(folder, "realm.db*"))
        {
            if (!OperatingSystem.IsWindows())
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        }
    }

    [Fact]
    public async Task TheFilesOfAnEarlierServerAreTakenInOnce()
    {
        WriteOldFiles($$"""{"NextUid":100002,"Logins":{"1":{"Realm":1,"Players":{"1":100001} } },"Devices":{"{{Secret.Hash("device")}}":1} }""");
        await using (var first = new TestServer(folder))
        {
            var client = first.Client();
            Assert.Equal("Ansa", (string?)(await client.SignIn())["playerInfo"]!["name"]);
            await client.Post("GameService.getReward");
        }

        // As if the first start had been cut off before it renamed this one.
        File.Move(Path.Combine(folder, "player-100001.json.imported"), Path.Combine(folder, "player-100001.json"));
        await using var server = new TestServer(folder);

        Assert.Equal(2_777, (int)(await server.Client().SignIn())["playerInfo"]!["gold"]!);
        Assert.Equal(
            ["accounts.json.imported", "player-100001 (copy).json", "player-100001.json.imported", "player-100004.json.damaged"],
            Directory.GetFiles(folder, "*.json*").Select(Path.GetFileName).Order(StringComparer.Ordinal));
    }

    [Theory]
    [InlineData("{")]
    [InlineData("null")]
    public async Task LostAccountsLeadNobodyToSomebodyElsesPlayer(string accounts)
    {
        WriteOldFiles(accounts);
        await using var server = new TestServer(folder);

        Assert.Equal(100_005, (int)(await server.Client("newcomer").SignIn())["uid"]!);
        Assert.True(File.Exists(Path.Combine(folder, "accounts.json.damaged")));
    }

    private void WriteOldFiles(string accounts)
    {
        (string Name, string Content)[] files =
        [
            ("accounts.json", accounts),
            ("player-100001.json", """{"Profile":{"Name":"Ansa","Joined":5},"Purse":{"Amounts":{"Gold":777}}}"""),
            ("player-100001 (copy).json", "{}"),
            ("player-100004.json", """{"Purse":{"Amo"""),
        ];
        foreach (var (name, content) in files)
            File.WriteAllText(Path.Combine(folder, name), content);
    }

    /// <summary>Answers the number of the last gift that the victim said was stored.</summary>
    private int KillAfter(int gifts)
    {
        string[] arguments = [typeof(DatabaseTests).Assembly.Location, "-method", $"{typeof(DatabaseTests).FullName}.{nameof(Victim)}"];
        using var victim = Process.Start(new ProcessStartInfo("dotnet", arguments)
        {
            RedirectStandardOutput = true,
            Environment = { [VictimsFolder] = folder },
        })!;
        int last = 0, heard = 0;
        while (victim.StandardOutput.ReadLine() is { } line)
        {
            if (!line.StartsWith(Stored, StringComparison.Ordinal))
                continue;
            last = int.Parse(line[Stored.Length..], CultureInfo.InvariantCulture);
            if (++heard == gifts)
                victim.Kill();
        }

        victim.WaitForExit();
        Assert.True(heard >= gifts, "The victim ended by itself.");
        return last;
    }

    private sealed class GiftCount
    {
        public int Gifts { get; set; }
    }
}
