using System.Globalization;
using System.Text.RegularExpressions;
using LocalServer.Guild;
using LocalServer.People;
using Tour;

namespace Game.Tests.WildPlay.Choices;

/// <summary>
/// Remembers what could be read around the things that were touched last: a row, a panel, a question. A request that names a player, an
/// item or a card comes from a place that names the same, and a number that it sends could be read.
/// </summary>
internal sealed class Touches : IDisposable
{
    private const int Remembered = 5;
    private const int ShortestName = 3;

    private readonly GameHost game;
    private readonly Dictionary<int, string> players;
    private readonly Dictionary<int, string> guilds;

    /// <summary>The latest first; each from the touched thing outwards to its screen, and at last all that could be read.</summary>
    private readonly LinkedList<string[][]> touches = [];

    private bool wasDown;

    public Touches(Visit visit)
    {
        game = visit.Game;
        players = visit.Ask(turn => Faces.All(turn).Where(face => face.Uid != visit.Uid).ToDictionary(face => face.Uid, face => face.Name));
        guilds = visit.Ask(turn => Guilds.All(turn).ToDictionary(guild => guild.Id, guild => guild.Name));
        game.Stepped += Note;
    }

    public TouchedRows Rows { get; } = new();

    private static Dictionary<int, string> Summons => World.Root.GetAll<GachaPanelView>(hiddenToo: true).SelectMany(view => view.Rows)
        .Where(row => int.TryParse(row.data?.gachaId, out _)).DistinctBy(row => row.data!.gachaId)
        .ToDictionary(row => int.Parse(row.data!.gachaId!, CultureInfo.InvariantCulture), row => row.name.Text);

    /// <summary>What is wrong with a field of a request; null when nothing is.</summary>
    public string? Check(string field, string value) =>
        int.TryParse(value, CultureInfo.InvariantCulture, out int number) ? Check(field, number) : null;

    public void Dispose() => game.Stepped -= Note;

    private string? Check(string field, int number) => field switch
    {
        "to" or "inviteUid" or "inviteId" or "rivalUid" or "rival" or "rivalId" => Check(number, players),
        "player" or "playerId" or "playerGuild" or "memUid" or "other" => Check(number, players),
        "guildId" => Check(number, guilds),
        "gachaId" => Check(number, Summons),
        "itemId" => Check(Names.OfItem(number), CommonProxyProvider.ItemProxy!.itemList!.Select(item => Names.OfItem(item.itemId))),
        "cardId" => Check(Names.OfCard(number), GDSProxy.Instance.gdsVO!.card!.Keys.Select(Names.OfCard)),
        "itemCount" or "gems" or "gold" or "cost" when number > 1 && !WasRead(number) => "a number that could be read nowhere",
        _ => null,
    };

    private string? Check(int number, Dictionary<int, string> names) =>
        names.TryGetValue(number, out string? name) ? Check(name, names.Values) : null;

    /// <summary>The innermost place with any such name says what the touch was about.</summary>
    private string? Check(string name, IEnumerable<string> all)
    {
        string[] names = [.. all.Where(one => one.Length >= ShortestName).Distinct()];
        string[]? read = touches.SelectMany(rings => rings[..^1])
            .Select(texts => Array.FindAll(names, one => texts.Any(text => text.Contains(one, StringComparison.OrdinalIgnoreCase))))
            .FirstOrDefault(found => found.Length > 0);
        return read?.Contains(name) == false ? $"{name}, where {string.Join(" and ", read)} could be read" : null;
    }

    private bool WasRead(int number)
    {
        string whole = FormattableString.Invariant($@"(?<!\d){number}(?!\d)");
        return touches.Any(rings => rings[^1].Any(text => Regex.IsMatch(text, whole)));
    }

    private static string[] TextsIn(ViewObject place) => [.. place.GetAll<Label>().Select(label => label.Text)];

    private void Note()
    {
        bool begins = Pointer.IsDown && !wasDown;
        wasDown = Pointer.IsDown;
        if (!begins || Pointer.Pressed is not { } touched || !touched.IsAlive())
            return;

        Rows.Note(touched);
        var rings = new List<string[]>();
        for (var place = touched; place != null && place.GetAll<ChatBar>(hiddenToo: true).Count == 0; place = place.Parent)
            rings.Add(TextsIn(place));
        touches.AddFirst([.. rings, TextsIn(World.Root)]);
        if (touches.Count > Remembered)
            touches.RemoveLast();
    }
}
