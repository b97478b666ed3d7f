using System.Diagnostics;
using System.Globalization;
using LocalServer.Storage;
using Microsoft.Data.Sqlite;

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

        Assert.Empty(Directory.GetFiles(folder, "realm.db.*-*"));
    }

    /// <summary>The process that the test above kills.</summary>
    [Fact(Explicit = true)]
    public async Task Victim()
    {
        await using var server = new TestServer(Environment.GetEnvironmentVariable(VictimsFolder));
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

    /// <summary>An open log takes everything in all the same. Windows lets nobody delete it.</summary>
    [Fact]
    public async Task AKillLosesNothingThoughTheLogWasDeleted()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        string killed = Directory.CreateDirectory(Path.Combine(folder, "killed")).FullName;
        await using (var running = new TestServer(folder))
        {
            var player = running.Client();
            await player.SignIn();
            File.Delete(DatabaseFile + "-wal");
            await player.Post("FlagService.setFlag", ("id", 2));
            foreach (string file in Directory.GetFiles(folder, "realm.db*"))
                File.Copy(file, Path.Combine(killed, Path.GetFileName(file)));
        }

        await using var server = new TestServer(killed);
        var client = server.Client();
        Assert.Null((await client.Post("GameService.getTime"))["warnings"]);
        Assert.Equal(2, (int)(await client.SignIn())["playerInfo"]!["flagId"]!);
    }

    /// <summary>A few seconds later, for nobody is told of a file that is deleted or replaced.</summary>
    [Theory]
    [InlineData("-wal", false)]
    [InlineData("", false)]
    [InlineData("", true)]
    public async Task AKillLosesNothingThoughAFileIsGoneAndNobodyPlaysOn(string file, bool isReplaced)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        string killed = Directory.CreateDirectory(Path.Combine(folder, "killed")).FullName, kept = Path.Combine(folder, "kept");
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        File.Copy(DatabaseFile, kept);
        await using (var running = new TestServer(folder))
        {
            await ChooseFlag(running);
            string saved = DatabaseFile + (file.Length > 0 ? "" : ".copy");
            var before = File.GetLastWriteTimeUtc(saved);
            File.Delete(DatabaseFile + file);
            if (isReplaced)
                File.Move(kept, DatabaseFile);
            Assert.True(SpinWait.SpinUntil(() => File.GetLastWriteTimeUtc(saved) > before, TimeSpan.FromMinutes(1)));
            foreach (string left in Directory.GetFiles(folder, "realm.db*"))
                File.Copy(left, Path.Combine(killed, Path.GetFileName(left)));
        }

        if (isReplaced)
        {
            Assert.Equal(1, await Flag());
            File.Move(Path.Combine(killed, "realm.db.earlier-1"), Path.Combine(killed, "realm.db"), overwrite: true);
        }

        Assert.Equal(2, await Flag());

        async Task<int> Flag()
        {
            await using var server = new TestServer(killed);
            return (int)(await server.Client().SignIn())["playerInfo"]!["flagId"]!;
        }
    }

    /// <summary>An earlier file takes the place of the deleted one, and for some seconds nothing is refused.</summary>
    [Fact]
    public async Task AKillLosesNothingThoughSomebodyPlaysOnAfterTheGameWasSaved()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        string kept = Path.Combine(folder, "kept"), copy = DatabaseFile + ".copy";
        string next = Directory.CreateDirectory(Path.Combine(folder, "next")).FullName;
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        File.Copy(DatabaseFile, kept);
        await using (var running = new TestServer(folder))
        {
            var player = running.Client();
            await player.SignIn();
            var before = File.GetLastWriteTimeUtc(copy);
            File.Delete(DatabaseFile);
            WaitForCopy();
            File.Move(kept, DatabaseFile);
            Assert.SkipUnless((bool)(await player.Post("FlagService.setFlag", ("id", 3)))["success"]!, "The machine is too busy.");
            WaitForCopy();
            File.Copy(copy, Path.Combine(next, "realm.db"));

            void WaitForCopy()
            {
                Assert.True(SpinWait.SpinUntil(() => File.GetLastWriteTimeUtc(copy) > before, TimeSpan.FromMinutes(1)));
                before = File.GetLastWriteTimeUtc(copy);
            }
        }

        await using var server = new TestServer(next);
        Assert.Equal(3, (int)(await server.Client().SignIn())["playerInfo"]!["flagId"]!);
    }

    /// <summary>Even though the disk refuses the first copy.</summary>
    [Fact]
    public async Task AKillLosesNothingThoughTheWholeFolderIsGone()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        string data = Path.Combine(folder, "data"), copy = Path.Combine(data, "realm.db.copy");
        using var refused = new ManualResetEventSlim();
        await using (var running = new TestServer(data, options => options with { Log = Hear }))
        {
            await ChooseFlag(running);
            Directory.Move(data, Path.Combine(folder, "gone"));
            File.WriteAllText(data, "");
            Assert.True(refused.Wait(TimeSpan.FromMinutes(1), TestContext.Current.CancellationToken));
            File.Delete(data);
            Assert.True(SpinWait.SpinUntil(() => File.Exists(copy), TimeSpan.FromMinutes(1)));
            File.Copy(copy, DatabaseFile + ".copy");
        }

        await using var server = new TestServer(folder);
        Assert.Equal(2, (int)(await server.Client().SignIn())["playerInfo"]!["flagId"]!);

        void Hear(string warning)
        {
            if (warning.Contains("could not be copied", StringComparison.Ordinal))
                refused.Set();
        }
    }

    /// <summary>
    /// As on a full disk. The copy may be all that is left of the game, and the file that was put in its place mustn't be copied over it.
    /// </summary>
    [Fact]
    public async Task AReplacedGameThatCannotBeWrittenAtTheEndKeepsItsCopy()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        string kept = Path.Combine(folder, "kept"), copy = DatabaseFile + ".copy", obstacle = DatabaseFile + ".earlier-1.draft";
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        File.Copy(DatabaseFile, kept);
        await using (var running = new TestServer(folder))
        {
            await ChooseFlag(running);
            var before = File.GetLastWriteTimeUtc(copy);
            File.Move(kept, DatabaseFile, overwrite: true);
            Assert.True(SpinWait.SpinUntil(() => File.GetLastWriteTimeUtc(copy) > before, TimeSpan.FromMinutes(1)));
            Directory.CreateDirectory(obstacle);
        }

        Directory.Delete(obstacle);
        await using (new TestServer(folder))
        {
        }

        File.Move(DatabaseFile + ".earlier-1", DatabaseFile, overwrite: true);
        await using var server = new TestServer(folder);
        Assert.Equal(2, (int)(await server.Client().SignIn())["playerInfo"]!["flagId"]!);
    }

    /// <summary>As a database viewer or a backup does. Nothing can be written into the file meanwhile.</summary>
    [Fact]
    public async Task AProgramThatReadsTheGameKeepsNobodyFromPlaying()
    {
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        using (var reader = LocalServer.Storage.DatabaseFile.ConnectToExisting(DatabaseFile))
        {
            using var reading = reader.BeginTransaction(deferred: true);
            LocalServer.Storage.DatabaseFile.Execute(reader, "SELECT 1 FROM rows", reading);
            await using var read = new TestServer(folder);
            var player = read.Client();
            await player.SignIn();
            Assert.True((bool)(await player.Post("FlagService.setFlag", ("id", 2)))["success"]!);
        }

        await using var server = new TestServer(folder);
        Assert.Equal(2, (int)(await server.Client().SignIn())["playerInfo"]!["flagId"]!);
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
            while ((bool)(reply = await client.Post("FlagService.setFlag", ("id", flag + 1)))["success"]!)
                flag++;

            Assert.Equal(ErrorCode.NotStored, (int)reply["code"]!);
            Assert.Equal(flag, (int)(await client.Post("UserService.loadInfo"))["playerInfo"]!["flagId"]!);
            full.Game.Rows.LimitGrowth(false);
            Assert.True((bool)(await client.Post("GameService.getReward"))["success"]!);
        }

        await using var server = new TestServer(folder);
        Assert.Equal(12_000, (int)(await server.Client().SignIn())["playerInfo"]!["gold"]!);
    }

    /// <summary>
    /// A running transaction stands in for the full disk, on which play goes on for as long as there is a little room. A damaged row is found
    /// once the copy is whole.
    /// </summary>
    [Theory]
    [InlineData("BEGIN")]
    [InlineData("INSERT INTO rows VALUES ('', '', 'damaged')")]
    public void ACopyThatFailsTakesNoRoom(string fault)
    {
        using var connection = LocalServer.Storage.DatabaseFile.Connect(DatabaseFile);
        LocalServer.Storage.DatabaseFile.Execute(connection, LocalServer.Storage.DatabaseFile.Table);
        using var count = new TransactionCount(connection, DatabaseFile);
        LocalServer.Storage.DatabaseFile.Execute(connection, fault);
        new SpareCopy(DatabaseFile, count, _ => { }).Renew(connection);

        Assert.Empty(Directory.GetFiles(folder, "realm.db.copy*"));
    }

    [Fact]
    public void AGameThatCannotBeWrittenAnewTakesNoRoom()
    {
        using (var database = Database.Open(folder, _ => { }))
            Assert.Throws<SqliteException>(() => database.Save(Enumerable.Range(0, 2).Select(number => number == 0
                ? new Row("", "first", "{}"u8.ToArray())
                : throw new SqliteException("database or disk is full", 13))));

        Assert.Empty(Directory.GetFiles(folder, "*.draft"));
    }

    /// <summary>
    /// Nobody can read either without the log, which makes the one whole and ruins the other. Taken for another's, half a merge would refuse all play
    /// until the next start.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFullDiskLeavesHalfAMergeThatIsOursOrHalfACopyThatIsNot(bool isCopy)
    {
        const int page = 4096;
        string whole = Path.Combine(folder, "whole");
        using var connection = LocalServer.Storage.DatabaseFile.Connect(DatabaseFile);
        LocalServer.Storage.DatabaseFile.Execute(connection, "PRAGMA journal_mode = WAL");
        LocalServer.Storage.DatabaseFile.Execute(connection, LocalServer.Storage.DatabaseFile.Table);
        using var count = new TransactionCount(connection, DatabaseFile);
        using (var transaction = connection.BeginTransaction())
        {
            LocalServer.Storage.DatabaseFile.Execute(connection, $"INSERT INTO rows VALUES ('', '', '{new string('1', 9 * page)}')", transaction);
            count.Add(transaction);
            transaction.Commit();
        }

        count.Confirm();
        using (var refused = new SqliteConnection($"Data Source={DatabaseFile};Mode=ReadOnly;Pooling=False"))
        {
            refused.Open();
            Assert.Throws<SqliteException>(() => count.TryMerge(refused));
        }

        File.Copy(DatabaseFile, whole);
        File.Copy(DatabaseFile + "-wal", whole + "-wal");
        // Closing it merges the log.
        using (var merged = LocalServer.Storage.DatabaseFile.ConnectToExisting(whole))
            LocalServer.Storage.DatabaseFile.Execute(merged, isCopy ? "PRAGMA application_id = 1" : "PRAGMA application_id");
        using (var file = new FileStream(DatabaseFile, FileMode.Open, FileAccess.Write, FileShare.ReadWrite))
            file.Write(File.ReadAllBytes(whole).AsSpan(0, page));

        Assert.Equal(isCopy ? Whose.Anothers : Whose.Ours, count.Look());
        if (isCopy)
            return;
        Assert.True(count.TryMerge(connection));
        connection.Dispose();
        Assert.Equal(File.ReadAllBytes(whole), File.ReadAllBytes(DatabaseFile));
    }

    /// <summary>An unmounted disk, or a folder that somebody deletes. Windows lets nobody do that to open files.</summary>
    [Theory]
    [InlineData(true, 4)]
    [InlineData(false, 2)]
    public async Task AFolderThatVanishesRefusesAndLosesNothing(bool comesBack, int flag)
    {
        string data = Path.Combine(folder, "data"), away = Path.Combine(folder, "away");
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        await using (var vanishing = new TestServer(data))
        {
            var player = vanishing.Client();
            await player.SignIn();
            Assert.Equal(0, await SetFlag(player, 2));
            Directory.Move(data, away);
            Assert.Equal(ErrorCode.NotStored, await SetFlag(player, 3));
            if (comesBack)
            {
                Directory.Move(away, data);
                Assert.Equal(0, await SetFlag(player, 4));
            }
        }

        await using var server = new TestServer(data);
        var client = server.Client();
        Assert.Null((await client.Post("GameService.getTime"))["warnings"]);
        Assert.Equal(flag, (int)(await client.SignIn())["playerInfo"]!["flagId"]!);

        static Task<int> SetFlag(TestClient client, int id) => client.Code("FlagService.setFlag", ("id", id));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1_000_000)]
    public async Task AnotherGameThatIsPutInPlaceOfTheRunningOneTakesNothingIn(int transactions)
    {
        string data = Path.Combine(folder, "data"), other = Path.Combine(folder, "other");
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        await using (var first = new TestServer(other))
            await first.Client().SignIn();
        using (var connection = LocalServer.Storage.DatabaseFile.ConnectToExisting(Path.Combine(other, "realm.db")))
            LocalServer.Storage.DatabaseFile.Execute(connection, $"PRAGMA user_version = {transactions}");
        await using var server = new TestServer(data);
        var client = server.Client();
        await client.SignIn();
        Directory.Move(data, Path.Combine(folder, "away"));
        Directory.Move(other, data);

        int id = 1;
        Assert.True(SpinWait.SpinUntil(
            () => !(bool)client.Post("FlagService.setFlag", ("id", ++id % 5 + 1)).Result["success"]!, TimeSpan.FromMinutes(1)));
        Assert.Equal(ErrorCode.NotStored, await client.Code("FlagService.setFlag", ("id", 9)));
    }

    [Fact]
    public async Task AGameIsWrittenBesideTheOneThatWasBegunInItsPlace()
    {
        string data = Path.Combine(folder, "data");
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        var first = new TestServer(data);
        var hero = (await TestPlayer.JoinRich(first)).Now;
        Directory.Delete(data, recursive: true);
        await using (var second = new TestServer(data))
        {
            Assert.True((bool)(await second.Client().SignIn())["isNew"]!);
            await first.DisposeAsync();
        }

        File.Move(Path.Combine(data, "realm.db.earlier-1"), Path.Combine(data, "realm.db"), overwrite: true);
        await using var server = new TestServer(data);
        var client = server.Client();
        Assert.Null((await client.Post("GameService.getTime"))["warnings"]);
        Assert.Equal(hero.Section<Progress>().Level, (int)(await client.SignIn())["playerInfo"]!["level"]!);
    }

    [Fact]
    public async Task AGameIsWrittenBesideAFileInItsPlaceThatCannotBeRead()
    {
        string data = Path.Combine(folder, "data");
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        await using (var server = new TestServer(data))
        {
            await server.Client().SignIn();
            Directory.Delete(data, recursive: true);
            Directory.CreateDirectory(data);
            File.WriteAllText(Path.Combine(data, "realm.db"), new string('?', 5000));
        }

        File.Move(Path.Combine(data, "realm.db.earlier-1"), Path.Combine(data, "realm.db"), overwrite: true);
        await using var next = new TestServer(data);
        Assert.False((bool)(await next.Client().SignIn())["isNew"]!);
    }

    /// <summary>By a player who puts a copy back, or a program that keeps folders alike. The running game's log stays where it is.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public async Task AnEarlierFileThatIsPutInPlaceOfTheRunningOneLeavesBothGamesWhole(bool isWrittenInto, bool isLogEmpty)
    {
        string kept = Path.Combine(folder, "kept");
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Open files stay.");
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        File.Copy(DatabaseFile, kept);
        int newest = 2;
        await using (var running = new TestServer(folder))
        {
            await TestPlayer.JoinRich(running, "somebody else");
            await EmptyLog();
            var client = running.Client();
            await client.SignIn();
            await client.Post("FlagService.setFlag", ("id", newest));
            if (isLogEmpty)
                await EmptyLog();
            if (isWrittenInto)
                File.WriteAllBytes(DatabaseFile, File.ReadAllBytes(kept));
            else
                File.Move(kept, DatabaseFile, overwrite: true);
            if ((bool)(await client.Post("FlagService.setFlag", ("id", 3)))["success"]!)
                newest = 3;
        }

        Assert.Equal(1, await Flag());
        File.Move(DatabaseFile + ".earlier-1", DatabaseFile, overwrite: true);
        Assert.Equal(newest, await Flag());

        async Task<int> Flag()
        {
            await using var server = new TestServer(folder);
            var client = server.Client();
            Assert.Null((await client.Post("GameService.getTime"))["warnings"]);
            return (int)(await client.SignIn())["playerInfo"]!["flagId"]!;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task TheFileAloneIsAWholeGameAfterAnOrdinaryEnd(bool isPutBack)
    {
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        string kept = Path.Combine(folder, "kept"), place = isPutBack ? folder : Directory.CreateDirectory(Path.Combine(folder, "moved")).FullName;
        File.Copy(DatabaseFile, kept);
        await using (var later = new TestServer(folder))
            await later.Client().SignIn();
        File.Copy(kept, Path.Combine(place, "realm.db"), overwrite: true);

        await using var server = new TestServer(place);
        var client = server.Client();
        Assert.Null((await client.Post("GameService.getTime"))["warnings"]);
        Assert.False((bool)(await client.SignIn())["isNew"]!);
    }

    /// <summary>The log that was left belongs to the other game, and many a pair of file and log is sound together.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public async Task AGameThatIsPutBackAfterAKillIsTheOneThatWasKept(bool isKeptWhileItRuns, bool hasGrown)
    {
        string kept = Path.Combine(folder, "kept"), log = DatabaseFile + "-wal", left = Path.Combine(folder, "left");
        await using (var first = new TestServer(folder))
        {
            await first.Client().SignIn();
            await EmptyLog();
            File.Copy(DatabaseFile, kept);
        }

        if (!isKeptWhileItRuns)
            File.Copy(DatabaseFile, kept, overwrite: true);
        await using (var killed = new TestServer(folder))
        {
            if (hasGrown)
                await TestPlayer.JoinRich(killed, "somebody else");
            await EmptyLog();
            var client = killed.Client();
            await client.SignIn();
            await client.Post("FlagService.setFlag", ("id", 2));
            File.Copy(log, left);
        }

        File.Move(kept, DatabaseFile, overwrite: true);
        File.Move(left, log, overwrite: true);
        await using var server = new TestServer(folder);
        var next = server.Client();
        // Without its log nobody can tell whether a running game's file has all.
        Assert.Equal(isKeptWhileItRuns, (await next.Post("GameService.getTime"))["warnings"] != null);
        Assert.Equal(1, (int)(await next.SignIn())["playerInfo"]!["flagId"]!);
        Assert.True(File.Exists(DatabaseFile + ".earlier-1"), "The last copy of the other game is gone.");
    }

    /// <summary>Whoever carries it to and fro finds no copies, and whoever once forgot to has both games.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task AFileThatWasPlayedOnElsewhereLeavesWhatItLacks(bool isPlayedHereMeanwhile)
    {
        string elsewhere = Directory.CreateDirectory(Path.Combine(folder, "elsewhere")).FullName;
        string carried = Path.Combine(elsewhere, "realm.db");
        await Play(folder, "1");
        File.Copy(DatabaseFile, carried);
        if (isPlayedHereMeanwhile)
            await Play(folder, "2");
        else
            await new TestServer(folder).DisposeAsync();
        await Play(elsewhere, "3", "4", "5", "6");
        File.Move(carried, DatabaseFile, overwrite: true);
        await Play(folder, "7");
        File.Copy(DatabaseFile, carried);
        await Play(elsewhere, "8");

        Assert.Empty(Directory.GetFiles(elsewhere, "*.earlier-*"));
        string[] left = Directory.GetFiles(folder, "*.earlier-*");
        Assert.Equal(isPlayedHereMeanwhile ? 1 : 0, left.Length);
        if (left.Length == 0)
            return;
        File.Move(left[0], DatabaseFile, overwrite: true);
        await using var server = new TestServer(folder);
        Assert.Equal(2, (int)(await server.Client().SignIn())["playerInfo"]!["flagId"]!);

        static async Task Play(string place, params string[] flags)
        {
            await using var server = new TestServer(place);
            var client = server.Client();
            await client.SignIn();
            foreach (string flag in flags)
                await client.Post("FlagService.setFlag", ("id", flag));
        }
    }

    /// <summary>Wherever a sector is damaged: in a table's head, an index, a row or in free space.</summary>
    [Fact]
    public async Task ADamagedSectorTakesNoPlayerAway()
    {
        const int sector = 512;
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        byte[] sound = File.ReadAllBytes(DatabaseFile);
        byte[] trash = new byte[sector];

        for (int place = 0, i = 0; place < sound.Length; place += 3 * sector, i++)
        {
            if (i % 2 == 1)
                new Random(i).NextBytes(trash);
            else
                trash.AsSpan().Clear();
            File.WriteAllBytes(DatabaseFile, [.. sound.AsSpan(0, place), .. trash, .. sound.AsSpan(place + sector)]);

            await using var server = new TestServer(folder);
            Assert.False((bool)(await server.Client().SignIn())["isNew"]!, $"The player is gone with the sector at {place}.");
        }
    }

    [Fact]
    public async Task AGameThatIsEmptiedWhileItRunsLeavesItsCopyAlone()
    {
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        await using (var emptied = new TestServer(folder))
        {
            await emptied.Client().SignIn();
            File.Open(DatabaseFile, FileMode.Truncate, FileAccess.Write, FileShare.ReadWrite).Dispose();
        }

        await using var server = new TestServer(folder);
        Assert.False((bool)(await server.Client().SignIn())["isNew"]!);
    }

    [Theory]
    [InlineData(true, 904)]
    [InlineData(false, 905)]
    public async Task ADamagedGameIsSetAsideAndThePlayerIsToldUntilTheyHaveRead(bool hasCopy, int warning)
    {
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        byte[] damaged = File.ReadAllBytes(DatabaseFile);
        damaged.AsSpan(0, 200).Fill(0xAB);
        File.WriteAllBytes(DatabaseFile, damaged);
        File.WriteAllText(DatabaseFile + ".damaged-1", "an earlier one");
        if (!hasCopy)
            File.Delete(DatabaseFile + ".copy");

        // The notice outlives a start in which nobody read it.
        await using (new TestServer(folder))
        {
        }

        await using var server = new TestServer(folder);
        var client = server.Client(machine: GameServer.OwnProgram);
        var notice = (await client.Post("GameService.getTime"))["warnings"]![0]!;
        Assert.Equal((warning, "realm.db.damaged-2"), ((int)notice["code"]!, (string?)notice["args"]![0]));
        await server.Client("visitor").Post("WarningConfirmService.confirmWarning", ("warnings", "[]"));
        Assert.NotNull((await client.Post("GameService.getTime"))["warnings"]);
        await client.Post("WarningConfirmService.confirmWarning", ("warnings", "[]"));
        Assert.Null((await client.Post("GameService.getTime"))["warnings"]);

        Assert.Equal(!hasCopy, (bool)(await client.SignIn())["isNew"]!);
        Assert.Equal(damaged, File.ReadAllBytes(DatabaseFile + ".damaged-2"));
        Assert.Equal("an earlier one", File.ReadAllText(DatabaseFile + ".damaged-1"));
    }

    [Theory]
    [InlineData(true, false, 907)]
    [InlineData(true, true, 907)]
    [InlineData(false, false, 908)]
    [InlineData(false, true, 908)]
    public async Task AGameThatIsGoneGoesOnFromItsCopyOrBeginsAnewAndSaysSo(bool hasCopy, bool isEmpty, int warning)
    {
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        File.Delete(DatabaseFile);
        if (isEmpty)
            File.WriteAllBytes(DatabaseFile, []);
        if (!hasCopy)
            File.Delete(DatabaseFile + ".copy");

        await using var server = new TestServer(folder);
        var client = server.Client();
        Assert.Equal(warning, (int)(await client.Post("GameService.getTime"))["warnings"]![0]!["code"]!);
        Assert.Equal(!hasCopy, (bool)(await client.SignIn())["isNew"]!);
        Assert.Empty(Directory.GetFiles(folder, "*damaged*"));
    }

    /// <summary>The machine stops before each renaming of a file in turn, and what was to be told is told by the next start.</summary>
    [Theory]
    [InlineData("damaged", 904)]
    [InlineData("damaged, no copy", 905)]
    [InlineData("damaged, copy too", 905)]
    [InlineData("gone", 907)]
    [InlineData("gone, no copy", 908)]
    public async Task ARepairThatIsEndedAnywhereIsFinishedByTheNextStart(string harm, int warning)
    {
        string sound = Path.Combine(folder, "sound");
        await using (var first = new TestServer(sound))
            await first.Client().SignIn();
        bool isEnded = true;
        for (int renames = 0; isEnded; renames++)
        {
            string place = Directory.CreateDirectory(Path.Combine(folder, $"{renames}")).FullName, database = Path.Combine(place, "realm.db");
            foreach (string file in Directory.GetFiles(sound))
                File.Copy(file, Path.Combine(place, Path.GetFileName(file)));
            Harm(database, harm);

            isEnded = IsEndedBefore(renames, place);

            await using var server = new TestServer(place);
            var client = server.Client();
            var notice = (await client.Post("GameService.getTime"))["warnings"]![0]!;
            Assert.Equal((renames, warning), (renames, (int)notice["code"]!));
            Assert.True(File.Exists(Path.Combine(place, (string)notice["args"]![0]!)));
            Assert.Equal(warning is 905 or 908, (bool)(await client.SignIn())["isNew"]!);
            Assert.Empty(Directory.GetFiles(place, "realm.db.next*"));
        }
    }

    /// <summary>As a first start that broke off leaves it.</summary>
    [Fact]
    public async Task AnEmptyFileIsNoLostGame()
    {
        File.WriteAllBytes(DatabaseFile, []);
        await using var server = new TestServer(folder);

        Assert.Null((await server.Client().Post("GameService.getTime"))["warnings"]);
        Assert.Empty(Directory.GetFiles(folder, "*damaged*"));
    }

    /// <summary>A file that is there, and fails whoever reads it.</summary>
    [Theory]
    [InlineData("/proc/self/mem")]
    [InlineData("/sys/class/net/lo/speed")]
    public async Task AFileThatCantBeReadIsSetAsideForItsCopy(string unreadable)
    {
        Assert.SkipUnless(File.Exists(unreadable), $"This system has no {unreadable}");
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        File.Delete(DatabaseFile);
        File.CreateSymbolicLink(DatabaseFile, unreadable);

        await using var server = new TestServer(folder);
        Assert.False((bool)(await server.Client().SignIn())["isNew"]!);
        Assert.Equal(unreadable, new FileInfo(DatabaseFile + ".damaged-1").LinkTarget);
    }

    [Theory]
    [InlineData("content.key")]
    [InlineData("signature.key")]
    [InlineData("realm.db.count")]
    [InlineData("realm.db.copy")]
    public async Task NoOtherFileThatCantBeReadKeepsThePlayerOut(string name)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only Linux has a file that can't be read");
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        File.Delete(Path.Combine(folder, name));
        File.CreateSymbolicLink(Path.Combine(folder, name), "/proc/self/mem");

        await using var server = new TestServer(folder);
        Assert.False((bool)(await server.Client().SignIn())["isNew"]!);
    }

    /// <summary>A sector may be damaged, of the game or of its copy, while all else is sound.</summary>
    [Theory]
    [InlineData("", "[]")]
    [InlineData(".copy", "trash")]
    public async Task ANoteOfSessionsThatNobodyUnderstandsKeepsNobodyOut(string file, string note)
    {
        await using (var first = new TestServer(folder))
            await first.Client().SignIn();
        using (var damaged = LocalServer.Storage.DatabaseFile.ConnectToExisting(DatabaseFile + file))
            LocalServer.Storage.DatabaseFile.Execute(damaged, $"UPDATE rows SET json = '{note}' WHERE name = '{nameof(Sessions)}'");

        await using var server = new TestServer(folder);
        Assert.False((bool)(await server.Client().SignIn())["isNew"]!);
    }

    [Fact]
    public async Task ACopyThatBreaksOffIsNotGoneOnFromAndNotLost()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only Linux has a file that can't be read");
        const string unreadable = "/proc/self/mem";
        File.WriteAllText(DatabaseFile, "damage");
        File.CreateSymbolicLink(DatabaseFile + ".copy", unreadable);
        string place = Path.Combine(folder, "draft");
        Assert.Null(SpareCopy.Take(DatabaseFile, place));
        Assert.False(File.Exists(place));

        await using var server = new TestServer(folder);
        Assert.True((bool)(await server.Client().SignIn())["isNew"]!);
        Assert.Equal(unreadable, new FileInfo(DatabaseFile + ".damaged-1.copy").LinkTarget);
    }

    /// <summary>The machine stops while the newest actions lie in the log alone, and the log is harmed.</summary>
    [Theory]
    [InlineData("gone")]
    [InlineData("empty")]
    [InlineData("damaged")]
    [InlineData("cut off")]
    [InlineData("gone with a damaged count")]
    [InlineData("gone with the count")]
    public async Task ALogThatLostSomethingIsNoticed(string harm)
    {
        string stopped = Path.Combine(folder, "stopped"), log = Path.Combine(stopped, "realm.db-wal");
        await using (var first = new TestServer(Path.Combine(folder, "running")))
            await first.Client().SignIn();
        await using (var running = new TestServer(Path.Combine(folder, "running")))
        {
            var client = running.Client();
            await client.SignIn();
            Directory.CreateDirectory(stopped);
            // A checkpoint may just have emptied the log.
            for (int flag = 2; new FileInfo(log) is not { Exists: true, Length: > 0 }; flag++)
            {
                await client.Post("FlagService.setFlag", ("id", flag));
                foreach (string file in Directory.GetFiles(Path.Combine(folder, "running"), "realm.db*"))
                    File.Copy(file, Path.Combine(stopped, Path.GetFileName(file)), overwrite: true);
            }
        }

        byte[] content = File.ReadAllBytes(log);
        if (harm.StartsWith("gone", StringComparison.Ordinal))
            File.Delete(log);
        else if (harm == "damaged")
            File.WriteAllBytes(log, [.. content.AsSpan(0, content.Length / 2), .. "damage"u8, .. content.AsSpan(content.Length / 2 + 6)]);
        else
            File.WriteAllBytes(log, content[..(harm == "empty" ? 0 : content.Length / 2)]);

        string count = Path.Combine(stopped, "realm.db.count");
        if (harm == "gone with a damaged count")
            File.WriteAllText(count, "damage");
        else if (harm == "gone with the count")
            File.Delete(count);

        await using (var server = new TestServer(stopped))
            Assert.Equal(906, (int)(await server.Client().Post("GameService.getTime"))["warnings"]![0]!["code"]!);
    }

    [Fact]
    public async Task TheLogHoldsNoMoreThanAFewSeconds()
    {
        await using var server = new TestServer(folder);
        await server.Client().SignIn();

        await EmptyLog();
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

    /// <summary>Waits for the next checkpoint.</summary>
    private async Task EmptyLog()
    {
        for (var watch = Stopwatch.StartNew(); new FileInfo(DatabaseFile + "-wal").Length > 0; await Task.Delay(20))
            Assert.True(watch.Elapsed < TimeSpan.FromMinutes(1), "The log is not written into the file.");
    }

    private static void Harm(string database, string harm)
    {
        if (harm.StartsWith("gone", StringComparison.Ordinal))
            File.Delete(database);
        else
            File.WriteAllText(database, "damage");
        if (harm.EndsWith("no copy", StringComparison.Ordinal))
            File.Delete(database + ".copy");
        else if (harm.EndsWith("copy too", StringComparison.Ordinal))
            File.WriteAllText(database + ".copy", "damage");
    }

    /// <summary>False when the start has fewer renames.</summary>
    private static bool IsEndedBefore(int rename, string place)
    {
        try
        {
            Database.Open(place, _ => { }, (from, to) =>
            {
                if (rename-- == 0)
                    throw new OperationCanceledException();
                File.Move(from, to, overwrite: true);
            }).Dispose();
            return false;
        }
        catch (OperationCanceledException)
        {
            return true;
        }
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

    /// <summary>Returns the number of the last gift that the victim said was stored.</summary>
    private int KillAfter(int gifts)
    {
        string[] arguments =
            [typeof(DatabaseTests).Assembly.Location, "-method", $"{typeof(DatabaseTests).FullName}.{nameof(Victim)}", "-explicit", "only"];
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

    private static async Task ChooseFlag(TestServer server)
    {
        var player = server.Client();
        await player.SignIn();
        await player.Post("FlagService.setFlag", ("id", 2));
    }

    private sealed class GiftCount
    {
        public int Gifts { get; set; }
    }
}
