using System.Text.Json;
using LocalServer.Storage;

namespace LocalServer.Login;

/// <summary>
/// Who may sign in as whom. A device or an account leads to a login, and a login has one player in each realm it has
/// visited. Device ids open a guest's players, so they are kept as hashes like all tokens.
/// </summary>
public sealed class Accounts
{
    private const string File = "accounts.json";

    private readonly Lock held = new();
    private readonly FileKeeper files;
    private readonly Book book;

    internal Accounts(FileKeeper files)
    {
        this.files = files;
        book = Read(files);
        // whatever became of this file, nobody new gets a player who is already there
        book.NextUid = Math.Max(book.NextUid, files.Names("player-*.json").Select(PlayerStore.UidOf).DefaultIfEmpty().Max() + 1);
    }

    /// <summary>The player of this device's guest, in the realm where they were last.</summary>
    internal int Guest(string deviceId)
    {
        lock (held)
        {
            string device = Secret.Hash(deviceId);
            if (!book.Devices.TryGetValue(device, out int login))
            {
                login = book.Logins.Count + 1;
                book.Logins.Add(login, new Login());
                book.Devices.Add(device, login);
            }

            return Enter(book.Logins[login]);
        }
    }

    /// <summary>The player of this account, or a refusal when the token isn't its own.</summary>
    internal int Account(string accountId, string token)
    {
        lock (held)
        {
            bool isRight = book.Accounts.TryGetValue(accountId, out var account) && Secret.Matches(token, account.TokenHash);
            Refusal.Unless(isRight, ErrorCode.UnknownAccount);
            return Enter(book.Logins[account!.Login]);
        }
    }

    /// <summary>Makes an account for the login that this player belongs to. The token is told this once only.</summary>
    public (string AccountId, string Token) OpenAccount(int uid)
    {
        lock (held)
        {
            string id = Secret.New(), token = Secret.New();
            int login = book.Logins.First(l => l.Value.Players.ContainsValue(uid)).Key;
            book.Accounts.Add(id, new AccountEntry { Login = login, TokenHash = Secret.Hash(token) });
            Keep();
            return (id, token);
        }
    }

    /// <summary>The players of the login that this one belongs to, by realm.</summary>
    public IReadOnlyDictionary<int, int> PlayersOf(int uid)
    {
        lock (held)
            return new Dictionary<int, int>(LoginOf(uid).Players);
    }

    internal int RealmOf(int uid)
    {
        lock (held)
            return LoginOf(uid).Players.First(p => p.Value == uid).Key;
    }

    /// <summary>The next sign-in leads to this realm.</summary>
    public void GoTo(int uid, int realm)
    {
        lock (held)
        {
            LoginOf(uid).Realm = realm;
            Keep();
        }
    }

    /// <summary>Moves one player to a new realm; the login gives up its others there and in the realms named.</summary>
    public void Move(int uid, int realm, IEnumerable<int> givenUp)
    {
        lock (held)
        {
            var login = LoginOf(uid);
            foreach (int old in givenUp)
                login.Players.Remove(old);
            login.Players[realm] = uid;
            login.Realm = realm;
            Keep();
        }
    }

    private int Enter(Login login)
    {
        if (!login.Players.TryGetValue(login.Realm, out int uid))
        {
            uid = book.NextUid++;
            login.Players.Add(login.Realm, uid);
            Keep();
        }

        return uid;
    }

    /// <summary>A player whom their login gave up has none.</summary>
    private Login LoginOf(int uid) =>
        book.Logins.Values.FirstOrDefault(l => l.Players.ContainsValue(uid)) ?? throw new Refusal(ErrorCode.SignInAgain);

    private void Keep()
    {
        byte[] content = JsonSerializer.SerializeToUtf8Bytes(book);
        files.Write(File, () => content);
    }

    private static Book Read(FileKeeper files)
    {
        try
        {
            return files.Read(File) is { } content ? JsonSerializer.Deserialize<Book>(content)! : new Book();
        }
        catch (JsonException)
        {
            files.SetAside(File);
            return new Book();
        }
    }

    private sealed class Book
    {
        public int NextUid { get; set; } = 100_001;

        public Dictionary<int, Login> Logins { get; set; } = [];

        public Dictionary<string, int> Devices { get; set; } = [];

        public Dictionary<string, AccountEntry> Accounts { get; set; } = [];
    }

    private sealed class Login
    {
        public int Realm { get; set; } = 1;

        /// <summary>Player ids by realm.</summary>
        public Dictionary<int, int> Players { get; set; } = [];
    }

    private sealed class AccountEntry
    {
        public int Login { get; set; }

        public string TokenHash { get; set; } = "";
    }
}
