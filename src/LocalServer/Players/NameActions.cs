using LocalServer.Inventory;
using LocalServer.People;

namespace LocalServer.Players;

public static class NameActions
{
    public const int Unfit = 13011;
    public const int Taken = 13012;

    private const int NewSignature = 5;
    private const int Shortest = 3;
    private const int Longest = 16;

    [Action("UserService.changeName")]
    public static void Rename(Request request, JsonObject reply)
    {
        string name = request.Text("name").Trim();
        bool isFit = name.Length is >= Shortest and <= Longest && name.All(letter => char.IsLetterOrDigit(letter) || letter is ' ' or '_' or '-');
        Refusal.Unless(isFit, Unfit);

        // Letters and invitations find players by name. One's own may be written with other capitals.
        var profile = request.Player.Section<Profile>();
        Refusal.Unless(name != profile.Name && (Faces.Find(request, name)?.Uid ?? request.Player.Uid) == request.Player.Uid, Taken);
        ItemShop.SpendOrBuy(request.Player, NewSignature);
        profile.Name = name;
    }
}
