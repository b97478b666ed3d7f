using System.Text.Json;

namespace LocalServer.Login;

public static class SignInActions
{
    /// <summary>A level that brings little else. Whoever signs in above it has had the offer.</summary>
    private const int LevelOfAccountOffer = 9;

    /// <summary>An account is known by its id and token, a guest by the device.</summary>
    [Action("UserService.signin", BeforeSignIn = true)]
    public static void SignIn(Request request, JsonObject reply)
    {
        var accounts = request.Server.Accounts;
        bool hasAccount = request.Has("naid") && request.Has("access_token");
        Refusal.Unless(hasAccount || request.Has("mobileId"), ErrorCode.Malformed);
        int uid = hasAccount
            ? accounts.Account(request.Text("naid"), request.Text("access_token"))
            : accounts.Guest(request.Text("mobileId"), request.Language, request.Machine);

        var state = request.Server.Trouble.SignInAs;
        if (state == StartingState.Merging)
            RealmMerge.Arrange(request, uid);
        Enter(request, uid);
        var player = request.Player;
        if (state != null)
            Newcomer.Become(player, state.Value);
        player.Section<Standing>().Check(player.Now);
        SeasonMove.Finish(player);
        GatherGems(player);
        bool isNew = player.Section<Profile>().LastSignIn == 0;
        player.Section<Profile>().LastSignIn = player.Now;
        player.Section<SignInState>().Language = request.Language;
        player.Did(Deed.SignedIn);

        if (request.IsFromOwnProgram && request.Has("mobileId"))
            accounts.NoteOwn(uid, request.Text("mobileId"));

        // The device's own account: with it the player is known again without being asked.
        var (account, token) = hasAccount ? new AccountKey(request.Text("naid"), request.Text("access_token")) : accounts.OpenAccount(uid);

        int realm = player.Section<Profile>().Realm;
        reply["uid"] = uid;
        reply["isNew"] = isNew;
        reply["world"] = realm;
        reply["userStatus"] = isNew ? 0 : 1;
        reply["userWorldStatus"] = isNew ? 0 : 1;
        reply["loginToken"] = player.Section<SignInState>().NewToken();
        reply["naid"] = account;
        reply["access_token"] = token;
        string address = accounts.AddressOf(uid);
        reply["email"] = address;
        reply["chat"] = request.Server.Chat.InfoFor(player);
        reply["showTOS"] = false;
        reply["popUpSignupZenfold"] = false;
        reply["signupZenfoldRemindLevel"] = address == "" && player.Section<Progress>().Level < LevelOfAccountOffer ? LevelOfAccountOffer : 0;
        reply["fte_350"] = 0;
        reply["feature_toggle"] = new JsonObject();
        reply["track"] = Track(request, player);
        request.SendPlayerInfo();
    }

    /// <summary>Makes this player the sender. Whoever comes for the first time gets what a new player has.</summary>
    internal static void Enter(Request request, int uid)
    {
        request.SignIn(uid, mayBeNew: true);
        var player = request.Player;
        if (player.Section<Profile>().Joined != 0)
            return;
        int realm = request.Server.Accounts.RealmOf(uid);
        if (OtherHeroes(player).Any())
            Newcomer.StartAgain(player, realm);
        else
            Newcomer.Start(player, realm);
    }

    /// <summary>
    /// Gems come along into every realm, even those that a hero whom the player has left got since. Realm gems stay.
    /// </summary>
    private static void GatherGems(Player player)
    {
        var purse = player.Section<Purse>();
        foreach (var hero in OtherHeroes(player))
        {
            if (hero.Section<Purse>().Amounts.Remove(PlayerValue.Gems, out int gems))
                purse.Amounts[PlayerValue.Gems] = Purse.Sum(purse[PlayerValue.Gems], gems);
        }
    }

    /// <summary>Those whom the login has begun in other realms.</summary>
    private static IEnumerable<Player> OtherHeroes(Player player) => player.Server.Accounts.PlayersOf(player.Uid).Values
        .Where(uid => uid != player.Uid)
        .Select(player.Turn.FindOther)
        .OfType<Player>()
        .Where(hero => CanBeRead(hero) && hero.Section<Profile>().Joined != 0);

    /// <summary>One whom damage has made unreadable stays where they are, and keeps nobody out of the other realms.</summary>
    /// <param name="isToPlay">Then a sign-in must get as far as the home screen. What is wrong with a record can fail there in many ways.</param>
    internal static bool CanBeRead(Player hero, bool isToPlay = false)
    {
        try
        {
            _ = hero.Section<Purse>();
            bool hasJoined = hero.Section<Profile>().Joined != 0;
            if (isToPlay && hasJoined)
            {
                hero.Info();
                hero.Fill(SharedRecord.Home, []);
            }

            return true;
        }
        catch (Exception e) when (isToPlay || e is JsonException)
        {
            hero.Server.Options.Log($"Player {hero.Uid} can't be read. {e.Message}");
            return false;
        }
    }

    /// <summary>What stands between the sign-in and the home screen: a newer client, a realm that closes.</summary>
    private static JsonObject Track(Request request, Player player)
    {
        var upgrade = request.Server.Trouble.Upgrade;
        var track = new JsonObject
        {
            ["restart"] = false,
            ["upgrade"] = (int)upgrade,
            ["releaseLogs"] = upgrade == ClientUpgrade.None ? "" : request.World.TextOf("account.releasenotes", request.Language),
        };
        RealmMerge.AddTo(track, request.Server, player);
        var realm = request.Server.Realms[player.Section<Profile>().Realm];
        track["toSelectWorld"] = realm.Status is RealmStatus.Closed or RealmStatus.Maintenance ? realm.Id : 0;
        return track;
    }
}
