using LocalServer.Inventory;
using LocalServer.World;

namespace LocalServer.Players;

public static class NameActions
{
    private const int NewSignature = 5;
    private const int Shortest = 3;
    private const int Longest = 16;

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill($"error.{PlayerError.NameUnfit}", Shortest, Longest);

    [Action("UserService.changeName")]
    public static void Rename(Request request, JsonObject reply)
    {
        string name = request.Text("name").Trim();
        bool isFit = name.Length is >= Shortest and <= Longest
            && name.All(letter => char.IsLetterOrDigit(letter) || letter is ' ' or '_' or '-') && !name.Contains("  ") && Alphabet.IsOne(name);
        Refusal.Unless(isFit, PlayerError.NameUnfit);

        var profile = request.Player.Section<Profile>();
        Refusal.Unless(name != profile.Name && IsFree(request.Player, name), PlayerError.NameTaken);
        ItemShop.SpendOrBuy(request.Player, NewSignature);
        profile.Name = name;
    }

    /// <summary>This name, or else the first free one that it makes with a number.</summary>
    internal static string FreeName(Player player, string name)
    {
        string free = name;
        for (int number = 2; !IsFree(player, free); number++)
        {
            string end = FormattableString.Invariant($" {number}");
            free = name[..Math.Min(name.Length, Longest - end.Length)] + end;
        }

        return free;
    }

    /// <summary>Letters and invitations find players by name. One's own may be written with other capitals.</summary>
    private static bool IsFree(Player player, string name) =>
        !Faces.Names(player.Turn).Any(other => other.Key != player.Uid && Alphabet.LooksLike(other.Value, name));
}
