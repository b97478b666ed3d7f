using LocalServer.Bosses;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Inventory;
using LocalServer.Vip;

namespace LocalServer.World;

/// <summary>What is the same for all players: cards, skills, items, the client's static tables and all texts.</summary>
public sealed class World
{
    private static readonly Lazy<World> Shared = new(() => new World());

    private readonly Library library = new();
    private readonly CardBook cards;
    private readonly SkillBook skills;
    private readonly ItemBook items;
    private readonly EquipmentBook equipment;
    private readonly Lazy<JsonObject> staticData;
    private readonly Lazy<int> staticDataVersion;
    private readonly Dictionary<string, Lazy<JsonObject>> texts;
    private readonly Lazy<int> textsVersion;

    private World()
    {
        (cards, skills, items, equipment) = (Book<CardBook>(), Book<SkillBook>(), Book<ItemBook>(), Book<EquipmentBook>());
        VipLevels = VipLevel.Read();
        staticData = new Lazy<JsonObject>(Tables);
        staticDataVersion = new Lazy<int>(() => ContentVersion.Of(StaticData.ToJsonString()));
        texts = TextBook.Languages.ToDictionary(language => language, language => new Lazy<JsonObject>(() => TextsIn(language)));
        textsVersion = new Lazy<int>(() => ContentVersion.Of(string.Concat(texts.Values.Select(tree => tree.Value.ToJsonString()))));
    }

    /// <summary>The tables that every client keeps a copy of. An answer needs a clone, for a node has one parent only.</summary>
    public JsonObject StaticData => staticData.Value;

    /// <summary>Changes with the content of the tables.</summary>
    public int StaticDataVersion => staticDataVersion.Value;

    /// <summary>Changes with the texts of any language.</summary>
    public int TextsVersion => textsVersion.Value;

    public IReadOnlyCollection<CardData> Cards => cards.All;

    public BossBook Bosses => Book<BossBook>();

    /// <summary>Of cards and of bosses: each of them can be shown as a card and as a boss.</summary>
    public IEnumerable<CardLook> CardLooks => cards.Looks.Concat(Bosses.All.Select(boss => boss.Look));

    /// <summary>The pictures of all things but cards.</summary>
    public IEnumerable<PictureLook> PictureLooks => library.All.SelectMany(book => book.PictureLooks);

    public IReadOnlyCollection<SkillData> Skills => skills.All;

    public IReadOnlyCollection<ItemData> Items => items.All;

    public IReadOnlyCollection<EquipmentData> AllEquipment => equipment.All;

    /// <summary>The VIP ladder, level 1 first.</summary>
    public IReadOnlyList<VipLevel> VipLevels { get; }

    /// <summary>The same for all who ask in a program, for nothing in it changes.</summary>
    public static World Load() => Shared.Value;

    /// <summary>A subsystem's share of the world.</summary>
    public T Book<T>() where T : IWorldBook => library.Get<T>();

    /// <summary>The text tree in this language, or else in English. An answer needs a clone.</summary>
    public JsonObject Texts(string language) => texts.GetValueOrDefault(language, texts[TextBook.English]).Value;

    /// <summary>One text, for answers that hold text themselves. A missing one is a mistake in the asking code.</summary>
    public string TextOf(string key, string language) =>
        FindText(key, language) ?? throw new KeyNotFoundException($"There is no text \"{key}\".");

    public string? FindText(string key, string language)
    {
        JsonNode? node = Texts(language);
        foreach (string part in key.Split('.'))
            node = node?[part];
        return (string?)node;
    }

    /// <summary>A form of a card by its full id. One that doesn't exist is a mistake in the asking code.</summary>
    public CardData Card(int id) => cards.Find(id) ?? throw new KeyNotFoundException($"There is no card {id}.");

    public CardData? FindCard(int id) => cards.Find(id);

    public SkillData? Skill(int id) => skills.Find(id);

    public ItemData? Item(int id) => items.Find(id);

    public EquipmentData? Equipment(int id) => equipment.Find(id);

    /// <summary>All experience that it takes to reach this player level.</summary>
    public int ExperienceOfLevel(int level) => PlayerLevel.At(level).Experience;

    private JsonObject Tables()
    {
        var tables = StaticTables.Read();
        foreach (var book in library.All)
            book.AddTables(tables);
        foreach (var (_, add) in Marked.Methods<AddsTablesAttribute, Action<World, JsonObject>>())
            add(this, tables);
        return tables;
    }

    private JsonObject TextsIn(string language)
    {
        var all = new TextBook(language);
        foreach (var book in library.All)
            book.AddTexts(all);
        foreach (var (_, add) in Marked.Methods<AddsTextsAttribute, Action<TextBook>>())
            add(all);
        return all.ToTree();
    }
}
