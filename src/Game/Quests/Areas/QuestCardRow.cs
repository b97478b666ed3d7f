namespace Game.Quests.Areas;

/// <summary>The cards that a quest holds: those that the player has found, and a blank for each of the others.</summary>
public sealed class QuestCardRow : Component
{
    /// <summary>Each card lies on the blank of the same place.</summary>
    public List<ViewObject> places = [];

    public List<ItemIcon> cards = [];

    public void SetContent(int total, IReadOnlyList<string>? found)
    {
        for (int i = 0; i < places.Count; i++)
        {
            places[i].Active = i < total;
            cards[i].Show(Utils.NumberOf(found?.ElementAtOrDefault(i)) is { } id ? GDSProxy.Instance.gds_GetDeckItemVO(id) : null);
        }
    }
}
