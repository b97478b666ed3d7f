using System.Globalization;
using System.Text.Json;
using LocalServer.Login;

namespace LocalServer.Storage;

/// <summary>Earlier servers kept a file for each player and one for the accounts. A new database takes them in.</summary>
internal static class OldFiles
{
    private const string Accounts = "accounts.json";
    private const string Players = "player-*.json";

    public static List<Row> Read(FileKeeper files)
    {
        var uids = PlayerFiles(files);
        var rows = uids.SelectMany(file => Parse(files, file.Key, json => Sections(file.Value, json)) ?? []).ToList();

        var book = Parse(files, Accounts, json => JsonSerializer.Deserialize<AccountBook>(json)) ?? new AccountBook();
        // Whatever became of the accounts, nobody new gets a player who is already there.
        book.NextUid = Math.Max(book.NextUid, uids.Values.DefaultIfEmpty().Max() + 1);
        rows.Add(new Row(Owner.Server, nameof(AccountBook), OpenRows.Write(book)));
        return rows;
    }

    /// <summary>Renames the files once their rows are stored.</summary>
    public static void Retire(FileKeeper files)
    {
        foreach (string file in PlayerFiles(files).Keys.Concat(files.Names(Accounts)).ToList())
            files.Rename(file, file + ".imported");
    }

    /// <summary>Uids by file, without the copies that somebody keeps beside them.</summary>
    private static Dictionary<string, int> PlayerFiles(FileKeeper files)
    {
        var uids = new Dictionary<string, int>();
        foreach (string file in files.Names(Players))
        {
            if (int.TryParse(file["player-".Length..^".json".Length], NumberStyles.None, CultureInfo.InvariantCulture, out int uid))
                uids.Add(file, uid);
        }

        return uids;
    }

    private static List<Row>? Sections(int uid, byte[] json) => JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(json)?
        .Select(section => new Row(Owner.OfPlayer(uid), section.Key, JsonSerializer.SerializeToUtf8Bytes(section.Value))).ToList();

    private static T? Parse<T>(FileKeeper files, string file, Func<byte[], T?> parse) where T : class
    {
        if (files.Read(file) is not { } json)
            return null;
        try
        {
            return parse(json) ?? throw new JsonException("The file holds null.");
        }
        catch (JsonException)
        {
            files.SetAside(file);
            return null;
        }
    }
}
