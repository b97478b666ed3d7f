using System.Reflection;

namespace Game.Decks.Editor;

/// <summary>
/// What the deck screens ask of the feature whose party they edit. The feature derives a class in its own folder and marks
/// it with <see cref="EditModeAttribute"/>.
/// </summary>
public abstract class PartyEditMode : Notifier
{
    private static readonly Dictionary<DeckEditMode, Type> Owners = typeof(PartyEditMode).Assembly.GetTypes()
        .Where(type => type.IsDefined(typeof(EditModeAttribute)))
        .ToDictionary(type => type.GetCustomAttribute<EditModeAttribute>()!.Mode);

    /// <summary>The parties whose cards count as taken.</summary>
    public virtual IEnumerable<IEnumerable<DeckItemVO?>> Parties => [DeckProxy.cardSlots];

    /// <summary>All that a save writes. Where only a button saves, the way back asks once this has changed.</summary>
    public virtual IEnumerable<DeckItemVO?> Slots => DeckProxy.cardSlots;

    /// <summary>The cards aren't the player's own, so their ids are only known to the feature.</summary>
    public virtual bool LendsCards => false;

    /// <summary>The party may cost no more than the player's mana.</summary>
    public virtual bool HasCostLimit => !LendsCards;

    /// <summary>
    /// The player arranges the saved parties too, as on the screens of their own party. Changes to them are sent together with that.
    /// </summary>
    public virtual bool EditsSavedParties => false;

    protected static DeckProxy Decks => CommonProxyProvider.DeckProxy!;

    public static PartyEditMode Of(DeckEditMode mode) =>
        Owners.TryGetValue(mode, out var owner) ? (PartyEditMode)Activator.CreateInstance(owner)! : new Unowned(mode);

    /// <summary>Checks and saves the party in the workspace, and leaves the screen when that is done.</summary>
    /// <param name="followUp">The notification that the player wants next, such as the way home; null for the screen beneath.</param>
    public abstract void Save(string? followUp);

    /// <summary>
    /// Saves the party in the workspace as far as that is possible, for a player who has no chance to leave the party screen. Nothing is
    /// asked or told. Where only a button saves, there is nothing to do.
    /// </summary>
    public virtual void Keep() { }

    /// <summary>The cards that the editor begins with.</summary>
    public virtual List<DeckItemVO> GetCardInList() => Decks.GetCardInList();

    /// <summary>Takes out the cards that the player doesn't have any more.</summary>
    public virtual void DropLostCards(Action dropped) => Decks.DropLostCards(dropped);

    /// <summary>Whether a card of this base id may not join, because there is one already.</summary>
    public virtual bool IsDuplicated(int baseId) => Decks.IsDuplicated(baseId);

    private sealed class Unowned(DeckEditMode mode) : PartyEditMode
    {
        public override void Save(string? followUp) => Log.Error($"Nobody saves parties of the mode {mode}");
    }
}
