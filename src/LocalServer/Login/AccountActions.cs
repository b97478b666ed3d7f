using System.Globalization;
using System.Net.Mail;

namespace LocalServer.Login;

/// <summary>Accounts with an e-mail address and a password, by which players find their heroes on another machine.</summary>
public static class AccountActions
{
    private const int LongestAddress = 254;

    /// <summary>What a player gets once for giving an address.</summary>
    private static readonly Goods[] Welcome = [Goods.Gems(100), Goods.Item(1002), Goods.Item(2, 3), Goods.Card(26)];

    [Action("GameService.getSignupZenfoldRewards", DuringHumanCheck = true)]
    public static void GetSignUpRewards(Request request, JsonObject reply) =>
        reply["rewards"] = RewardRecord.Entries(request.World, Welcome);

    /// <summary>Comes from the settings of a player, or from the first screen, where the device's guest gets the account.</summary>
    [Action("UserService.signupZenfold", BeforeSignIn = true)]
    public static void SignUp(Request request, JsonObject reply)
    {
        var accounts = request.Server.Accounts;
        var (address, password) = (Address(request), request.Ahead<CheckedPassword>());
        bool isFromPlayer = request.IsFromPlayer;
        int uid = isFromPlayer ? request.Int("uid") : accounts.Guest(request.Text("mobileId"), request.Language, request.Machine);
        // A client that missed the answer asks once more.
        if (!accounts.IsProtectedBy(uid, address, password))
        {
            if (!isFromPlayer)
                uid = accounts.GuestWithoutAddress(request.Text("mobileId"), request.Language, request.Machine);
            SignInActions.Enter(request, uid);
            accounts.Protect(uid, address, password);
            request.Player.Give(Welcome);
        }

        Answer(reply, accounts.OpenAccount(uid), uid);
    }

    [Action("UserService.loginZenfold", BeforeSignIn = true)]
    public static void LogIn(Request request, JsonObject reply)
    {
        var (key, uid) = request.Server.Accounts.LogIn(Address(request), request.Ahead<CheckedPassword>(), Asker(request));
        Answer(reply, key, uid);
    }

    [Action("UserService.resetAccountPassword", BeforeSignIn = true)]
    public static void ResetPassword(Request request, JsonObject reply)
    {
        var (address, password) = (Address(request), request.Ahead<NewPassword>());
        var postman = request.Server.Postman;
        bool isSent = postman.CanSend && request.Server.Accounts.RenewPassword(address, password);
        reply["returnCode"] = isSent ? 1 : 0;
        if (!isSent)
            return;
        request.Afterwards(() => postman.Send(address, TextOf("account.letter", password.Text)));
        if (postman.Folder is { } folder)
            reply["letterPlace"] = TextOf("account.letterplace", folder);

        string TextOf(string key, string value) => request.World.TextOf(key, request.Language).Replace("{0}", value);
    }

    [AheadOf("UserService.signupZenfold")]
    public static object CheckNewPassword(Request request)
    {
        string address = Address(request), password = request.Text("password", Password.Longest);
        Refusal.Unless(password.Length >= Password.Shortest, AccountError.WeakPassword);
        return Accounts.Check(BookOf(request), address, password);
    }

    [AheadOf("UserService.loginZenfold")]
    public static object CheckPassword(Request request) =>
        request.Server.Accounts.Try(BookOf(request), Address(request), request.Text("password", Password.Longest), Asker(request));

    [AheadOf("UserService.resetAccountPassword")]
    public static object MakePassword(Request request) => request.Server.Accounts.MakePassword(Asker(request));

    private static string Asker(Request request) =>
        Accounts.AskerOf(BookOf(request), Address(request), request.TextOr("mobileId", ""), request.Machine);

    private static AccountBook BookOf(Request request) => request.Transaction.Shared<AccountBook>();

    private static void Answer(JsonObject reply, AccountKey key, int uid)
    {
        reply["naid"] = key.AccountId;
        reply["zenfold_id"] = key.AccountId;
        reply["access_token"] = key.Token;
        reply["uid"] = uid.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Nobody remembers the letter case of their address.</summary>
    private static string Address(Request request)
    {
        string text = request.Text("email").Trim();
        bool isAddress = text.Length <= LongestAddress && MailAddress.TryCreate(text, out var address) && address.Address == text;
        Refusal.Unless(isAddress, AccountError.NoAddress);
        return text.ToLowerInvariant();
    }
}
