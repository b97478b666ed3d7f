using System.Text.Json;
using LocalServer.Storage;

namespace LocalServer.Login;

/// <summary>
/// Who may sign in as whom. A device, an account or a platform's identity leads to a login, and a login has one player in
/// each realm it has visited. A login has one account, which is kept on the player's machines as an id and a token; with an
/// address and a password it can be opened from anywhere.
/// </summary>
public sealed class Accounts
{
    private const string File = "accounts.json";

    private static readonly TimeSpan SentPasswordLasts = TimeSpan.FromHours(1);

    private readonly Lock held = new();
    private readonly FileKeeper files;
    private readonly TimeProvider clock;
    private readonly AccountBook book;
    private readonly TryLimit tries;

    internal Accounts(FileKeeper files, TimeProvider clock)
    {
        this.files = files;
        this.clock = clock;
        tries = new TryLimit(clock);
        book = Read(files);
        // whatever became of this file, nobody new gets a player who is already there
        book.NextUid = Math.Max(book.NextUid, files.Names("player-*.json").Select(PlayerStore.UidOf).DefaultIfEmpty().Max() + 1);
    }

    /// <summary>The player of this device's guest, in the realm where they were last.</summary>
    internal int Guest(string deviceId)
    {
        lock (held)
            return Enter(book.Devices.TryGetValue(Secret.Hash(deviceId), out int login) ? login : NewGuest(deviceId));
    }

    /// <summary>The account of this device's guest, for a client that plays as if it had been here before.</summary>
    public AccountKey OpenGuest(string deviceId) => OpenAccount(Guest(deviceId));

    /// <summary>The player of this device's guest for whom nobody has given an address yet: a new one if need be.</summary>
    internal int GuestWithoutAddress(string deviceId)
    {
        lock (held)
        {
            bool isFree = book.Devices.TryGetValue(Secret.Hash(deviceId), out int login) && AccountOf(login).Account.Address.Length == 0;
            return Enter(isFree ? login : NewGuest(deviceId));
        }
    }

    /// <summary>The player of this account, or a refusal when the token isn't its own.</summary>
    internal int Account(string accountId, string token)
    {
        lock (held)
        {
            bool isRight = book.Accounts.TryGetValue(accountId, out var account) && account.Accepts(token);
            Refusal.Unless(isRight, ErrorCode.UnknownAccount);
            return Enter(account!.Login);
        }
    }

    /// <summary>The account of the login that this player belongs to, with a token for one more machine.</summary>
    public AccountKey OpenAccount(int uid)
    {
        lock (held)
            return Open(LoginIdOf(uid));
    }

    internal string AccountIdOf(int uid)
    {
        lock (held)
            return AccountOf(LoginIdOf(uid)).Id;
    }

    /// <summary>The e-mail address of the player's account, "" before they gave one.</summary>
    public string AddressOf(int uid)
    {
        lock (held)
            return AccountOf(LoginIdOf(uid)).Account.Address;
    }

    /// <summary>Whether the player's account opens with these already.</summary>
    internal bool IsProtectedBy(int uid, string address, string password)
    {
        string? hash;
        lock (held)
        {
            var account = AccountOf(LoginIdOf(uid)).Account;
            hash = account.Address == address ? account.Password : null;
        }

        return hash != null && Password.Matches(password, hash);
    }

    /// <summary>Lets the player's account be opened with an address and a password.</summary>
    internal void Protect(int uid, string address, string password)
    {
        string hash = Password.Hash(password);
        lock (held)
        {
            Refusal.Unless(Find(address) == null, AccountError.AddressTaken);
            var account = AccountOf(LoginIdOf(uid)).Account;
            Refusal.Unless(account.Address.Length == 0, AccountError.HasAccount);
            (account.Address, account.Password) = (address, hash);
            Keep();
        }
    }

    /// <summary>Opens an account from any machine.</summary>
    internal (AccountKey Key, int Uid) LogIn(string address, string password)
    {
        tries.Begin(address);
        string? hash, sent;
        lock (held)
        {
            var account = Find(address);
            hash = account?.Password;
            sent = account?.SentPasswordEnds > clock.GetUtcNow() ? account.SentPassword : null;
        }

        // so slow by design that nobody else should wait for it
        bool isRight = Password.Matches(password, hash);
        bool isSent = !isRight && Password.Matches(password, sent);
        Refusal.Unless(isRight || isSent, AccountError.WrongLogin);
        tries.Succeed(address);

        lock (held)
        {
            var account = Find(address)!;
            if (isSent)
                account.Password = sent;
            account.SentPassword = null;
            return (Open(account.Login), Enter(account.Login));
        }
    }

    /// <summary>
    /// A password for a player who has forgotten theirs, or none when the address has no account. The old one goes on
    /// opening the account until the new one is used, so nobody can lock out another.
    /// </summary>
    internal string? RenewPassword(string address)
    {
        tries.Begin("renew " + address);
        string password = Password.New(), hash = Password.Hash(password);
        lock (held)
        {
            if (Find(address) is not { } account)
                return null;
            (account.SentPassword, account.SentPasswordEnds) = (hash, clock.GetUtcNow() + SentPasswordLasts);
            Keep();
            return password;
        }
    }

    /// <summary>The player whom a platform's identity leads to, if any.</summary>
    internal int? OwnerOf(PlatformIdentity identity)
    {
        lock (held)
            return book.Identities.TryGetValue(identity.Key, out int login) ? Enter(login) : null;
    }

    internal void Bind(PlatformIdentity identity, int uid)
    {
        lock (held)
        {
            int login = LoginIdOf(uid);
            Refusal.Unless(book.Identities.GetValueOrDefault(identity.Key, login) == login, AccountError.HasAccount);
            book.Identities[identity.Key] = login;
            Keep();
        }
    }

    /// <summary>The players of the login that this one belongs to, by realm.</summary>
    public IReadOnlyDictionary<int, int> PlayersOf(int uid)
    {
        lock (held)
            return new Dictionary<int, int>(LoginOf(uid).Players);
    }

    /// <summary>The login's player in this realm, a new one if need be.</summary>
    internal int PlayerIn(int uid, int realm)
    {
        lock (held)
            return PlayerIn(LoginOf(uid), realm);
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

    private int NewGuest(string deviceId)
    {
        int login = book.Logins.Count + 1;
        book.Logins.Add(login, new AccountBook.Login());
        book.Devices[Secret.Hash(deviceId)] = login;
        return login;
    }

    private int Enter(int login) => PlayerIn(book.Logins[login], book.Logins[login].Realm);

    private int PlayerIn(AccountBook.Login login, int realm)
    {
        if (!login.Players.TryGetValue(realm, out int uid))
        {
            uid = book.NextUid++;
            login.Players.Add(realm, uid);
            Keep();
        }

        return uid;
    }

    private AccountKey Open(int login)
    {
        var (id, account) = AccountOf(login);
        string token = account.NewToken();
        Keep();
        return new AccountKey(id, token);
    }

    private (string Id, AccountBook.Account Account) AccountOf(int login)
    {
        var (id, account) = book.Accounts.FirstOrDefault(a => a.Value.Login == login);
        if (account == null)
        {
            (id, account) = (Secret.New(), new AccountBook.Account { Login = login });
            book.Accounts.Add(id, account);
        }

        return (id, account);
    }

    private AccountBook.Account? Find(string address) => book.Accounts.Values.FirstOrDefault(a => a.Address == address);

    private AccountBook.Login LoginOf(int uid) => book.Logins[LoginIdOf(uid)];

    /// <summary>A player whom their login gave up has none.</summary>
    private int LoginIdOf(int uid)
    {
        int id = book.Logins.FirstOrDefault(l => l.Value.Players.ContainsValue(uid)).Key;
        return id != 0 ? id : throw new Refusal(ErrorCode.SignInAgain);
    }

    private void Keep()
    {
        byte[] content = JsonSerializer.SerializeToUtf8Bytes(book);
        files.Write(File, () => content);
    }

    private static AccountBook Read(FileKeeper files)
    {
        try
        {
            if (files.Read(File) is not { } content)
                return new AccountBook();
            return JsonSerializer.Deserialize<AccountBook>(content) ?? throw new JsonException("There is no account book in it.");
        }
        catch (JsonException)
        {
            files.SetAside(File);
            return new AccountBook();
        }
    }
}
