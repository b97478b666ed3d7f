namespace Game.GuildWar.Buildings;

/// <summary>
/// The party that defends a building, with the player's cards to change it. A slot's value is 0 when it is empty, -(k + 1) for
/// the card that was deployed in slot k, and else the gid of one of the player's cards.
/// </summary>
public sealed class GvGPartyEditVO : GetCardsVO
{
    private const int Size = DeckProxy.nTeamSize;

    public string? buildingId;
    public MirrorDeckItemVO?[]? deParty;

    /// <summary>The slots' values as they were loaded.</summary>
    [NotOnWire] public int[] origin = new int[Size];

    /// <summary>The slots' values as <see cref="IsModified"/> found them last.</summary>
    [NotOnWire] public int[] result = new int[Size];

    /// <summary>The deployed cards. Reading them numbers them, and notes the numbers in <see cref="origin"/>.</summary>
    public DeckItemVO?[] slots
    {
        get
        {
            var deployed = new DeckItemVO?[Size];
            for (int slot = 0; slot < Size; slot++)
            {
                var card = deParty?.ElementAtOrDefault(slot);
                card?.mirrorId = -(slot + 1);
                (deployed[slot], origin[slot]) = (card, ValueOf(card));
            }

            return deployed;
        }
    }

    /// <summary>Nothing was deployed when the party was loaded.</summary>
    public bool canEmpty => origin.All(value => value == 0);

    public static bool isEmpty(IEnumerable<DeckItemVO?> edited) => edited.Take(Size).All(card => card == null);

    public bool IsModified(IReadOnlyList<DeckItemVO?> edited)
    {
        for (int slot = 0; slot < Size; slot++)
            result[slot] = ValueOf(edited.ElementAtOrDefault(slot));
        return !result.SequenceEqual(origin);
    }

    private static int ValueOf(DeckItemVO? card) => WheelWarPartyModifyVO.ParseDeck(card);
}
