using LocalServer.Storage;

namespace LocalServer.Login;

/// <summary>
/// Who may sign in as whom. A device, an account or a platform's identity leads to a login, and a login has one player in
/// each realm it has visited. A login has one account, which is kept on the player's machines as an id and a token; with an
/// address and a password it can be opened from anywhere.
/// </summary>
public sealed class Accounts
{
    private static readonly TimeSpan SentPasswordLasts = TimeSpan.FromHours(1);

    private readonly GameServer server;
    private readonly TryLimit tries;

    internal Accounts(GameServer server)
    {
        this.server = server;
        tries = new TryLimit(server.Clock);
    }

    /// <summary>Part of the running turn, so an account and its player are stored together or not at all.</summary>
    private AccountBook Book => (server.Turns.Running ?? throw new InvalidOperationException("No turn is running.")).Shared<AccountBook>();

    /// <summary>The player of this device's guest, in the realm where they were last. Newcomers go where their language is spoken.</summary>
    internal int Guest(string deviceId, string language = "", string machine = "") =>
        Enter(LoginOfDevice(deviceId, machine) is var login and not 0 ? login : NewGuest(deviceId, language));

    /// <summary>The account of this device's guest, for a client that plays as if it had been here before.</summary>
    public AccountKey OpenGuest(string deviceId, string language = "") => server.Do(_ => OpenAccount(Guest(deviceId, language)));

    /// <summary>
    /// Takes note of whose hero the guest of the server's own program is. Somebody who opens an account there on a visit isn't
    /// that guest.
    /// </summary>
    internal void NoteOwn(int uid, string deviceId)
    {
        int login = LoginIdOf(uid);
        string device = Secret.Hash(deviceId);
        if (login == Book.OwnGuest)
            Book.Devices.TryAdd(device, login);
        else if (Book.Devices.GetValueOrDefault(device) == login)
            Book.OwnGuest = login;
    }

    /// <summary>The account of the guest of the server's own program, when the keys to it are lost there.</summary>
    /// <param name="accountId">The account that the program remembers.</param>
    /// <param name="token">Its token.</param>
    public AccountKey? Recover(string accountId, string token) => server.Do<AccountKey?>(_ =>
    {
        if (Book.Accounts.GetValueOrDefault(accountId)?.Accepts(token) == true)
            return null;
        if (Book.OwnGuest == 0)
            Book.OwnGuest = Book.OwnLogin;
        return Book.Logins.ContainsKey(Book.OwnGuest) ? Open(Book.OwnGuest) : null;
    });

    /// <summary>
    /// For a program that remembers an account from here: when nobody has ever been here, the folder was lost with all that was in it, and
    /// the player is told.
    /// </summary>
    public void NoticeLoss() => server.Do(turn =>
    {
        if (Book.Logins.Count == 0 && turn.Transaction.Shared<DamagedGame>() is { IsUnread: false } notice)
            (notice.File, notice.IsGone) = (Database.FileName, true);
    });

    /// <summary>The player of this device's guest for whom nobody has given an address yet: a new one if need be.</summary>
    internal int GuestWithoutAddress(string deviceId, string language, string machine)
    {
        int login = LoginOfDevice(deviceId, machine);
        bool isFree = login != 0 && AccountOf(login).Account.Address.Length == 0;
        return Enter(isFree ? login : NewGuest(deviceId, language));
    }

    /// <summary>The player of this account, or a refusal when the token isn't its own.</summary>
    internal int Account(string accountId, string token)
    {
        bool isRight = Book.Accounts.TryGetValue(accountId, out var account) && account.Accepts(token);
        Refusal.Unless(isRight, ErrorCode.UnknownAccount);
        return Enter(account!.Login);
    }

    /// <summary>The account of the login that this player belongs to, with a token for one more machine.</summary>
    public AccountKey OpenAccount(int uid) => server.Do(_ => Open(LoginIdOf(uid)));

    internal string AccountIdOf(int uid) => AccountOf(LoginIdOf(uid)).Id;

    /// <summary>The e-mail address of the player's account, "" before they gave one.</summary>
    public string AddressOf(int uid) => server.Do(_ => AccountOf(LoginIdOf(uid)).Account.Address);

    /// <summary>Whether the player's account opens with these already.</summary>
    internal bool IsProtectedBy(int uid, string address, CheckedPassword password)
    {
        var account = AccountOf(LoginIdOf(uid)).Account;
        return account.Address == address && password.Opens(account.Password);
    }

    /// <summary>Lets the player's account be opened with an address and a password.</summary>
    internal void Protect(int uid, string address, CheckedPassword password)
    {
        Refusal.Unless(Find(address) == null, AccountError.AddressTaken);
        var account = AccountOf(LoginIdOf(uid)).Account;
        Refusal.Unless(account.Address.Length == 0, AccountError.HasAccount);
        (account.Address, account.Password) = (address, password.Hash);
    }

    /// <summary>Hashes the password of a new account. One that fits the address's account keeps the hash that it has there.</summary>
    internal static CheckedPassword Check(AccountBook book, string address, string password) =>
        book.Find(address)?.Password is { } known && Password.Matches(password, known)
            ? new CheckedPassword(known, IsRight: true)
            : new CheckedPassword(Password.Hash(password), IsRight: false);

    /// <summary>Counts a try to open an account, and finds out whether the password is right.</summary>
    /// <param name="asker">See <see cref="AskerOf"/>.</param>
    internal CheckedPassword Try(AccountBook book, string address, string password, string asker)
    {
        tries.Begin(asker);
        var account = book.Find(address);
        bool isRight = Password.Matches(password, account?.Password);
        string? hash = isRight ? account?.Password : account?.SentPassword;
        return new CheckedPassword(hash, isRight || Password.Matches(password, hash));
    }

    /// <summary>
    /// Whose tries are counted together, so that nobody uses up another's: those of a device that has played this account, or else of
    /// a machine.
    /// </summary>
    internal static string AskerOf(AccountBook book, string address, string deviceId, string machine)
    {
        string device = Secret.Hash(deviceId);
        bool isKnown = book.Find(address) is { } account && book.Devices.GetValueOrDefault(device) == account.Login;
        return $"{address} {(isKnown ? device : machine)}";
    }

    /// <summary>Opens an account from any machine.</summary>
    internal (AccountKey Key, int Uid) LogIn(string address, CheckedPassword password, string asker)
    {
        var account = Find(address);
        bool isSent = account?.SentPasswordEnds > server.Now && password.Opens(account.SentPassword);
        Refusal.Unless(account != null && (isSent || password.Opens(account.Password)), AccountError.WrongLogin);
        tries.Succeed(asker);

        if (isSent)
            account.Password = account.SentPassword;
        account.SentPassword = null;
        return (Open(account.Login), Enter(account.Login));
    }

    /// <summary>Counts a try to get a new password, and makes one.</summary>
    internal NewPassword MakePassword(string asker)
    {
        tries.Begin("renew " + asker);
        string password = Password.New();
        return new NewPassword(password, Password.Hash(password));
    }

    /// <summary>
    /// Gives a password to a player who has forgotten theirs; false when the address has no account. The old one goes on
    /// opening the account until the new one is used, so nobody can lock out another.
    /// </summary>
    internal bool RenewPassword(string address, NewPassword password)
    {
        if (Find(address) is not { } account)
            return false;
        (account.SentPassword, account.SentPasswordEnds) = (password.Hash, server.Now + SentPasswordLasts);
        return true;
    }

    /// <summary>The player whom a platform's identity leads to, if any.</summary>
    internal int? OwnerOf(PlatformIdentity identity) => Book.Identities.TryGetValue(identity.Key, out int login) ? Enter(login) : null;

    internal void Bind(PlatformIdentity identity, int uid)
    {
        int login = LoginIdOf(uid);
        Refusal.Unless(Book.Identities.GetValueOrDefault(identity.Key, login) == login, AccountError.HasAccount);
        Book.Identities[identity.Key] = login;
    }

    /// <summary>The players of the login that this one belongs to, by realm.</summary>
    public IReadOnlyDictionary<int, int> PlayersOf(int uid) => server.Do(_ => new Dictionary<int, int>(LoginOf(uid).Players));

    /// <summary>The login's player in this realm, a new one if need be.</summary>
    internal int PlayerIn(int uid, int realm) => PlayerIn(LoginOf(uid), realm);

    internal int RealmOf(int uid) => LoginOf(uid).Players.First(p => p.Value == uid).Key;

    /// <summary>The next sign-in leads to this realm.</summary>
    public void GoTo(int uid, int realm) => server.Do(_ => LoginOf(uid).Realm = realm);

    /// <summary>Moves one player to a new realm; the login gives up its others there and in the realms named.</summary>
    public void Move(int uid, int realm, IEnumerable<int> givenUp) => server.Do(_ =>
    {
        var login = LoginOf(uid);
        foreach (int old in givenUp)
            login.Players.Remove(old);
        login.Players[realm] = uid;
        login.Realm = realm;
    });

    /// <summary>
    /// The login of this device's guest, or 0. The server's own program has one guest, even when its device isn't known any more:
    /// nobody else could lead to that hero again.
    /// </summary>
    private int LoginOfDevice(string deviceId, string machine)
    {
        string device = Secret.Hash(deviceId);
        if (machine == GameServer.OwnProgram && Book.Logins.ContainsKey(Book.OwnGuest))
            Book.Devices.TryAdd(device, Book.OwnGuest);
        return Book.Devices.GetValueOrDefault(device);
    }

    private int NewGuest(string deviceId, string language)
    {
        int login = Book.Logins.Count + 1;
        Book.Logins.Add(login, new AccountBook.Login { Realm = server.Realms.ForNewcomers(language).Id });
        Book.Devices[Secret.Hash(deviceId)] = login;
        return login;
    }

    private int Enter(int login) => PlayerIn(Book.Logins[login], Book.Logins[login].Realm);

    private int PlayerIn(AccountBook.Login login, int realm)
    {
        if (!login.Players.TryGetValue(realm, out int uid))
        {
            uid = Book.NextUid++;
            login.Players.Add(realm, uid);
        }

        return uid;
    }

    private AccountKey Open(int login)
    {
        var (id, account) = AccountOf(login);
        string token = account.NewToken();
        return new AccountKey(id, token);
    }

    private (string Id, AccountBook.Account Account) AccountOf(int login)
    {
        var (id, account) = Book.Accounts.FirstOrDefault(a => a.Value.Login == login);
        if (account == null)
        {
            (id, account) = (Secret.New(), new AccountBook.Account { Login = login });
            Book.Accounts.Add(id, account);
        }

        return (id, account);
    }

    private AccountBook.Account? Find(string address) => Book.Find(address);

    private AccountBook.Login LoginOf(int uid) => Book.Logins[LoginIdOf(uid)];

    /// <summary>A player whom their login gave up has none.</summary>
    private int LoginIdOf(int uid)
    {
        int id = Book.Logins.FirstOrDefault(l => l.Value.Players.ContainsValue(uid)).Key;
        return id != 0 ? id : throw new Refusal(ErrorCode.SignInAgain);
    }
}
