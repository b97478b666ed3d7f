namespace LocalServer.Login;

/// <summary>All that is kept about who may sign in. Tokens, device ids and passwords are kept as hashes only.</summary>
internal sealed class AccountBook
{
    public int NextUid { get; set; } = 100_001;

    public Dictionary<int, Login> Logins { get; set; } = [];

    public Dictionary<string, int> Devices { get; set; } = [];

    public Dictionary<string, Account> Accounts { get; set; } = [];

    /// <summary>The login that an identity of a platform belongs to.</summary>
    public Dictionary<string, int> Identities { get; set; } = [];

    /// <summary>The login of the guest who plays in the server's own program.</summary>
    public int OwnGuest { get; set; }

    /// <summary>What earlier versions noted of it. It may be somebody who had an account there.</summary>
    public int OwnLogin { get; set; }

    public Account? Find(string address) => Accounts.Values.FirstOrDefault(account => account.Address == address);

    public sealed class Login
    {
        public int Realm { get; set; } = 1;

        /// <summary>Player ids by realm.</summary>
        public Dictionary<int, int> Players { get; set; } = [];
    }

    public sealed class Account
    {
        private const int MostTokens = 10;

        public int Login { get; set; }

        /// <summary>One for each machine that signed in, the newest last.</summary>
        public List<string> TokenHashes { get; set; } = [];

        /// <summary>The e-mail address, once the player has given one.</summary>
        public string Address { get; set; } = "";

        public string? Password { get; set; }

        /// <summary>A password that was sent to the player. It takes the place of the old one when it is used in time.</summary>
        public string? SentPassword { get; set; }

        public DateTimeOffset SentPasswordEnds { get; set; }

        public string NewToken()
        {
            string token = Secret.New();
            TokenHashes.Add(Secret.Hash(token));
            if (TokenHashes.Count > MostTokens)
                TokenHashes.RemoveAt(0);
            return token;
        }

        public bool Accepts(string token) => TokenHashes.Exists(hash => Secret.Matches(token, hash));
    }
}
