namespace Game.Quests;

/// <summary>A widget of another feature that has a place in a view of the quests. The view shows it, then hands it its record.</summary>
public interface IQuestGuest<in TRecord>
{
    void SetContent(TRecord record);
}
